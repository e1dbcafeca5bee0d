import type { ViewStyle } from 'react-native';
import { config } from '../config';
import { palette } from '../palette';

const { device_height: height, device_width: width } = config;

/** Turned by a quarter, it covers a parent as large as the window. */
export const landscapeOverPortrait: ViewStyle = {
  position: 'absolute',
  top: (height - width) / 2,
  left: (width - height) / 2,
  width: height,
  height: width,
  transform: [{ rotate: '90deg' }],
  backgroundColor: palette.black,
};
