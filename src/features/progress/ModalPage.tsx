/*
 * Stacks the children over a footer on a page as large as the device, inside the safe area. The
 * footer is measured once laid out, and its height goes to useSnackbarAbove.
 */
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { useSnackbarAbove } from '#/ui-kit/snackbarClearance';

const MARGIN = 16;

/** The ground of a modal that covers the whole screen. */
export const ModalPage = ({ children, footer }: PropsWithChildren<{ footer: ReactNode }>) => {
  const { top, bottom } = useSafeAreaInsets();
  // Zero until the first layout, then the footer's height plus the margin: a footer of 120 gives
  // 136. A footer that changes size is measured again.
  const [footerHeight, setFooterHeight] = useState(0);
  useSnackbarAbove(footerHeight);
  return (
    <View style={[styles.page, { paddingTop: top + MARGIN, paddingBottom: bottom + MARGIN }]}>
      {children}
      <View
        onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height + MARGIN)}
        style={styles.footer}
      >
        {footer}
      </View>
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
  footer: { gap: 10 },
});
