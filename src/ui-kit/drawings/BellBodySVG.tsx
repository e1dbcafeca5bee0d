/*
 * Draws a bell and, on request, a dot at its upper right.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & { showNewIndicator?: boolean };

/**
 * fill and stroke are taken out of props and set on the paths; the clapper uses only stroke. The
 * dot has its own colours, so recolouring the bell leaves it unchanged.
 */
export const BellBodySVG = ({
  fill = palette.shark,
  stroke = palette.shark,
  showNewIndicator = false,
  ...props
}: Props) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    strokeLinecap="round"
    strokeLinejoin="round"
    strokeWidth={1.8}
    {...props}
  >
    <Path
      fill={fill}
      stroke={stroke}
      d="M12 3.2a6 6 0 0 0-6 6c0 4.5-1.6 6-2.6 7.3h17.2C19.6 15.2 18 13.7 18 9.2a6 6 0 0 0-6-6Z"
    />
    <Path fill="none" stroke={stroke} d="M9.8 20a2.5 2.5 0 0 0 4.4 0" />
    {showNewIndicator && (
      <Circle
        cx={18.5}
        cy={5}
        r={4}
        fill={palette.flamingo}
        stroke={palette.white}
        strokeWidth={1.4}
      />
    )}
  </Svg>
);
