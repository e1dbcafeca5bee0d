/*
 * Draws the error picture, its height following from the width: 179 * 0.8268 rounds to 148, then
 * both are scaled.
 */
import { Picture } from '#/platform/Picture';
import { verticalScale } from '#/ui-kit/scaling';

export const ErrorImage = ({ width = 179 }: { width?: number }) => (
  <Picture
    source={require('./graphics/error.png')}
    resizeMode="contain"
    style={{ width: verticalScale(width), height: verticalScale(Math.round(width * 0.8268)) }}
  />
);
