/*
 * Draws an info sign as a single path in one colour.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { colorNames } from '#/ui-kit/colorNames';

type Props = SvgProps & { iconColor?: string };

/**
 * The evenodd rule turns the letter inside the disc into holes, so whatever lies behind shows
 * through.
 */
export const InfoCircleSVG = ({ iconColor = colorNames.tundora, ...props }: Props) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Path
      fill={iconColor}
      fillRule="evenodd"
      d="M10 0a10 10 0 1 1 0 20 10 10 0 0 1 0-20ZM9 4.7v2.2h2.2V4.7ZM8 8.5v1.7h1.1v3.6H7.8v1.7h4.6v-1.7h-1.2V8.5Z"
    />
  </Svg>
);
