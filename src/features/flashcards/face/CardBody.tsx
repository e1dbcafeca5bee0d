/*
 * Draws a text as a wrapping row of pieces, each with its reading and style, followed by the
 * gender tag. The language decides the layout: with readings the row runs left to right and is
 * aligned at the bottom, otherwise `isRTL` sets its direction.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { doesLanguageHaveReadingText, getLearnLanguage } from '@tavrel/utils/languages';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { createResponsiveStylesheet } from '#/ui-kit/responsive';
import type { CardTextSegment } from '../texts/cardText';
import { LearnWordText } from '../texts/LearnWordText';
import { TextPieces } from '../texts/TextPieces';
import { WordGenderTagComponent } from './WordGenderTagComponent';

type Props = {
  /**
   * The component is memoized by shallow comparison, so a new array on each render of the parent
   * draws everything again, even with equal texts.
   */
  texts: readonly CardTextSegment[];
  langPairCode: LanguagePairCode;
  gender?: string;
  isRTL?: boolean;
  /**
   * Applied to each piece last, so it overrides both the base style and the piece's own.
   */
  style?: StyleProp<TextStyle>;
};

/** A sentence or other text of the learn language, run by run. */
export const CardBody = memo(({ texts, langPairCode, gender, isRTL = false, style }: Props) => {
  // When this is true, `isRTL` no longer turns the row around, but it still reaches `TextPieces`
  // and the tag's margins.
  const hasReadings = doesLanguageHaveReadingText(getLearnLanguage(langPairCode));
  return (
    <View
      style={[
        styles.row,
        hasReadings ? styles.withReadings : { flexDirection: isRTL ? 'row-reverse' : 'row' },
      ]}
    >
      <TextPieces
        isRTL={isRTL}
        pieces={texts.map(({ text, reading, style: ownStyle }) => ({
          text,
          element: (
            <LearnWordText reading={reading} style={[textStyle, ownStyle, style]} text={text} />
          ),
        }))}
      />
      <WordGenderTagComponent gender={gender} style={isRTL && styles.tagBeforeText} />
    </View>
  );
});

const textStyle = createResponsiveStylesheet<TextStyle>({
  all: {
    color: config.color_black_lighter,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  smallPhone: { fontSize: 15 },
});

const styles = StyleSheet.create({
  tagBeforeText: { marginLeft: 0, marginRight: 10 },
  row: { flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  withReadings: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 5 },
});
