/*
 * Puts a title above the given content and a row of buttons below it, all on a white card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { MVS } from '#/ui-kit/scaling';
import { TavrelButton, type TavrelButtonProps } from '#/ui-kit/TavrelButton';

/**
 * The text of a button is also its React key, so it must differ within one card. The button's own
 * props are spread last and can override the size and the container style.
 */
type Props = { title: string; children: ReactNode; buttons: readonly TavrelButtonProps[] };

/** The frame of both modals that switch flags. */
export const FlagsCard = ({ title, children, buttons }: Props) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
    <View style={styles.buttons}>
      {buttons.map((button) => (
        <TavrelButton key={button.text} size="medium" containerStyle={styles.button} {...button} />
      ))}
    </View>
  </View>
);

/**
 * The width is 70 percent of the device, capped at 500: 280 on 400, but 500 on 800. The elevation
 * follows the spread styles so that it wins over theirs. At 40 percent each, two buttons fit in a
 * row.
 */
const styles = StyleSheet.create({
  card: {
    ...globalStyles.whiteRoundedCard,
    ...globalStyles.shadowLight,
    elevation: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: Math.min(0.7 * config.device_width, 500),
    padding: MVS(15),
  },
  title: { ...globalStyles.text.h2, marginBottom: MVS(10) },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    width: '100%',
    marginTop: MVS(15),
  },
  button: { width: '40%' },
});
