/*
 * Holds the styles that several tutorial steps share, so that their titles, messages and margins
 * match.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

/**
 * The root is positioned absolutely with the device's measured size, so it does not depend on its
 * parent's layout. The size is read when the module loads.
 */
export const onboardingStyles = StyleSheet.create({
  root: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: config.device_width,
    height: config.device_height,
    backgroundColor: palette.white,
  },
  container: { flex: 1, alignItems: 'center', paddingHorizontal: 24 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: scale(28),
    lineHeight: scale(36),
    textAlign: 'center',
  },
  message: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: scale(18),
    lineHeight: scale(26),
    textAlign: 'center',
  },
  button: { alignSelf: 'stretch' },
});
