import { device } from '#/platform/device';

// From this level on Android draws apps behind the system's bars, and the window includes them.
const EDGE_TO_EDGE_API_LEVEL = 35;
const USUAL_SYSTEM_BARS_HEIGHT = 86;

const measureHeight = (): number => {
  if (device.platform !== 'android' || device.apiLevel < EDGE_TO_EDGE_API_LEVEL) {
    return Math.round(device.window.height);
  }
  const { top, bottom } = device.initialInsets;
  const systemBars = top && bottom ? top + bottom : USUAL_SYSTEM_BARS_HEIGHT;
  return Math.round(device.screen.height) - systemBars;
};

export const device_width = Math.round(device.window.width);
export const device_height = measureHeight();

/** Designs are drawn 375 points wide. */
export const scaleAmount = device_width / 375;
