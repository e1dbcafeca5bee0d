/*
 * The shared border of a picture; hidden overflow clips the image to its rounded corners.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';

export const pictureFrame = StyleSheet.create({
  singleContainer: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    borderColor: config.color_grey_ccc,
    borderRadius: 5,
    borderWidth: 1,
  },
});
