import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { getProportions } from './animationProportions';
import { useAttempts } from './useAttempts';
import type { VectorAnimationProps } from './VectorAnimation';

export const VectorAnimation = ({
  source,
  autoPlay = false,
  loop = false,
  onFinish,
  style,
}: VectorAnimationProps) => {
  const container = useRef<View>(null);
  const { attempt, tryAgainLater } = useAttempts();
  const latestOnFinish = useRef(onFinish);
  latestOnFinish.current = onFinish;

  useEffect(() => {
    if (!source) return;
    let animation: AnimationItem | undefined;
    let isGone = false;
    // An endless one would go on under the screens that open over it, and take their time.
    const watcher = new IntersectionObserver(([entry]) => {
      if (entry?.isIntersecting) animation?.play();
      else animation?.pause();
    });
    import('lottie-web').then(
      ({ default: player }) => {
        // The view goes a moment before its effects are undone.
        if (isGone || !container.current) return;
        animation = player.loadAnimation({
          container: container.current as unknown as Element,
          // Only this renderer turns layers in space.
          renderer: source.ddd ? 'html' : 'svg',
          // The player writes into the data, which other views share.
          animationData: structuredClone(source),
          autoplay: autoPlay,
          loop,
        });
        animation.addEventListener('complete', () => latestOnFinish.current?.());
        if (autoPlay && loop) watcher.observe(container.current as unknown as Element);
      },
      (error) => {
        if (isGone) return;
        console.warn('The animation player did not load', error);
        tryAgainLater();
      },
    );
    return () => {
      isGone = true;
      watcher.disconnect();
      animation?.destroy();
    };
  }, [source, autoPlay, loop, attempt]);

  return source ? (
    <View ref={container} style={[{ overflow: 'hidden' }, getProportions(source, style), style]} />
  ) : null;
};
