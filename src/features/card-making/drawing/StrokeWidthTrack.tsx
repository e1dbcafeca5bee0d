import Svg, { Path } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/** As thin and thick as the strokes at its ends. */
export const StrokeWidthTrack = () => (
  <Svg width="100%" height="100%" viewBox="0 0 200 18" preserveAspectRatio="none">
    <Path d="M2 8 190 2a7 7 0 0 1 0 14L2 10a1 1 0 0 1 0-2Z" fill={palette.silver} />
  </Svg>
);
