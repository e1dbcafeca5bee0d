import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/** The disc has the colour, the loudspeaker on it the stroke. */
export const PlayInactiveSVG = ({
  color = palette.pastel_green,
  stroke = palette.white,
  ...props
}: SvgProps) => (
  <Svg width={47} height={47} viewBox="0 0 47 47" {...props}>
    <Circle cx={23.5} cy={23.5} r={22} fill={color} />
    <Path
      d="M11.5 20v7h5l6.5 5.5v-18L16.5 20ZM28 18.5q3.6 5 0 10M32 14.8q7 8.7 0 17.4"
      fill={stroke}
      stroke={stroke}
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fillRule="nonzero"
    />
  </Svg>
);
