import { BlurView } from 'expo-blur';
import { Animated, type ViewProps } from 'react-native';

type BlurProps = ViewProps & {
  /** How far the picture behind runs, in points. */
  amount?: number;
  dark?: boolean;
};

/** Blurs what lies behind it. */
export const Blur = ({ amount = 5, dark = false, ...viewProps }: BlurProps) => (
  <BlurView {...viewProps} intensity={Math.min(100, amount * 5)} tint={dark ? 'dark' : 'light'} />
);

/** A browser blurs nothing within a layer that fades: the blur has to fade by itself. */
export const FadingBlur = Animated.createAnimatedComponent(Blur);
