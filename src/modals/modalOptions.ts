import { Easing, type EasingFunction } from 'react-native';

type ModalAnimation = {
  duration: number;
  easing: EasingFunction;
};

export type ModalOptions = {
  entry: ModalAnimation;
  exit: ModalAnimation;
  backdropColor: string;
  backdropOpacity: number;
  position: 'top' | 'center' | 'bottom';
  alignment: 'start' | 'center' | 'stretch' | 'end';
  /** How the box comes and goes: rising a little while it fades in, or not at all. */
  transition: 'rise' | 'none';
};

export const defaultModalOptions: ModalOptions = {
  entry: { duration: 220, easing: Easing.out(Easing.cubic) },
  exit: { duration: 160, easing: Easing.in(Easing.cubic) },
  backdropColor: '#000000',
  backdropOpacity: 0.4,
  position: 'center',
  alignment: 'center',
  transition: 'rise',
};

const AT_ONCE: ModalAnimation = { duration: 0, easing: Easing.linear };

/** For components that cover the window, dim it and animate themselves. */
export const animationlessModalConfig: Partial<ModalOptions> = {
  entry: AT_ONCE,
  exit: AT_ONCE,
  backdropColor: 'transparent',
  backdropOpacity: 0,
  position: 'top',
  alignment: 'start',
  transition: 'none',
};

/** For components that lay a window-sized layer of their own. */
export const fullscreenModalConfig: Partial<ModalOptions> = {
  position: 'top',
  alignment: 'start',
};

/** For layers that come and go at once but keep the default backdrop. */
export const instantModalConfig: Partial<ModalOptions> = { entry: AT_ONCE, exit: AT_ONCE };
