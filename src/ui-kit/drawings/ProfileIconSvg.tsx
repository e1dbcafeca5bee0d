import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & {
  /** Lets the figure fill its frame, as an avatar that has no photo. */
  fullSizeIconPlaceholder?: boolean;
};

export const ProfileIconSvg = ({ fullSizeIconPlaceholder = false, ...props }: Props) => (
  <Svg
    width={fullSizeIconPlaceholder ? '100%' : 24}
    height={fullSizeIconPlaceholder ? '100%' : 24}
    viewBox={fullSizeIconPlaceholder ? '2 1 20 20' : '0 0 24 24'}
    fill={fullSizeIconPlaceholder ? palette.lochinvar : palette.shark}
    {...props}
  >
    <Circle cx={12} cy={8.5} r={4.2} />
    <Path d="M3.5 21c.4-4.6 4-7 8.5-7s8.1 2.4 8.5 7Z" />
  </Svg>
);
