/*
 * Checks that a `Text` imported before the defaults were set still gets them, and that a text's
 * own `allowFontScaling` wins over them.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setComponentDefaults } from './setComponentDefaults';

it("keeps texts at the app's sizes, also in modules that were loaded before", () => {
  setComponentDefaults();
  render(
    <>
      <Text>fixed</Text>
      <Text allowFontScaling>free</Text>
    </>,
  );
  expect(screen.getByText('fixed').props.allowFontScaling).toBe(false);
  expect(screen.getByText('free').props.allowFontScaling).toBe(true);
});
