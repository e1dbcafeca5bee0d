/*
 * Lays out the card of one word in one of three ways: for kanji or kana, for right-to-left
 * languages, and for the rest. The kanji check comes first and wins if both flags are set. The
 * learned text is built by one helper for all three, with the caller's styles applied last. Only
 * the right-to-left layout uses `position`, to move its text against the card.
 */
import { isSentenceWord } from '@tavrel/models/sentenceWords';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getLearnTextFromWordOrSentenceWord } from '#/features/flashcards/texts/getLearnTextFromWordOrSentenceWord';
import { LearnWordText } from '#/features/flashcards/texts/LearnWordText';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { WordCount } from './WordCount';
import type { WordRowRecord } from './wordRowRecord';
import { OPEN_ROW_OFFSET } from './wordRowStyles';

type Props = {
  word: WordRowRecord;
  count?: number;
  /** The word then stands above its meaning, as its reading needs room. */
  isKanjiOrKanaLanguage: boolean;
  isRTLLanguage: boolean;
  /** How far the card has been slid to the right. */
  position: Animated.Value;
  containerStyle?: StyleProp<ViewStyle>;
  learnStyle?: StyleProp<TextStyle>;
  knownStyle?: StyleProp<TextStyle>;
};

/** What stands on the card of one word. */
export const WordRowCard = ({
  word,
  count = 1,
  isKanjiOrKanaLanguage,
  isRTLLanguage,
  position,
  containerStyle,
  learnStyle,
  knownStyle,
}: Props) => {
  const learnText = (style: StyleProp<TextStyle>) => (
    <LearnWordText
      text={getLearnTextFromWordOrSentenceWord(word)}
      reading={word.reading}
      style={[style, learnStyle]}
    />
  );
  // Not every kind of word has this field, so the `in` check is needed before reading it.
  const ipa = 'ipa_txt' in word ? word.ipa_txt : undefined;
  const hasCount = count > 1;

  // The badge is positioned absolutely and takes up no room, so with a count above one the text
  // gets padding beside it and the meaning a margin below it.
  if (isKanjiOrKanaLanguage) {
    return (
      <View style={[styles.card, containerStyle]}>
        <WordCount count={count} style={styles.pinnedCount} />
        <View style={hasCount && styles.besideCount}>{learnText(styles.kanji)}</View>
        <View style={[styles.endColumn, hasCount && styles.belowCount]}>
          {ipa ? <Text style={styles.kanjiNote}>{ipa}</Text> : null}
          <Text style={[styles.kanjiNote, styles.atEnd, knownStyle]}>{word.known_txt}</Text>
        </View>
      </View>
    );
  }

  // Sentence words get no such line in the two layouts below, whereas the kanji layout above shows
  // it for them too.
  const ipaLine = ipa && !isSentenceWord(word) ? <Text style={styles.note}>{ipa}</Text> : null;
  const knownText = (
    <Text style={[styles.note, isRTLLanguage && styles.atEnd, knownStyle]}>{word.known_txt}</Text>
  );
  const badge = <WordCount count={count} />;
  // Text at the right edge would slide out with the card. With the card at 160, the factor -1
  // moves the text by -160 inside it, so on the screen it stands still.
  if (isRTLLanguage) {
    return (
      <View style={[styles.card, containerStyle]}>
        {badge}
        <Animated.View
          style={[
            styles.rtlColumn,
            // The text stays on the screen while the card leaves it.
            { transform: [{ translateX: Animated.multiply(position, -1) }] },
          ]}
        >
          <View style={styles.rtlRow}>{learnText(styles.learn)}</View>
          {ipaLine}
          {knownText}
        </Animated.View>
      </View>
    );
  }
  // The column takes the free width and pushes the badge to the right end.
  return (
    <View style={[styles.card, containerStyle]}>
      <View style={styles.column}>
        <View style={styles.line}>
          {learnText(styles.learn)}
          {ipaLine}
        </View>
        {knownText}
      </View>
      {badge}
    </View>
  );
};

const CARD_PADDING = 20;
/**
 * Stands for the space the list leaves on each side of a row. It is not applied here, so it has to
 * agree with the list. On a screen 375 wide the right-to-left text may take 375 - 40 - 160 - 20 =
 * 155, which is just what an open card still shows between its left edge and its right padding.
 */
const LIST_PADDING = 20;
const noteSize = responsiveValue({ all: 16, smallPhone: 14 });

/**
 * The horizontal and vertical padding is set here because `wordRowStyles.card` around it has none.
 * The minimum height of 58 exceeds the 50 of the buttons.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    // The buttons below must not look out.
    minHeight: 58,
    paddingHorizontal: CARD_PADDING,
    paddingVertical: responsiveValue({ all: 15, smallPhone: 10 }),
  },
  column: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  rtlColumn: {
    alignItems: 'flex-end',
    gap: 4,
    // What is left of an open card.
    maxWidth: config.device_width - 2 * LIST_PADDING - OPEN_ROW_OFFSET - CARD_PADDING,
    marginLeft: 'auto',
  },
  rtlRow: { flexDirection: 'row-reverse' },
  learn: {
    marginRight: responsiveValue({ all: 10, smallPhone: 8 }),
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: responsiveValue({ all: 20, smallPhone: 16 }),
  },
  note: { color: config.color_darkest_grey, fontFamily: config.font, fontSize: noteSize },
  pinnedCount: { position: 'absolute', top: verticalScale(15), right: scale(20) },
  besideCount: { paddingRight: 25 },
  kanji: { color: palette.shark, fontFamily: config.font_medium, fontSize: 20, lineHeight: 30 },
  endColumn: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-end' },
  belowCount: { marginTop: 30 },
  kanjiNote: { color: config.color_darkest_grey, fontFamily: config.font, fontSize: 16 },
  atEnd: { textAlign: 'right' },
});
