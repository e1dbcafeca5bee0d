/*
 * Fills its parent with a white page and centres what it is given in one column. The picture and
 * the button come as ready-made nodes, so the page handles no presses and holds no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from './config';
import { palette } from './palette';

/** Says why there is no screen here: a picture, a text and a way on. */
export const MessagePage = ({
  picture,
  text,
  button,
}: {
  picture: ReactNode;
  text: string;
  /**
   * Null leaves the button out, and the gap above it goes too.
   */
  button: ReactNode;
}) => (
  <View style={styles.page}>
    {picture}
    <Text style={styles.text}>{text}</Text>
    {button}
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: palette.white,
  },
  text: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
});
