import type { AnySentence, SentenceWord } from '@tavrel/models';
import { t } from '#/texts/i18n';

/** The gender of a sentence's special word; of any other word, what its tags say. */
export const getSentenceWordExtraInfo = (
  word: Pick<SentenceWord, 'learn_txt' | 'tags'>,
  sentence?: AnySentence,
): string | undefined => {
  if (sentence?.is_special_word_sentence && sentence.special_word === word.learn_txt) {
    return sentence.special_word_gender || undefined;
  }
  const texts = (word.tags ?? []).map(({ text }) => text).filter(Boolean);
  return texts.join(t('IMAGES_SELECTOR_TAGS_JOINER')) || undefined;
};
