/*
 * Looks up a word in a sentence and its translation and hands the marks to `SentenceChoice`.
 * Whether the word was found in the translation decides both the colour of the marks and, for
 * sentences without a flashcard count, whether a chip is shown.
 */
import type { AnySentence } from '@tavrel/models';
import { isBootcampSentenceWithFlashcardsCount } from '@tavrel/models/bootcampSentences';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import {
  getWordOccurrenceInSentence,
  type WordToFind,
} from '#/features/flashcards/texts/getWordOccurrenceInSentence';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';
import { GREY_CHIP, getFlashcardsCountChip, SentenceChoice } from './SentenceChoice';

type Props = {
  sentence: AnySentence;
  word: WordToFind;
  wordExactMatch: boolean;
  isRTLLanguage: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Gets the event as well as the id, since the list may need the place of the touch.
   */
  selectSentence: (sentenceId: string, event: GestureResponderEvent) => void;
};

const getChip = (sentence: AnySentence, isTranslated: boolean) => {
  // Comes first: a sentence with a count shows that count even when its translation has no marked
  // word.
  if (isBootcampSentenceWithFlashcardsCount(sentence)) {
    return getFlashcardsCountChip(sentence.flashcardsCount);
  }
  if (isTranslated) return undefined;
  return { text: t('SENTENCE_PICKER_NO_TRANSLATION_AVAILABLE'), color: GREY_CHIP };
};

/** A sentence with the word marked in it and in its translation. */
export const SentenceWithTargetWordItem = ({
  sentence,
  word,
  wordExactMatch,
  isRTLLanguage,
  style,
  selectSentence,
}: Props) => {
  const { splitHighlightedWords, wordsToHighlightInLearnTxt } = getWordOccurrenceInSentence({
    sentence,
    word,
    shouldMatchExactText: wordExactMatch,
  });
  // True once any piece of the translation is marked. A sentence that has a translation in which
  // the word was not found counts as untranslated here, and is marked in grey instead of green.
  const isTranslated = splitHighlightedWords.some(({ isHighlighted }) => isHighlighted);
  return (
    <SentenceChoice
      sentence={sentence}
      splitWords={splitHighlightedWords}
      isRTLLanguage={isRTLLanguage}
      highlightedWords={wordsToHighlightInLearnTxt}
      highlightColor={isTranslated ? palette.pastel_green : colorNames.silver_chalice}
      chip={getChip(sentence, isTranslated)}
      style={style}
      onPress={(event) => selectSentence(sentence.id, event)}
    />
  );
};
