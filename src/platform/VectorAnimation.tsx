import LottieView, { type LottieViewProps } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { getProportions } from './animationProportions';

export type VectorAnimationData = Exclude<LottieViewProps['source'], string | { uri: string }>;

export type VectorAnimationProps = {
  source: VectorAnimationData | undefined;
  autoPlay?: boolean;
  loop?: boolean;
  /** Called at the end of an animation that doesn't loop. */
  onFinish?: () => void;
  /** With only one side given, the other follows the drawing's proportions. */
  style?: StyleProp<ViewStyle>;
};

export const VectorAnimation = ({
  source,
  autoPlay,
  loop = false,
  onFinish,
  style,
}: VectorAnimationProps) =>
  source ? (
    <LottieView
      autoPlay={autoPlay}
      loop={loop}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onFinish?.();
      }}
      source={source}
      style={[getProportions(source, style), style]}
    />
  ) : null;
