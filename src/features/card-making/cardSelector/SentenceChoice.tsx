/*
 * Draws one pressable row for a sentence: the sentence being learnt with its marked words, its
 * translation in pieces, and an optional chip. The row decides nothing itself; its callers choose
 * marks, colours and chip and handle the press. `getFlashcardsCountChip` sits beside it so that
 * lists can word their chips alike: a count of 0 gives the green chip for a new sentence, 1 or
 * more the grey one with the number.
 */
import type { AnySentence, SentenceWord } from '@tavrel/models';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import type { HighlightedPiece } from '#/features/flashcards/texts/getWordOccurrenceInSentence';
import { KnownSentenceText } from '#/features/flashcards/texts/KnownSentenceText';
import { LearnSentenceText } from '#/features/flashcards/texts/LearnSentenceText';
import { t } from '#/texts/i18n';
import { ChevronRow } from '#/ui-kit/ChevronRow';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { scale, verticalScale } from '#/ui-kit/scaling';

/**
 * The two digits added to the hex colour are its alpha: hex 80 is 128 of 255, about half. This
 * works only while the named colour is a six-digit hex.
 */
export const GREY_CHIP = `${colorNames.silver_chalice}80`;

type Props = {
  sentence: AnySentence;
  /** Its translation. */
  splitWords: readonly HighlightedPiece[];
  /**
   * Concerns the sentence being learnt; the translation is drawn without it.
   */
  isRTLLanguage: boolean;
  highlightedWords?: readonly SentenceWord[];
  /**
   * Has to be a six-digit hex colour, because the row adds two alpha digits to it: `#aabbcc` is
   * drawn as `#aabbcc90`.
   */
  highlightColor?: string;
  /**
   * Left out, no chip is drawn and the row is that much lower.
   */
  chip?: { text: string; color: string };
  style?: StyleProp<ViewStyle>;
  /**
   * Gets the touch event too, so that a list can open a menu where the finger was.
   */
  onPress: (event: GestureResponderEvent) => void;
  onLongPress?: () => void;
};

/** Says how many flashcards a learner has of a sentence of their own or of their course. */
export const getFlashcardsCountChip = (count: number) =>
  count > 0
    ? { text: t('QEL_BOOTCAMP_X_FLASHCARDS_CREATED_FOR_SENTENCE', { count }), color: GREY_CHIP }
    : { text: t('QEL_BOOTCAMP_NEW_SENTENCE'), color: getColorWithAlpha(palette.pastel_green, 0.5) };

/** A sentence of a list, to be chosen. */
export const SentenceChoice = ({
  sentence,
  splitWords,
  isRTLLanguage,
  highlightedWords,
  highlightColor,
  chip,
  style,
  onPress,
  onLongPress,
}: Props) => (
  <ChevronRow
    onLongPress={onLongPress}
    onPress={onPress}
    style={[styles.row, style]}
    textsStyle={styles.texts}
    testId="SentenceChooser.SentenceItem"
  >
    <LearnSentenceText
      sentence={sentence}
      highlightedWords={highlightedWords}
      isRTLLanguage={isRTLLanguage}
      textStyle={[styles.text, styles.learnText]}
      highlightedContainerStyle={{ backgroundColor: `${highlightColor}90` }}
    />
    <KnownSentenceText
      splitWords={splitWords}
      textStyle={styles.text}
      containerStyle={styles.knownText}
    />
    {chip ? (
      <View style={[styles.chip, { backgroundColor: chip.color }]}>
        <Text style={styles.chipText}>{chip.text}</Text>
      </View>
    ) : null}
  </ChevronRow>
);

/**
 * `learnText` follows `text` in the style list, so its weight of 500 replaces 400 and the learnt
 * sentence stands out from its translation.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: verticalScale(20) },
  texts: { gap: 0 },
  text: { color: colorNames.tundora, fontSize: scale(16), fontWeight: '400' },
  learnText: { fontWeight: '500' },
  knownText: { marginTop: 5 },
  chip: {
    alignSelf: 'flex-start',
    marginTop: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
  },
  chipText: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: responsiveValue({ all: 12, smallPhone: 11 }),
  },
});
