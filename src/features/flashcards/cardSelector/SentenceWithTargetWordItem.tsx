/*
 * Draws one row of a sentence list: the sentence, its translation, an optional chip with a remark,
 * and an arrow. A single search for the word supplies the highlights of both texts. Whether
 * anything was highlighted in the translation also decides the colour of the highlight and, for
 * some sentences, the chip. A press hands the sentence's id and the event to the caller.
 */
import { type AnySentence, isBootcampSentenceWithFlashcardsCount } from '@tavrel/models';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { MinimalBackSVG } from '#/ui-kit/drawings/MinimalBackSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';
import { getWordOccurrenceInSentence, type WordToFind } from '../texts/getWordOccurrenceInSentence';
import { KnownSentenceText } from '../texts/KnownSentenceText';
import { LearnSentenceText } from '../texts/LearnSentenceText';

type Props = {
  sentence: AnySentence;
  word: WordToFind;
  /**
   * Passed on to the word search as shouldMatchExactText; the row itself does not use it
   * otherwise.
   */
  wordExactMatch: boolean;
  isRTLLanguage: boolean;
  style?: StyleProp<ViewStyle>;
  selectSentence: (sentenceId: string, event: GestureResponderEvent) => void;
};

/**
 * The two digits appended are the alpha in hex: 80 is 128 of 255, about half. This needs the
 * colour to be a six-digit hex string.
 */
const GREY_CHIP = `${colorNames.silver_chalice}80`;

/**
 * Bootcamp sentences always get a chip: a count of 3 gives the grey text with that number, 0 the
 * green one for a new sentence. They never show the remark about a missing translation. Other
 * sentences show only that remark, and only if isTranslated is false; otherwise there is no chip.
 */
const getChip = (sentence: AnySentence, isTranslated: boolean) => {
  if (isBootcampSentenceWithFlashcardsCount(sentence)) {
    const { flashcardsCount: count } = sentence;
    return count > 0
      ? { text: t('QEL_BOOTCAMP_X_FLASHCARDS_CREATED_FOR_SENTENCE', { count }), color: GREY_CHIP }
      : {
          text: t('QEL_BOOTCAMP_NEW_SENTENCE'),
          color: getColorWithAlpha(palette.pastel_green, 0.5),
        };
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
  // True as soon as one piece of the translation is highlighted. A sentence whose translation
  // exists but does not contain the word therefore counts as untranslated here.
  const isTranslated = splitHighlightedWords.some(({ isHighlighted }) => isHighlighted);
  const chip = getChip(sentence, isTranslated);
  // Grey instead of green tells the learner that the word was not found in the translation. The 90
  // appended further down is again a hex alpha, about 56 percent.
  const highlight = isTranslated ? palette.pastel_green : colorNames.silver_chalice;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={(event) => selectSentence(sentence.id, event)}
      style={[styles.row, style]}
      {...testIdProps('SentenceChooser.SentenceItem')}
    >
      <View style={styles.texts}>
        <LearnSentenceText
          sentence={sentence}
          highlightedWords={wordsToHighlightInLearnTxt}
          isRTLLanguage={isRTLLanguage}
          textStyle={[styles.text, styles.learnText]}
          highlightedContainerStyle={{ backgroundColor: `${highlight}90` }}
        />
        <KnownSentenceText
          splitWords={splitHighlightedWords}
          textStyle={styles.text}
          containerStyle={styles.knownText}
        />
        {chip ? (
          <View style={[styles.chip, { backgroundColor: chip.color }]}>
            <Text style={styles.chipText}>{chip.text}</Text>
          </View>
        ) : null}
      </View>
      <MinimalBackSVG width={scale(18)} height={scale(24)} style={styles.chevron} />
    </TouchableOpacity>
  );
};

/**
 * In the learned text, learnText comes after text, so its weight of 500 replaces 400 while size
 * and colour stay. The chevron is the drawing of a back arrow, mirrored to point the other way.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: config.device_width,
    paddingHorizontal: scale(25),
    paddingVertical: verticalScale(20),
  },
  texts: { flex: 1 },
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
  chevron: { transform: [{ scaleX: -1 }] },
});
