import { device } from '#/platform/device';

// The screen that the designs are drawn on, held upright.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;

const shortSide = Math.min(device.window.width, device.window.height);
const longSide = Math.max(device.window.width, device.window.height);

export const scale = (size: number): number => (shortSide / DESIGN_WIDTH) * size;

export const verticalScale = (size: number): number => (longSide / DESIGN_HEIGHT) * size;

export const moderateScale = (size: number, factor = 0.4): number =>
  size + (scale(size) - size) * factor;

export const moderateVerticalScale = (size: number, factor = 0.4): number =>
  size + (verticalScale(size) - size) * factor;

export const MVS = moderateVerticalScale;
