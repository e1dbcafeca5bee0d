import Svg, { Path, type SvgProps } from 'react-native-svg';
import { colorNames } from '#/ui-kit/colorNames';

type Props = SvgProps & { iconColor?: string };

export const InfoCircleSVG = ({ iconColor = colorNames.tundora, ...props }: Props) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Path
      fill={iconColor}
      fillRule="evenodd"
      d="M10 0a10 10 0 1 1 0 20 10 10 0 0 1 0-20ZM9 4.700v2.200h2.200V4.700ZM8 8.500v1.700h1.100v3.600H7.800v1.700h4.600v-1.700h-1.200V8.500Z"
    />
  </Svg>
);
