/*
 * Offers the options for a blank and, where there is one, a hint. The panel doesn't judge: it
 * passes the text of the tapped option to `onSelect` and keeps no record of it, so the caller
 * decides what was right and what comes next. Its own state is only about the hint.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { useHasSettled } from '#/ui-kit/useHasSettled';
import { ActivityInstruction } from '../ActivityPage';
import { ChoiceButton } from '../ChoiceButton';

type Props = { options: readonly string[]; hint: string; onSelect: (option: string) => void };

/** The options for the blank of a line, and a hint that can be opened once. */
export const AnswerPanel = ({ options, hint, onSelect }: Props) => {
  // Never goes back to false, so closing the hint doesn't bring the link back. The pair of flags
  // runs from false and false to true and true, then to true and false.
  const [isHintUsed, setIsHintUsed] = useState(false);
  const [isHintOpen, setIsHintOpen] = useState(false);
  // The options are disabled until this turns true, while the hint can be opened before that.
  const hasSettled = useHasSettled();
  // Both flags change in one press, so the link gives way to the hint in the same render.
  const openHint = () => {
    setIsHintUsed(true);
    setIsHintOpen(true);
  };

  // A hint made of blanks only is trimmed to nothing and counts as no hint, which hides the link.
  return (
    <View style={styles.panel}>
      <ActivityInstruction>Choose the correct answer</ActivityInstruction>
      {hint.trim() && !isHintUsed ? (
        <Text accessibilityRole="button" onPress={openHint} style={styles.link}>
          Need a hint?
        </Text>
      ) : null}
      {isHintOpen ? (
        <View style={styles.hint}>
          <Text style={styles.hintText}>{hint}</Text>
          <TouchableOpacity
            accessibilityLabel={t('CLOSE')}
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => setIsHintOpen(false)}
          >
            <Icon name="times" size={18} color={palette.grey_600} />
          </TouchableOpacity>
        </View>
      ) : null}
      <View style={styles.options}>
        {options.map((option, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and texts may be alike
          <ChoiceButton key={position} disabled={!hasSettled} onPress={() => onSelect(option)}>
            {option}
          </ChoiceButton>
        ))}
      </View>
    </View>
  );
};

/**
 * The hint text takes the free width, which keeps a long hint from pushing the close icon out of
 * its row.
 */
const styles = StyleSheet.create({
  panel: {
    gap: MVS(8),
    paddingHorizontal: 16,
    paddingVertical: MVS(12),
    borderTopWidth: 1,
    borderColor: palette.grey_200,
    backgroundColor: palette.white,
  },
  link: {
    alignSelf: 'center',
    paddingVertical: 6,
    color: palette.royal_blue,
    fontFamily: config.font_medium,
    fontSize: MVS(15),
    textDecorationLine: 'underline',
  },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: palette.light_orange,
  },
  hintText: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(15),
    lineHeight: MVS(21),
  },
  options: { width: '70%', alignSelf: 'center', gap: MVS(8) },
});
