/*
 * Draws the heading of a card as a centred, wrapping row of text segments. Plain segments become
 * simple `Text` elements; with `learnLanguageWordsIncluded` each one is drawn by `LearnWordText`
 * together with a gender tag. `CardQuestion` uses the plain path for a single string.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import type { CardTextSegment } from '../texts/cardText';
import { LearnWordText } from '../texts/LearnWordText';
import { WordGenderTagComponent } from './WordGenderTagComponent';

type Props = {
  texts: readonly CardTextSegment[];
  gender?: string;
  isExtendedWord?: boolean;
  /**
   * Off by default, and then `reading`, `gender` and `isExtendedWord` have no effect.
   */
  learnLanguageWordsIncluded?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const CardHeader = ({
  texts,
  gender,
  isExtendedWord,
  learnLanguageWordsIncluded = false,
  style,
}: Props) => (
  <View style={[styles.row, style]}>
    {texts.map(({ text, reading, style: ownStyle }, index) => {
      // The index keeps keys apart when a text occurs twice: two segments "la" get "0la" and
      // "1la".
      const key = `${index}${text}`;
      // The segment's own style comes second and so overrides the heading's.
      const textStyle = [styles.text, ownStyle];
      if (!learnLanguageWordsIncluded) {
        return (
          <Text key={key} style={textStyle}>
            {text}
          </Text>
        );
      }
      // The tag sits inside the segment's view, so it stays beside its word when the row wraps.
      // Several segments each get the same `gender`.
      return (
        <View key={key} style={styles.word}>
          <LearnWordText
            containerStyle={styles.wrapping}
            isExtendedWord={isExtendedWord}
            reading={reading}
            style={textStyle}
            text={text}
          />
          <WordGenderTagComponent gender={gender} />
        </View>
      );
    })}
  </View>
);

/** The question or instruction at the top of a front. */
export const CardQuestion = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <CardHeader texts={[{ text, style: {} }]} style={style} />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  word: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Long sentences of scripts that are drawn character by character take two lines.
  wrapping: { flexShrink: 1, justifyContent: 'center' },
  text: {
    flexShrink: 1,
    color: config.color_black,
    fontFamily: config.font_medium,
    fontSize: verticalScale(20),
    lineHeight: verticalScale(24),
    textAlign: 'center',
  },
});

/**
 * Lets other components draw text that looks like the heading; a change to `styles.text` reaches
 * them too.
 */
export const cardHeaderTextStyle = styles.text;
