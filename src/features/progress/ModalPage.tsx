import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/** The ground of a modal that covers the whole screen. */
export const ModalPage = ({ children }: PropsWithChildren) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    width: config.device_width,
    height: config.device_height,
    paddingHorizontal: 24,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
});
