import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & { size?: number };

export const GreenTickedCheckboxIconSvg = ({ size = 18, ...props }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 18 18" fill="none" {...props}>
    <Rect width={18} height={18} rx={4} fill={palette.pastel_green} />
    <Path
      d="m4.8 9.3 2.9 2.9 5.5-6"
      stroke={palette.shark}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
