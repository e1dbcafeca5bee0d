import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_MS = 400;

type Props = { children: ReactNode; state: { routes: readonly { key: string }[] } };

/** The second tap of a double tap must not press what the next screen has in the same place. */
export const SteadyScreens = ({ children, state }: Props) => {
  const screen = state.routes.at(-1)?.key;
  const [steadyScreen, setSteadyScreen] = useState(screen);
  useEffect(() => {
    const timer = setTimeout(() => setSteadyScreen(screen), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [screen]);
  return (
    <>
      {children}
      {screen === steadyScreen ? null : <View style={StyleSheet.absoluteFill} />}
    </>
  );
};
