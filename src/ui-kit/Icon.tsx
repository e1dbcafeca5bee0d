/*
 * Looks up an icon's path strings by name and draws them in a 24 by 24 view box: the solid path is
 * filled, the outline path stroked on top of it. The remaining SVG props are spread last, so a
 * width, height or viewBox given there wins over the values set here.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { type IconName, type IconPaths, icons } from './icons';
import { palette } from './palette';

export type { IconName } from './icons';

type Props = Omit<SvgProps, 'name' | 'color'> & { name: IconName; size?: number; color?: string };

/** A small one-coloured sign, picked by name. */
export const Icon = ({ name, size = 24, color = palette.shark, ...svgProps }: Props) => {
  const { outline, solid }: IconPaths = icons[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" {...svgProps}>
      {solid ? <Path d={solid} fill={color} fillRule="evenodd" /> : null}
      {outline ? (
        <Path
          d={outline}
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ) : null}
    </Svg>
  );
};
