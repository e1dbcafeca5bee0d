/*
 * Plays a named vector animation whose data is imported on first need. A hook loads the data, and
 * asks for another attempt after a failure; until the data arrives, an empty box takes the
 * animation's place. The width and height stored beside each loader give that box its proportions
 * before the file is there.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getProportions } from '#/platform/animationProportions';
import { useAttempts } from '#/platform/useAttempts';
import { VectorAnimation, type VectorAnimationData } from '#/platform/VectorAnimation';
import { logFailure } from '#/services/logFailure';

/**
 * w and h are known without loading; default is where a dynamic import puts the content of a JSON
 * file.
 */
type Source = { w: number; h: number; load: () => Promise<{ default: object }> };

/** The drawings are fetched when they are shown; their sizes keep the place meanwhile. */
const animations = {
  building_something: {
    w: 1920,
    h: 1080,
    // The path is written out in full in each loader because the bundler must be able to read it
    // from the source.
    load: () => import('./assets/animations/building_something.json'),
  },
  image_upload: { w: 400, h: 400, load: () => import('./assets/animations/image_upload.json') },
  loading_spinner: {
    w: 140,
    h: 140,
    load: () => import('./assets/animations/loading_spinner.json'),
  },
  loading_spinner_gray: {
    w: 800,
    h: 800,
    load: () => import('./assets/animations/loading_spinner_gray.json'),
  },
  mic_listening: { w: 400, h: 400, load: () => import('./assets/animations/mic_listening.json') },
  notifications_bell: {
    w: 500,
    h: 500,
    load: () => import('./assets/animations/notifications_bell.json'),
  },
  progress_bar_celebration: {
    w: 3545,
    h: 3266,
    load: () => import('./assets/animations/progress_bar_celebration.json'),
  },
  star_success: { w: 400, h: 400, load: () => import('./assets/animations/star_success.json') },
} satisfies Record<string, Source>;

type AnimationName = keyof typeof animations;
/**
 * Object.keys is typed as string[], so the cast restores the exact names.
 */
export const animationNames = Object.keys(animations) as AnimationName[];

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

/**
 * Returns the data of the requested animation, or undefined while it is loading or after a
 * failure.
 */
const useDrawing = (animation: AnimationName) => {
  // The name is kept with the data, so it can be seen later which animation the data belongs to.
  const [loaded, setLoaded] = useState<{ animation: AnimationName; data: object }>();
  const { attempt, tryAgainLater } = useAttempts();

  useEffect(() => {
    // Belongs to this run of the effect alone; the cleanup clears it when the animation or attempt
    // changes or the component unmounts, so a late answer is ignored.
    let isCurrent = true;
    animations[animation].load().then(
      ({ default: data }) => {
        if (isCurrent) setLoaded({ animation, data });
      },
      (error) => {
        // A failure that no longer matters is neither logged nor tried again.
        if (!isCurrent) return;
        logFailure(`The animation ${animation} did not load`, error);
        // The effect depends on attempt, so a new attempt number runs the import again.
        tryAgainLater();
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [animation, attempt]);

  // After a switch from one name to another, the state still holds the old drawing for a while;
  // comparing names keeps it from showing under the new one.
  return loaded?.animation === animation ? (loaded.data as VectorAnimationData) : undefined;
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
}: Props) => {
  const drawing = useDrawing(animation);
  // The caller's style comes after width and height and can override them. The same array sizes
  // the animation and its placeholder.
  const size = [{ width, height }, style];
  return (
    <View style={containerStyle}>
      {drawing ? (
        <VectorAnimation
          source={drawing}
          autoPlay={autoplay}
          loop={loop}
          onFinish={onAnimationFinish}
          style={size}
        />
      ) : (
        <View style={[getProportions(animations[animation], size), size]} />
      )}
    </View>
  );
};
