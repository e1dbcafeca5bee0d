/*
 * Checks which props a test id becomes on each platform, and how composite ids are joined.
 */
import { concatTestIds, configureTestIds, testIdProps } from '@tavrel/ui-kit/src/testIds';

test.each([
  [true, 'ios', 'ReviewButton', { accessible: false, testID: 'ReviewButton' }],
  [true, 'android', 'ReviewButton', { accessible: false, accessibilityLabel: 'ReviewButton' }],
  [true, 'web', 'ReviewButton', {}],
  [true, 'ios', '', {}],
  [false, 'ios', 'ReviewButton', {}],
])('development %s on %s: "%s" gives %j', (isDevMode, platform, testId, props) => {
  // The settings are shared module state, so each case must set them before it asks for props.
  configureTestIds({ isDevMode, platform });
  expect(testIdProps(testId)).toEqual(props);
});

test('composite ids leave empty parts out', () => {
  expect(concatTestIds([undefined, 'a', '', null, 'b'])).toBe('a.b');
});
