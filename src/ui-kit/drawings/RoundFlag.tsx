import { type PropsWithChildren, useId } from 'react';
import Svg, { Circle, ClipPath, Defs, G, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/** What all flags share: a flag drawn on 32 by 32 becomes a disc with a thin edge. */
export const RoundFlag = ({ children, ...props }: PropsWithChildren<SvgProps>) => {
  const disc = useId();
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
      <Defs>
        <ClipPath id={disc}>
          <Circle cx={16} cy={16} r={16} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${disc})`}>{children}</G>
      <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
    </Svg>
  );
};
