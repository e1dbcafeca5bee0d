/*
 * Pins down the rounding and limits of the two colour helpers.
 */
import { colorUtils } from './colorUtils';
import { getColorWithAlpha } from './getColorWithAlpha';

// 0.07 * 255 is 17.85, rounded to 18, hex 12. Alphas above 1 and NaN end up opaque.
test.each([
  [0.07, '#00000012'],
  [0.22, '#00000038'],
  [0, '#00000000'],
  [1, '#000000ff'],
  [50, '#000000ff'],
  [Number.NaN, '#000000ff'],
])('black at alpha %d is %s', (alpha, color) => {
  expect(getColorWithAlpha('#000000', alpha).toLowerCase()).toBe(color);
});

// A named colour is not hex and comes back as it was.
test.each([
  ['#F16D55', 1, '#f16d55'],
  ['F16D55', 0, '#949494'],
  ['red', 0.5, 'red'],
])('%s at saturation %d is %s', (color, amount, result) => {
  expect(colorUtils.saturateColor(color, amount)).toBe(result);
});
