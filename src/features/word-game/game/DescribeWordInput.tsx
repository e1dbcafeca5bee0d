import { Keyboard, StyleSheet, TextInput, type TextStyle, View } from 'react-native';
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

/** Long texts wrap, yet the return key sends. */
export const DescribeWordInput = ({
  text,
  placeholder,
  allowedCharLength,
  onTextChanged,
  onSubmit,
}: Props) => (
  <View style={styles.bar}>
    <ChatMessageIconSvg width={24} height={24} />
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
      style={fieldStyle}
      value={text}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 42,
    paddingHorizontal: 14,
    backgroundColor: palette.white,
    borderRadius: 21,
  },
});

const fieldStyle = createResponsiveStylesheet<TextStyle>({
  all: {
    flex: 1,
    maxHeight: 42,
    paddingVertical: 8,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'left',
    textAlignVertical: 'center',
  },
  smallPhone: { fontSize: 16 },
});
