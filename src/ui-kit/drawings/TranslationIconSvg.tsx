/*
 * Draws a written character at the upper left and a letter A at the lower right as one path, so
 * both share one stroke colour and width.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const TranslationIconSvg = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.royal_blue}
    strokeWidth={1.8}
    {...props}
  >
    <Path d="M3 5.5h10M8 3v2.5M11 5.5c-1 4-3.8 7-7.5 8.5M5.5 8.5c1.2 2.4 3 4.3 5.5 5.5M12 21l4.5-11L21 21M13.6 17.5h5.8" />
  </Svg>
);
