/*
 * Presets AudioSVG with a 29 by 29 size, a 1.8 stroke and a default colour, which callers can
 * override.
 */
import type { SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';
import { AudioSVG } from './AudioSVG';

export const SpeakerIconSvg = ({ color = palette.royal_blue, ...props }: SvgProps) => (
  <AudioSVG width={29} height={29} strokeWidth={1.8} color={color} {...props} />
);
