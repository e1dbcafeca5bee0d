import { Keyboard, StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { ChatMessageIconSvg } from '#/ui-kit/drawings/ChatMessageIconSvg';
import { palette } from '#/ui-kit/palette';
import { createResponsiveStylesheet } from '#/ui-kit/responsive';

type Props = {
  text: string;
  placeholder: string;
  allowedCharLength: number;
  onTextChanged: (text: string) => void;
  onSubmit: (text: string) => void;
};

/**
 * Long texts wrap, yet the return key sends. The bar grows with them up to three lines: an unseen
 * copy of the text gives the field its height, since a browser's field has none of its own.
 */
export const DescribeWordInput = ({
  text,
  placeholder,
  allowedCharLength,
  onTextChanged,
  onSubmit,
}: Props) => (
  <View style={styles.bar}>
    <ChatMessageIconSvg width={24} height={24} />
    <View style={styles.room}>
      <Text aria-hidden numberOfLines={3} style={[fieldStyle, styles.measure]}>
        {`${text}\u200b`}
      </Text>
      <TextInput
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        blurOnSubmit
        maxLength={allowedCharLength}
        multiline
        numberOfLines={1}
        onChangeText={onTextChanged}
        onSubmitEditing={() => {
          onSubmit(text);
          Keyboard.dismiss();
        }}
        placeholder={placeholder}
        placeholderTextColor={palette.grey_400}
        returnKeyType="send"
        spellCheck={false}
        style={[StyleSheet.absoluteFill, fieldStyle]}
        value={text}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 42,
    paddingHorizontal: 14,
    backgroundColor: palette.white,
    borderRadius: 21,
  },
  /** Outside the field: one that scrolls would show half a line in it. */
  room: { flex: 1, marginVertical: 8 },
  measure: { opacity: 0 },
});

const fieldStyle = createResponsiveStylesheet<TextStyle>({
  all: {
    paddingVertical: 0,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'left',
    textAlignVertical: 'center',
  },
  smallPhone: { fontSize: 16 },
});
