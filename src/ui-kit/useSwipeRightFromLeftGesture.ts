import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Hands the back swipe from the left edge to the handler and keeps the screen. */
export const useSwipeRightFromLeftGesture = (handler: () => unknown): void => {
  const navigation = useNavigation();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type !== 'POP') return;
        event.preventDefault();
        handler();
      }),
    [],
  );
};
