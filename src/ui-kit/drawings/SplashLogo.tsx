import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/** The app's mark: a smiling card that speaks. */
export const SplashLogo = (props: SvgProps) => (
  <Svg width={77} height={77} viewBox="0 0 100 100" fill="none" {...props}>
    <Path
      fill={palette.cream_can}
      d="M34.5 10.5 74 4.2a9 9 0 0 1 10.3 7.5l7.6 48a9 9 0 0 1-7.5 10.3L60 74Z"
    />
    <Path
      fill={palette.white}
      d="M20 16h46a12 12 0 0 1 12 12v42a12 12 0 0 1-12 12H44L27.5 95.5A3 3 0 0 1 22.5 93V82H20A12 12 0 0 1 8 70V28a12 12 0 0 1 12-12Z"
    />
    <Path
      stroke={palette.shark}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M31 38v6M55 38v6M27 57q16 15 32 0"
    />
  </Svg>
);
