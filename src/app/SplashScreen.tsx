import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStatusBar } from '#/ui-kit/AppStatusBar';
import { config } from '#/ui-kit/config';
import { SplashLogo } from '#/ui-kit/drawings/SplashLogo';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { moderateScale } from '#/ui-kit/scaling';

/** Counted from the start of the app, as the page does before it. */
const PATIENCE_MS = 700;

/** Stands before the app until its stored state is back, and shows life when that takes long. */
export const SplashScreen = () => {
  const [isSlow, setIsSlow] = useState(() => performance.now() > PATIENCE_MS);

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS - performance.now());
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.screen}>
      <AppStatusBar style="light" />
      <SplashLogo height={moderateScale(77, 0.25)} />
      {isSlow ? <Spinner color={palette.white} radius={RADIUS} style={styles.spinner} /> : null}
    </View>
  );
};

const RADIUS = 13;

const styles = StyleSheet.create({
  screen: {
    width: config.device_width,
    height: config.device_height,
    backgroundColor: palette.pastel_green,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { position: 'absolute', top: config.device_height / 2 + 72 },
});
