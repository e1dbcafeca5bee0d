import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { dismissVocabSetCelebrationTile } from '#/state/preferences';
import { store } from '#/state/store';

const DISMISSAL_MS = 900;

/** The celebration of a set goes once the learner has dismissed it and stayed to see it go. */
export const useSetCelebration = (dismissableVocabSet: number) => {
  const [animatedValue] = useState(() => new Animated.Value(0));

  useFocusEffect(
    useCallback(() => {
      animatedValue.setValue(0);
      return () => animatedValue.stopAnimation();
      // Another celebration begins anew as well.
    }, [animatedValue, dismissableVocabSet]),
  );

  const start = () =>
    Animated.timing(animatedValue, {
      toValue: 1,
      duration: DISMISSAL_MS,
      easing: Easing.inOut(Easing.ease),
      // It drives heights, which the phone can't animate by itself.
      useNativeDriver: false,
    }).start(({ finished }) => {
      if (finished) store.dispatch(dismissVocabSetCelebrationTile(dismissableVocabSet));
    });

  return { animatedValue, animation: { start } };
};
