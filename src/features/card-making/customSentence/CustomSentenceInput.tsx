/*
 * Draws a titled text field that keeps no text of its own: it shows the value it is given and
 * reports each change, so the parent has to store the text and hand it back.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  title: string;
  /**
   * Adds the label only; whether an empty field is accepted is for the parent to decide.
   */
  isOptional?: boolean;
  placeholder: string;
  value?: string;
  isEditable: boolean;
  isRTLLanguage?: boolean;
  onChangeText: (text: string) => void;
};

/**
 * One limit for every field, whether it takes a single word or a whole sentence.
 */
const MAX_LENGTH = 128;

const OptionalLabel = () => <Text style={styles.optional}> (optional)</Text>;

/** One line of the learner's own text. */
export const CustomSentenceInput = ({
  title,
  isOptional = false,
  placeholder,
  value = '',
  isEditable,
  isRTLLanguage = false,
  onChangeText,
}: Props) => {
  // Phones leave a blank behind a word that they complete.
  const trim = () => {
    // Runs when the field loses focus: "perro " is reported as "perro". Text made up of blanks
    // alone trims to an empty string and is left as it is, and text that needs no trimming causes
    // no second report.
    const trimmed = value.trim();
    if (trimmed && trimmed !== value) onChangeText(trimmed);
  };
  return (
    <View style={styles.field}>
      <Text style={styles.title}>
        {title}
        {isOptional ? <OptionalLabel /> : null}
      </Text>
      <TextInput
        accessibilityLabel={title}
        autoCapitalize="none"
        autoCorrect={false}
        editable={isEditable}
        focusable={isEditable}
        maxLength={MAX_LENGTH}
        onBlur={trim}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={colorNames.tuna_60}
        returnKeyType="done"
        spellCheck={false}
        style={[styles.input, isRTLLanguage ? styles.rightToLeft : styles.leftToRight]}
        value={value}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  field: { gap: 8 },
  title: { color: palette.shark, fontFamily: config.font_medium, fontSize: 16 },
  optional: { color: palette.gunpowder, fontFamily: config.font, fontStyle: 'italic' },
  input: {
    width: '100%',
    paddingHorizontal: 14,
    paddingVertical: 12,
    color: palette.shark,
    backgroundColor: palette.white,
    borderColor: palette.grey_400,
    borderRadius: 8,
    borderWidth: 1,
    fontFamily: config.font,
    fontSize: 16,
  },
  leftToRight: { textAlign: 'left' },
  rightToLeft: { textAlign: 'right', writingDirection: 'rtl' },
});
