/*
 * Draws the pause picture unscaled, its height following the width: 222 gives 264.
 */
import { Picture } from '#/platform/Picture';

export const PauseImage = ({ width = 222 }: { width?: number }) => (
  <Picture
    source={require('./graphics/onboarding_leave_tutorial.png')}
    resizeMode="cover"
    style={{ width, height: Math.round(width * 1.1891) }}
  />
);
