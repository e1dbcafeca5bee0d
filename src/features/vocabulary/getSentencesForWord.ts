import type { AnySentence, SentenceGroup } from '@tavrel/models';
import { getSentencesByWord } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';

type Options = {
  group: SentenceGroup;
  word: { id: string; sentence_word_reading?: string };
  knownWordId?: string;
  /** A few of each difficulty in place of all. */
  limitByDifficulty: boolean;
};

const SENTENCES_OF_EACH_DIFFICULTY = 5;

const getSentencesByWordPayload = ({ group, word, knownWordId, limitByDifficulty }: Options) => ({
  group,
  id: word.id,
  knownWordId: knownWordId ?? '',
  ...(limitByDifficulty && {
    easy: SENTENCES_OF_EACH_DIFFICULTY,
    medium: SENTENCES_OF_EACH_DIFFICULTY,
    hard: SENTENCES_OF_EACH_DIFFICULTY,
  }),
  ...(word.sentence_word_reading && { reading: word.sentence_word_reading }),
});

/** The sentences that contain the word. Where there are none, the learner is told, and the list is empty. */
export const getSentencesForWord = async (options: Options): Promise<AnySentence[]> => {
  const isWanted = beginErrand({ ofPair: true });
  const sentences = (await getSentencesByWord(getSentencesByWordPayload(options))) ?? [];
  if (sentences.length === 0 && isWanted()) {
    SnackbarAPI.showSnackbar(t('CREATE_ERROR_NO_SENTENCE_DATA_MESSAGE'));
  }
  return sentences;
};
