/*
 * Draws a multi-line text field with a counter below it; the parent owns the text and receives
 * edits through onChangeText.
 */
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * Limits the input and forms the counter's second number: "Songs" shows 5/256.
 */
const MAX_LENGTH = 256;

type Props = Pick<TextInputProps, 'accessibilityLabel' | 'autoCorrect' | 'spellCheck'> & {
  value: string;
  onChangeText: (text: string) => void;
};

/** Room for a few sentences, and how much of it is used. */
export const SurveyTextField = ({ value, ...input }: Props) => (
  <View style={styles.field}>
    <TextInput
      autoCapitalize="none"
      maxLength={MAX_LENGTH}
      multiline
      style={styles.input}
      value={value}
      {...input}
    />
    <Text style={styles.counter}>{`${value.length}/${MAX_LENGTH}`}</Text>
  </View>
);

/**
 * Of the input's height of 92, padding and border take 22, which leaves 70: three lines of 22 are
 * visible before the text scrolls.
 */
const styles = StyleSheet.create({
  field: { width: '100%' },
  input: {
    height: 92,
    paddingHorizontal: 12,
    paddingVertical: 10,
    color: palette.shark,
    borderColor: palette.grey_400,
    borderRadius: 8,
    borderWidth: 1,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
  counter: {
    marginTop: 4,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 13,
    textAlign: 'right',
  },
});
