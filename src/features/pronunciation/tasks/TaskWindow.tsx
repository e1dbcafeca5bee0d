import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/** White from edge to edge, whatever the navigator leaves free around a screen. */
export const TaskWindow = ({ children }: { children: ReactNode }) => (
  <View style={styles.window}>{children}</View>
);

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: config.device_width,
    height: config.device_height,
    backgroundColor: palette.white,
  },
});
