import { device } from '#/platform/device';

// Between the phones that the designs began on and today's taller ones, so that texts sized by height
// stay readable on the first and don't overflow on the others.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 740;

const shortSide = Math.min(device.window.width, device.window.height);
const longSide = Math.max(device.window.width, device.window.height);

export const scale = (size: number): number => (shortSide / DESIGN_WIDTH) * size;

export const verticalScale = (size: number): number => (longSide / DESIGN_HEIGHT) * size;

export const moderateScale = (size: number, factor = 0.4): number =>
  size + (scale(size) - size) * factor;

export const moderateVerticalScale = (size: number, factor = 0.4): number =>
  size + (verticalScale(size) - size) * factor;

export const MVS = moderateVerticalScale;

const SMALLEST_TEXT = 12;

/** A scaled text size that stays readable on the smallest phones. */
export const legible = (size: number): number => Math.max(size, SMALLEST_TEXT);
