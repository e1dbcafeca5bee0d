/*
 * Draws a cross as one filled outline with rounded ends.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * size scales the outline, thickness included. The colour is fixed on the path, so a fill prop has
 * no effect on it.
 */
type Props = SvgProps & { size?: number };

export const XMarkSvg = ({ size = 12, ...props }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 12 12" fill="none" {...props}>
    <Path
      fill="#262628"
      d="M1.3 1.3a1 1 0 0 1 1.4 0L6 4.6l3.3-3.3a1 1 0 1 1 1.4 1.4L7.4 6l3.3 3.3a1 1 0 0 1-1.4 1.4L6 7.4l-3.3 3.3a1 1 0 0 1-1.4-1.4L4.6 6 1.3 2.7a1 1 0 0 1 0-1.4Z"
    />
  </Svg>
);
