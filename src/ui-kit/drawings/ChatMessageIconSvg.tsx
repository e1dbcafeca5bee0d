/*
 * Draws a speech bubble and its two lines of text as a single path, so one stroke prop recolours
 * the whole icon.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const ChatMessageIconSvg = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.grey_600}
    strokeWidth={1.8}
    {...props}
  >
    <Path d="M5 4h14a2.5 2.5 0 0 1 2.5 2.5v8A2.5 2.5 0 0 1 19 17h-7l-5 4v-4H5a2.5 2.5 0 0 1-2.5-2.5v-8A2.5 2.5 0 0 1 5 4ZM7.5 8.5h9M7.5 12.5h5.5" />
  </Svg>
);
