/*
 * Drives the slide-up handler with fake timers on a screen 800 high, where the sheet can stand at
 * 20, 500 or, when gone, 810. `startSheet` opens it and waits until it rests; each `drag` then
 * starts, moves, releases and waits again.
 */
import '../../dev/jest/runAnimations';
import { Animated } from 'react-native';
import { slideUpAnimationHandler } from './slideUpAnimationHandler';

const SCREEN = 800;

const startSheet = async () => {
  const closeCallback = jest.fn();
  let offset = 0;
  const translateY = new Animated.Value(0);
  translateY.addListener(({ value }) => {
    offset = value;
  });
  const sheet = slideUpAnimationHandler({
    translateY,
    positions: { top: 20, resting: 500, closed: SCREEN + 10 },
    screenHeight: SCREEN,
    closeCallback,
  });
  // Longer than the 500 ms slide, so the sheet has arrived before anything is checked.
  const settle = () => jest.advanceTimersByTimeAsync(600);
  const drag = async (translation: number, velocity = 0) => {
    sheet.startDrag();
    sheet.drag(translation, velocity);
    sheet.endDrag();
    await settle();
  };
  sheet.open();
  await settle();
  return { sheet, drag, settle, closeCallback, getOffset: () => Math.round(offset) };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Dragging by 60 gives 560, nearest to 500. Dragging by -400 gives 100, nearest to 20, which then
// replaces 500 as the resting place, so 120 returns to 20. The throw projects 520 + 2 × 150 = 820,
// nearest to 810.
it('returns to where it rested, stays at the top once pulled there, and leaves when thrown', async () => {
  const { drag, closeCallback, getOffset } = await startSheet();
  expect(getOffset()).toBe(500);
  await drag(60);
  expect(getOffset()).toBe(500);
  await drag(-400);
  expect(getOffset()).toBe(20);
  await drag(100);
  expect(getOffset()).toBe(20);
  expect(closeCallback).not.toHaveBeenCalled();
  await drag(500, 2);
  expect(closeCallback).toHaveBeenCalledTimes(1);
});

// From 500, a pull of 800 reaches 1300, beyond the screen, so the callback comes during the drag,
// before release.
it('closes at once when pulled below the screen, and no drag stops a requested close', async () => {
  const pulled = await startSheet();
  pulled.sheet.startDrag();
  pulled.sheet.drag(SCREEN, 0);
  expect(pulled.closeCallback).toHaveBeenCalledTimes(1);

  const { sheet, drag, closeCallback } = await startSheet();
  sheet.close();
  await drag(-300);
  expect(closeCallback).toHaveBeenCalledTimes(1);
});
