/*
 * Draws a flag cut to a circle: a red field, a large star and four small ones, each turned so that
 * one point faces the large star. The thin ring comes last and outside the clipped group; its
 * radius of 15.5 plus half a stroke of 1 ends exactly at the flag's edge, 16.
 */
import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The ClipPath id and the url in clipPath must stay equal, since the group finds its clip by that
 * name.
 */
export const ChinaFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="ChinaFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#ChinaFlagSVG)">
      <Path fill="#E0322E" d="M0 0h32v32H0z" />
      <Path
        fill="#FBD13C"
        d="M11.5 8.9L12.76 12.77L16.83 12.77L13.53 15.16L14.79 19.03L11.5 16.64L8.21 19.03L9.47 15.16L6.17 12.77L10.24 12.77Z"
      />
      <Path
        fill="#FBD13C"
        d="M20.12 5.81L20.07 7.12L21.3 7.56L20.04 7.92L20.00 9.23L19.26 8.15L18.01 8.51L18.81 7.48L18.08 6.39L19.31 6.84ZM22.19 9.73L22.8 10.88L24.09 10.65L23.18 11.6L23.79 12.75L22.62 12.18L21.71 13.12L21.89 11.82L20.72 11.25L22.01 11.02ZM22.81 14.83L22.99 16.12L24.28 16.35L23.11 16.92L23.29 18.22L22.38 17.28L21.21 17.85L21.82 16.7L20.91 15.75L22.2 15.98ZM18.88 19.11L19.69 20.14L20.92 19.69L20.19 20.78L20.99 21.81L19.74 21.45L19.00 22.53L18.96 21.22L17.7 20.86L18.93 20.42Z"
      />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
