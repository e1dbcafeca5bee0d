import type { AnySentence } from '@tavrel/models';
import { trackSentenceFlashcardsCreated } from '#/features/grammar/grammarTrackers';
import { modalApi } from '#/navigation/modalApi';
import { createFlashcardsFromSentenceWord, setWordStatus } from '#/services/olderServiceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { flashcardsCreatedForSentence } from '#/state/commonActions';
import { flashcardsCreated } from '#/state/dailyGoals';
import { beginErrand } from '#/state/errand';
import { wordStatusUpdated } from '#/state/languageProgress';
import { updateFrequencyMixedWords } from '#/state/learn';
import { selectFrequencyMixedWords } from '#/state/learnSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { renewFrequencyMixedWords } from '../renewFrequencyMixedWords';
import type { CategorizedSentenceWord } from './categorizedSentenceWords';
import type { SentencePickerContext } from './sentencePickerContext';

type Words = readonly CategorizedSentenceWord[];

/** Gives how many flashcards were asked for. */
const createSentenceCardsInServer = async (words: Words): Promise<number> => {
  const changed = words.filter((word) => word.changed);
  const made = changed.filter(({ createdFlashcard }) => createdFlashcard);
  const marked = changed.filter(({ createdFlashcard }) => !createdFlashcard);
  const calls = [
    ...marked.map(({ root_word_id: id, status }) =>
      setWordStatus({ id, status: status === 'skipped' ? { skipped: true } : { known: true } }),
    ),
    ...made.map(({ id, flashcardTypes: types = [] }) =>
      createFlashcardsFromSentenceWord({ id, types }),
    ),
  ];
  // All have ended before a new attempt may repeat them.
  const failure = (await Promise.allSettled(calls)).find(({ status }) => status === 'rejected');
  if (failure) throw (failure as PromiseRejectedResult).reason;
  if (marked.length > 0) store.dispatch(wordStatusUpdated());
  return made.reduce((count, { flashcardTypes = [] }) => count + flashcardTypes.length, 0);
};

/** The word has its flashcards now: it leaves the list of words to learn. */
const updateFrequencyMixedWordsAfterFlashcardsCreated = ({
  learn_word_id,
  root_word_id,
}: CategorizedSentenceWord) => {
  const words = selectFrequencyMixedWords(store.getState());
  if (!words) return;
  const remaining = words.filter(({ id }) => id !== learn_word_id && id !== root_word_id);
  if (remaining.length > 0) store.dispatch(updateFrequencyMixedWords(remaining));
  // Nobody waits for it: the closing of all modals would take the learner's success away.
  else void renewFrequencyMixedWords();
};

const addSentenceFlashcards = async (
  sentence: AnySentence,
  words: Words,
  currentWord: CategorizedSentenceWord,
  isWanted: () => boolean,
) => {
  const count = await createSentenceCardsInServer(words);
  if (!isWanted()) return;
  store.dispatch(flashcardsCreatedForSentence(sentence));
  store.dispatch(
    flashcardsCreated({
      types: words.flatMap(({ createdFlashcard, flashcardTypes = [] }) =>
        createdFlashcard ? flashcardTypes : [],
      ),
    }),
  );
  if (count > 0) trackSentenceFlashcardsCreated();
  updateFrequencyMixedWordsAfterFlashcardsCreated(currentWord);
};

const closeLoadingOverlay = () => {
  // It is gone when the retry alert has closed all modals, and what stands there now isn't ours.
  if (modalApi.getCurrentModal() === 'LoadingOverlay') modalApi.closeModal();
};

/** Saves all that the learner decided about the words of the sentence, and ends the flow. */
export const handleSavingSentenceFlashcards = async ({
  afterAddCallback,
  currentWord,
  onCloseCallback,
  send,
  sentence,
  words,
}: SentencePickerContext): Promise<void> => {
  if (!afterAddCallback || !currentWord || !send || !sentence || !words) {
    throw new Error('Missing afterAddCallback, send, sentence, word or words');
  }
  const isWanted = beginErrand({ ofPair: true });
  modalApi.openModal('LoadingOverlay', { hideSpinner: true });
  try {
    await withRetryModal(() => addSentenceFlashcards(sentence, words, currentWord, isWanted), {
      alertTitle: t('SENTENCE_PICKER_COMPLETE_ADD_MORE_FROM_SENTENCE_ERROR_TITLE'),
      alertMessage: t('SENTENCE_PICKER_COMPLETE_ADD_MORE_FROM_SENTENCE_ERROR_MESSAGE'),
    });
  } catch (error) {
    if (isWanted()) onCloseCallback?.();
    send({ type: 'LEAVE' });
    closeLoadingOverlay();
    throw error;
  }
  send({ type: 'LEAVE' });
  if (isWanted()) afterAddCallback({ sentence, words });
  closeLoadingOverlay();
};
