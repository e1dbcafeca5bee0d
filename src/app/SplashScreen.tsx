import { StyleSheet, View } from 'react-native';
import { AppStatusBar } from '#/ui-kit/AppStatusBar';
import { config } from '#/ui-kit/config';
import { SplashLogo } from '#/ui-kit/drawings/SplashLogo';
import { palette } from '#/ui-kit/palette';
import { moderateScale } from '#/ui-kit/scaling';

/** Stands before the app until its stored state is back. */
export const SplashScreen = () => (
  <View style={styles.screen}>
    <AppStatusBar style="light" />
    <SplashLogo height={moderateScale(77, 0.25)} />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    width: config.device_width,
    height: config.device_height,
    backgroundColor: palette.pastel_green,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
