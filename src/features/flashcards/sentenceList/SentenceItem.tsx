/*
 * Renders a sentence as a button: the sentence, its translation below it and a chevron at the end.
 * A press hands the caller only the sentence id, so what selecting means is decided there.
 * KnownSentenceText takes pieces that say whether they are highlighted, so the translation is
 * split and each piece is marked as plain.
 */
import type { AnySentence, LanguagePairCode } from '@tavrel/models';
import { isLearnLanguageRTL } from '@tavrel/utils/languages';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MinimalBackSVG } from '#/ui-kit/drawings/MinimalBackSVG';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';
import { KnownSentenceText } from '../texts/KnownSentenceText';
import { LearnSentenceText } from '../texts/LearnSentenceText';
import { splitSentenceKnownTxt } from '../texts/splitSentenceKnownTxt';

type Props = {
  sentence: AnySentence;
  langPairCode: LanguagePairCode;
  selectSentence: (sentenceId: string) => void;
  backgroundColor: string;
};

export const SentenceItem = ({
  sentence,
  langPairCode,
  selectSentence,
  backgroundColor,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={() => selectSentence(sentence.id)}
    style={[styles.row, { backgroundColor }]}
    {...testIdProps(`SentenceItem.${sentence.id}`)}
  >
    <View style={styles.texts}>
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
    </View>
    <MinimalBackSVG width={scale(18)} height={scale(24)} style={styles.chevron} />
  </TouchableOpacity>
);

/**
 * The texts take the free width, so a long sentence wraps beside the chevron instead of pushing it
 * out. The chevron is the back arrow mirrored by scaleX -1, which makes it point forward.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: scale(25),
    paddingVertical: verticalScale(16),
  },
  texts: { flex: 1, gap: 5 },
  learnText: { color: palette.shark, fontWeight: '500' },
  chevron: { transform: [{ scaleX: -1 }] },
});
