/*
 * Draws a button for each answer and lets the first press decide. The pressed index is kept in
 * local state: it disables every button at the next render and gives the pressed one its own
 * colour, while the rest keep the open colour.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { answerColors } from './answerColors';

type Answer = { text: string; onPress: () => void; colorOnTap: string };

/** Two answers of which one can be given, once. */
export const AnswerButtons = ({
  answers,
  isRow = false,
}: {
  /**
   * Colours come ready with the answers, so this component never learns which one is right.
   */
  answers: readonly Answer[];
  isRow?: boolean;
}) => {
  // Undefined means unanswered; index 0 is a real answer, so the checks compare with undefined and
  // not by truthiness. Nothing here clears it, so a further question needs a fresh mount, for
  // instance through another key.
  const [given, setGiven] = useState<number>();
  return (
    <View style={isRow ? styles.row : styles.column}>
      {answers.map(({ text, onPress, colorOnTap }, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: both answers may read the same
          key={index}
          accessibilityRole="button"
          disabled={given !== undefined}
          onPress={() => {
            setGiven(index);
            onPress();
          }}
          style={[
            styles.button,
            isRow && styles.buttonInRow,
            { backgroundColor: given === index ? colorOnTap : answerColors.open },
          ]}
        >
          <Text style={styles.text}>{text}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const GAP = 12;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, width: '100%' },
  column: { gap: GAP, width: '100%' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: responsiveValue({ all: 56, smallPhone: 48 }),
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 14,
  },
  buttonInRow: { flex: 1 },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
    textAlign: 'center',
  },
});
