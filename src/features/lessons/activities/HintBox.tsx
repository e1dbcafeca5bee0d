/*
 * Offers a hint behind a button and puts the text in the button's place when it is pressed. The
 * open state lasts as long as the component stays mounted, so a new `hint` alone does not close
 * it. Inside `ActivityItems` each item has its own key, which makes the box start closed again.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { MVS } from '#/ui-kit/scaling';
import { activityStyles } from './activityStyles';

/**
 * Without `canClose` an opened hint stays open, as the close button is the only way back.
 */
type Props = { hint: string; canClose?: boolean };

/** A hint for whoever asks for it; without a hint, nothing. */
export const HintBox = ({ hint, canClose = false }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  // A hint of mere spaces or line breaks counts as none. The return stands after `useState`,
  // because the hook must run even when there is nothing to show.
  if (!hint.trim()) return null;
  if (!isOpen) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => setIsOpen(true)}
        style={styles.button}
      >
        <Icon name="lightbulb-o" size={20} color={palette.royal_blue} />
        <Text style={styles.label}>Need a hint?</Text>
      </TouchableOpacity>
    );
  }
  return (
    <View style={styles.box}>
      <Text style={[activityStyles.text, styles.hint]}>{hint}</Text>
      {canClose ? (
        <RoundCloseButton
          onPress={() => setIsOpen(false)}
          size={28}
          crossSize={12}
          style={styles.close}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: MVS(9),
    borderRadius: 20,
    backgroundColor: palette.light_orange,
  },
  label: { color: palette.shark, fontFamily: config.font_medium, fontSize: MVS(15) },
  box: {
    flexDirection: 'row',
    gap: 10,
    padding: MVS(12),
    borderRadius: 14,
    backgroundColor: getColorWithAlpha(palette.light_orange, 0.7),
  },
  hint: { flex: 1 },
  close: { backgroundColor: palette.white },
});
