/*
 * Draws a microphone as a hollow capsule above a curved stand.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The evenodd rule cuts the inner capsule of radius 2.3 out of the outer one of 4, which leaves a
 * wall of 1.7.
 */
export const MicrophoneSVG = (props: SvgProps) => (
  <Svg width={15} height={20} viewBox="0 0 15 20" fill={palette.gunpowder} {...props}>
    <Path
      fillRule="evenodd"
      d="M7.5 0a4 4 0 0 1 4 4v5.5a4 4 0 0 1-8 0V4a4 4 0 0 1 4-4Zm0 1.7A2.3 2.3 0 0 0 5.2 4v5.5a2.3 2.3 0 0 0 4.6 0V4a2.3 2.3 0 0 0-2.3-2.3Z"
    />
    <Path d="M.9 8.5c.5 0 .9.4.9.9a5.7 5.7 0 0 0 11.4 0 .9.9 0 0 1 1.8 0 7.5 7.5 0 0 1-6.6 7.4v2.3a.9.9 0 0 1-1.8 0v-2.3A7.5 7.5 0 0 1 0 9.4c0-.5.4-.9.9-.9Z" />
  </Svg>
);
