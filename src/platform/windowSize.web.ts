import { device } from './device';
import { isKeyboardVisible } from './keyboard';
import type { Unsubscribe } from './listeners';

const SETTLING_MS = 500;
/** What a phone's browser shows and hides at its edges. */
const BROWSER_BARS = 100;

// As in the page, which then asks for the phone to be turned back.
const ON_ITS_SIDE = '(min-width: 500px) and (max-height: 500px) and (pointer: coarse)';
const isTrue = (query: string) => window.matchMedia(query).matches;

const isOutgrown = () => {
  if (isTrue(ON_ITS_SIDE)) return false;
  const { width, height } = device.window;
  const tolerance = isTrue('(pointer: coarse)') ? BROWSER_BARS : 0;
  return window.innerWidth !== width || Math.abs(window.innerHeight - height) > tolerance;
};

/** Whoever types has a keyboard open, which takes its room from the window. */
const isTyping = () => isKeyboardVisible() || document.activeElement?.tagName === 'IFRAME';

/** Tells when the window stays at another size than the one that the app was laid out for. */
export const onWindowOutgrown = (listener: () => void): Unsubscribe => {
  let timer: ReturnType<typeof setTimeout>;
  const checkSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (isOutgrown() && !isTyping()) listener();
    }, SETTLING_MS);
  };
  window.addEventListener('resize', checkSoon);
  document.addEventListener('focusout', checkSoon);
  return () => {
    clearTimeout(timer);
    window.removeEventListener('resize', checkSoon);
    document.removeEventListener('focusout', checkSoon);
  };
};
