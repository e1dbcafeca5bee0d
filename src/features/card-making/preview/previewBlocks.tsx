/*
 * The building blocks that the preview faces are put together from: a header, a sentence, a body
 * with pictures or a word, and a footer. They hold no state and draw what they are given. Their
 * styles are built once, when the module loads, from a base and the values that differ on small
 * phones.
 */
import type { Image } from '@tavrel/models';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { createResponsiveStylesheet } from '#/ui-kit/responsive';
import { ImagesContainer } from './ImagesContainer';
import type { TextPiece } from './previewSentences';

/** A question, or the word itself. */
export const FlashcardHeader = ({ text, subheader }: { text?: string; subheader?: string }) => (
  <View style={headerStyle}>
    <Text accessibilityRole="header" style={headerTextStyle}>
      {text}
    </Text>
    {subheader ? <Text style={subheaderStyle}>{subheader}</Text> : null}
  </View>
);

/**
 * Exactly one of text and textArray may be given; the undefined on the other side makes the
 * compiler refuse both. Plain text suits a sentence in one style, pieces suit one with a
 * highlighted word. When text is a string it wins, even an empty one, because the choice is made
 * with ??.
 */
type SentenceProps = { isRTLLanguage?: boolean } & (
  | { text: string; textArray?: undefined }
  | { text?: undefined; textArray: readonly TextPiece[] }
);

/** One paragraph, so that it breaks between words and reads in its language's direction. */
export const FlashcardSentence = ({ isRTLLanguage, text, textArray }: SentenceProps) => (
  <Text style={[sentenceStyle, isRTLLanguage && styles.rightToLeft]}>
    {text ??
      textArray?.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a word may stand in a sentence twice
        <Text key={index} style={piece.style}>
          {piece.text}
        </Text>
      ))}
  </Text>
);

/** The pictures, or a word in their place. */
export const FlashcardBody = (props: { images?: readonly Image[]; word?: string }) => (
  <View style={bodyStyle}>
    <ImagesContainer {...props} />
  </View>
);

export const FlashcardFooter = ({ text }: { text: string }) => (
  <View style={footerStyle}>
    <Text style={footerTextStyle}>{text}</Text>
  </View>
);

/**
 * The row places the subheader beside the text, not under it. The text may shrink, so a long one
 * wraps and leaves the subheader its room.
 */
const headerStyle = createResponsiveStylesheet<ViewStyle>({
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
  },
  smallPhone: { marginBottom: 4 },
});
const headerTextStyle = createResponsiveStylesheet<TextStyle>({
  all: {
    flexShrink: 1,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 14,
    textAlign: 'center',
  },
  smallPhone: { fontSize: 12 },
});
const subheaderStyle = createResponsiveStylesheet<TextStyle>({
  all: {
    marginLeft: 5,
    color: palette.boulder,
    fontFamily: config.font_bold,
    fontSize: 13,
    textAlign: 'center',
  },
  smallPhone: { fontSize: 11 },
});
/**
 * The pieces are nested in the Text that carries this style, so they inherit its font, size and
 * colour and need to state only what differs, such as a background.
 */
const sentenceStyle = createResponsiveStylesheet<TextStyle>({
  all: { color: palette.shark, fontFamily: config.font, fontSize: 14, textAlign: 'center' },
  smallPhone: { fontSize: 11 },
});
/**
 * The body takes the space left over but stops at 220, or at 160 on small phones, so that tall
 * pictures don't crowd out the header and the sentence.
 */
const bodyStyle = createResponsiveStylesheet<ViewStyle>({
  all: { flexGrow: 1, flexShrink: 1, width: '100%', maxHeight: 220, marginTop: 15 },
  smallPhone: { maxHeight: 160, marginTop: 10 },
});
const footerStyle = createResponsiveStylesheet<ViewStyle>({
  all: { marginTop: 10 },
  smallPhone: { marginTop: 6 },
});
const footerTextStyle = createResponsiveStylesheet<TextStyle>({
  all: { color: palette.boulder, fontFamily: config.font, fontSize: 14 },
  smallPhone: { fontSize: 12 },
});

/**
 * Applied only when isRTLLanguage is true; otherwise no writing direction is set here.
 */
const styles = StyleSheet.create({ rightToLeft: { writingDirection: 'rtl' } });
