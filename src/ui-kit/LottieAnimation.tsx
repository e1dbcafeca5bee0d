import { type StyleProp, View, type ViewStyle } from 'react-native';
import { VectorAnimation, type VectorAnimationData } from '#/platform/VectorAnimation';

const animations = {
  building_something: require('./assets/animations/building_something.json'),
  image_upload: require('./assets/animations/image_upload.json'),
  loading_spinner: require('./assets/animations/loading_spinner.json'),
  loading_spinner_gray: require('./assets/animations/loading_spinner_gray.json'),
  mic_listening: require('./assets/animations/mic_listening.json'),
  notifications_bell: require('./assets/animations/notifications_bell.json'),
  progress_bar_celebration: require('./assets/animations/progress_bar_celebration.json'),
  star_success: require('./assets/animations/star_success.json'),
} satisfies Record<string, VectorAnimationData>;

export type AnimationName = keyof typeof animations;

type Props = {
  animation: AnimationName;
  autoplay?: boolean;
  loop?: boolean;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onAnimationFinish?: () => void;
};

export const LottieAnimation = ({
  animation,
  autoplay,
  loop = false,
  width,
  height,
  style,
  containerStyle,
  onAnimationFinish,
}: Props) => (
  <View style={containerStyle}>
    <VectorAnimation
      source={animations[animation]}
      autoPlay={autoplay}
      loop={loop}
      onFinish={onAnimationFinish}
      style={[{ width, height }, style]}
    />
  </View>
);
