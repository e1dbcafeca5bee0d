/*
 * Centres a spinner on a dimmed layer over the app, in the colour and size that the opener may
 * pass; the colour falls back to pastel green.
 */
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/** Blocks the app until its opener closes it. */
export const LoadingIndicatorModal = ({
  modal,
}: ModalProps<Pick<ActivityIndicatorProps, 'color' | 'size'>>) => (
  <View style={styles.layer}>
    <ActivityIndicator
      color={modal.getParam('color', palette.pastel_green)}
      size={modal.getParam('size')}
    />
  </View>
);

/**
 * The width is set outright, so the layer doesn't shrink to the spinner in a parent that doesn't
 * stretch its children.
 */
const styles = StyleSheet.create({
  layer: {
    width: config.device_width,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
