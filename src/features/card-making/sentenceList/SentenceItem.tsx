/*
 * Draws one sentence of the list as a row that can be pressed: the sentence in the language being
 * learned, and its translation below. A press hands only the id to the caller, which decides what
 * happens next.
 */
import type { AnySentence, LanguagePairCode } from '@tavrel/models';
import { isLearnLanguageRTL } from '@tavrel/utils/languages';
import { StyleSheet } from 'react-native';
import { KnownSentenceText } from '#/features/flashcards/texts/KnownSentenceText';
import { LearnSentenceText } from '#/features/flashcards/texts/LearnSentenceText';
import { splitSentenceKnownTxt } from '#/features/flashcards/texts/splitSentenceKnownTxt';
import { ChevronRow } from '#/ui-kit/ChevronRow';
import { palette } from '#/ui-kit/palette';

type Props = {
  sentence: AnySentence;
  langPairCode: LanguagePairCode;
  selectSentence: (sentenceId: string) => void;
  backgroundColor: string;
};

/**
 * The language pair is needed here just to find the reading direction. The translation is split
 * into words because KnownSentenceText takes it in that form; none of them is highlighted, as this
 * list has no target word.
 */
export const SentenceItem = ({
  sentence,
  langPairCode,
  selectSentence,
  backgroundColor,
}: Props) => (
  <ChevronRow
    onPress={() => selectSentence(sentence.id)}
    style={{ backgroundColor }}
    testId={`SentenceItem.${sentence.id}`}
  >
    <LearnSentenceText
      sentence={sentence}
      isRTLLanguage={isLearnLanguageRTL(langPairCode)}
      textStyle={styles.learnText}
    />
    <KnownSentenceText
      splitWords={splitSentenceKnownTxt(sentence.known_txt).map((word) => ({
        word,
        isHighlighted: false,
      }))}
    />
  </ChevronRow>
);

const styles = StyleSheet.create({
  learnText: { color: palette.shark, fontWeight: '500' },
});
