import { config } from '#/ui-kit/config';
import { responsiveValue } from '#/ui-kit/responsive';

/** The tools that float over a card are pills of one size. */
export const CARD_TOOL_WIDTH = Math.min(
  responsiveValue({ all: 270, smallPhone: 260 }),
  0.85 * config.device_width,
);
export const CARD_TOOL_HEIGHT = responsiveValue({ all: 44, smallPhone: 40 });
