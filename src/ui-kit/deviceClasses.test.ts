/*
 * Checks the sizes and device classes that the kit works out while its modules load. Those values
 * are fixed at import, so the cases go through loadOn, which swaps the device and requires the
 * modules afresh; one test can then compare several phones.
 */
import type { TextStyle } from 'react-native';
import type { Device } from '#/platform/device';

type Phone = Omit<Partial<Device>, 'initialInsets'> & { insets?: [top: number, bottom: number] };

/** The kit as it loads on the given phone. */
const loadOn = (width: number, height: number, { insets = [0, 0], ...device }: Phone = {}) => {
  // Without the reset, require would return modules already computed for the previous phone.
  // Unlike jest.mock, doMock is not hoisted, so its factory can use the arguments.
  jest.resetModules();
  jest.doMock('#/platform/device', () => ({
    device: {
      platform: 'ios',
      apiLevel: 0,
      appVersion: '5.2.1',
      buildNumber: '1234',
      window: { width, height },
      screen: { width, height },
      initialInsets: { top: insets[0], bottom: insets[1], left: 0, right: 0 },
      ...device,
    },
  }));
  return {
    ...(require('./config') as typeof import('./config')),
    ...(require('./responsive') as typeof import('./responsive')),
    ...(require('./scaling') as typeof import('./scaling')),
  };
};

afterAll(() => jest.dontMock('#/platform/device'));

test('design sizes grow with the width of the screen', () => {
  expect(loadOn(375, 812).config).toMatchObject({
    font_size_14: 14,
    app_full_version: '5.2.1.1234',
  });
  const { config, scaleAmount, scale, verticalScale, moderateScale, MVS } = loadOn(414, 896);
  expect(scaleAmount).toBeCloseTo(1.104);
  expect(config.font_size_14).toBeCloseTo(15.456);
  expect(MVS(10, 0)).toBe(10);
  expect(MVS(10, 1)).toBeCloseTo(verticalScale(10));
  expect(moderateScale(10, 0.5)).toBeCloseTo((10 + scale(10)) / 2);
  // On this short window verticalScale(47) does not exceed 47, so the minimum in config decides.
  expect(loadOn(320, 480).config.tabbar_height).toBe(47);
});

// The rows sit on both sides of the limits: 599 wide is a phone and 600 a tablet, while a phone
// 699 high is small and one of 700 is not.
test.each([
  ['phone', 599, 700, { isPhone: true, isSmallPhone: false, isTablet: false, isDesktop: false }],
  ['small one', 599, 699, { isPhone: true, isSmallPhone: true, isTablet: false, isDesktop: false }],
  ['tablet', 600, 650, { isPhone: false, isSmallPhone: false, isTablet: true, isDesktop: false }],
  ['desktop', 640, 360, { isPhone: false, isSmallPhone: false, isTablet: false, isDesktop: true }],
])('a %s is told by its window', (_, width, height, queries) => {
  expect(loadOn(width, height).deviceQueries).toEqual(queries);
});

// 360 * 17 / 9 is exactly 680 and the comparison is strict, so 680 is not yet tall.
test('a screen is tall only above 17 to 9', () => {
  expect(loadOn(360, 680).config.is_device_tall).toBe(false);
  expect(loadOn(360, 681).config.is_device_tall).toBe(true);
});

// Level 34 keeps the full height; at 35 both insets come off, 2400 - 24 - 48 = 2328. A top inset
// of 0 still costs 38 points: 2400 - 48 - 38 = 2314.
test.each<[number, [number, number], number]>([
  [34, [24, 48], 2400],
  [35, [24, 48], 2328],
  [35, [0, 48], 2314],
])('Android %i with insets %j leaves the app %i points of height', (apiLevel, insets, height) => {
  const { config } = loadOn(1080, 2400, { platform: 'android', apiLevel, insets });
  expect(config.device_height).toBe(height);
});

test('the most special style or value for the device wins', () => {
  const styles = {
    all: { fontSize: 24, color: 'red' },
    phone: [{ fontSize: 23 }, { margin: 1 }],
    smallPhone: { fontSize: 22 },
  };
  const small = loadOn(320, 568);
  expect(small.createResponsiveStylesheet<TextStyle>(styles)).toEqual({
    fontSize: 22,
    color: 'red',
    margin: 1,
  });
  // A null given for the most special class is an answer and must not fall through to the 9 for
  // phones.
  expect(small.responsiveValue<number | null>({ all: 8, phone: 9, smallPhone: null })).toBeNull();

  const tablet = loadOn(800, 1200);
  expect(tablet.createResponsiveStylesheet<TextStyle>(styles)).toEqual({
    fontSize: 24,
    color: 'red',
  });
  expect(tablet.responsiveValue({ all: 8, phone: 0 })).toBe(8);
});
