/*
 * Checks which input decides a TavrelButton's colours and when it accepts presses. The button is
 * found by its role, so the role must survive changes to the component.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { colorNames } from './colorNames';
import { palette } from './palette';
import { AttentionLevel, Palette, TavrelButton, type TavrelButtonProps } from './TavrelButton';

// Each row adds a stronger input to the one before: palette, then attention level, then disabled.
// The last column is the expected text colour.
test.each<[string, TavrelButtonProps, object, string]>([
  ['palette', { palette: Palette.TERTIARY }, { borderWidth: 2 }, palette.shark],
  [
    'attention before palette',
    { palette: Palette.SECONDARY, attentionLevel: AttentionLevel.ONE },
    { backgroundColor: colorNames.burnt_sienna, borderWidth: 0 },
    palette.black,
  ],
  [
    'disabled before all',
    { palette: Palette.TERTIARY, attentionLevel: AttentionLevel.TWO, disabled: true },
    { backgroundColor: '#00000012', borderWidth: 0 },
    '#00000038',
  ],
])('%s decides the colours', (_, props, container, color) => {
  render(<TavrelButton text="Go" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle(container);
  expect(screen.getByText('Go')).toHaveStyle({ color });
});

// The pattern covers both the text and the prepended icon, as loading has to hide the two
// together.
test('a loading button shows only its spinner and still takes presses', () => {
  const onPress = jest.fn();
  render(<TavrelButton text="Go" loading prepend={() => <Text>icon</Text>} onPress={onPress} />);
  expect(screen.queryByText(/Go|icon/)).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The mock is kept across the rerender, so a count still at 1 proves that the disabled button
  // ignored the second press.
  screen.rerender(<TavrelButton text="Go" disabled onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
