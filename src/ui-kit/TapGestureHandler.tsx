/*
 * Wraps the gesture library's tap handler so that one flag in the store can switch off the taps of
 * every handler made here.
 */
import {
  TapGestureHandler as PlatformTapGestureHandler,
  type TapGestureHandlerProps,
} from 'react-native-gesture-handler';
import { useSelector } from 'react-redux';
import type { RootState } from '#/state/rootReducer';

/** Recognises taps unless a pop-up menu is open. */
export const TapGestureHandler = ({ enabled = true, ...props }: TapGestureHandlerProps) => {
  const isEnabledForAll = useSelector((state: RootState) => state.cover.tapGestureHandlerEnabled);
  // The merged flag follows the spread; both sides must agree before taps count.
  return <PlatformTapGestureHandler {...props} enabled={enabled && isEnabledForAll} />;
};
