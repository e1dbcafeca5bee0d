/*
 * Draws five white upright bars on a coloured disc.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The color prop changes only the disc. The bars all centre on 23.5, the disc's middle.
 */
export const PlayActiveSVG = ({ color = palette.lochinvar, ...props }: SvgProps) => (
  <Svg width={47} height={47} viewBox="0 0 47 47" {...props}>
    <Circle cx={23.5} cy={23.5} r={22} fill={color} />
    <Path
      d="M12 20v7M18 15.5v16M23.5 11.5v24M29 15.5v16M35 20v7"
      stroke={palette.white}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </Svg>
);
