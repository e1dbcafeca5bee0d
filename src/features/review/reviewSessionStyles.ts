import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';

/** What the screen before a review and the review itself share. */
export const reviewSessionStyles = StyleSheet.create({
  container: {
    width: config.device_width,
    height: config.device_height,
    backgroundColor: config.color_off_white,
  },
  cardContainer: { flex: 1, width: '100%', padding: 10 },
  controls: {
    width: '100%',
    alignItems: 'flex-start',
    paddingHorizontal: 10,
    paddingBottom: 10,
  },
});
