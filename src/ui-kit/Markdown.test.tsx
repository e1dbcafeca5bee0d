/*
 * Draws markdown through the real parser and checks inherited letter styles, list marks and which
 * links open.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { openUrl } from '#/platform/appLifecycle';
import { Markdown } from './Markdown';

// The mock must return a promise, because the link handler calls catch on the result.
jest.mock('#/platform/appLifecycle', () => ({ openUrl: jest.fn(async () => {}) }));

test('a text keeps the letters of all that is around it, and lists their numbers', () => {
  const numbered = '3. first **word**\n4. second\n\n   - inside';
  render(
    <Markdown styles={{ body: { color: 'red', padding: 4 }, strong: { fontSize: 30 } }}>
      {numbered}
    </Markdown>,
  );
  // The colour comes down from body, the size from strong.
  expect(StyleSheet.flatten(screen.getByText('word').props.style)).toMatchObject({
    color: 'red',
    fontSize: 30,
  });
  // The list starts at 3, so its second item gets 3 + 1 = 4; the nested list has bullets.
  for (const mark of ['3.', '4.', '•', 'inside']) expect(screen.getByText(mark)).toBeOnTheScreen();
});

test('only web addresses open, and markup of a page stays text', () => {
  const addresses =
    '[guide](https://a.example/b) [mail](mailto:a@b.example) <b>bold</b> [run](javascript:go)';
  render(<Markdown>{addresses}</Markdown>);
  // A mail address becomes a link, but pressing it opens nothing.
  fireEvent.press(screen.getByText('mail'));
  expect(openUrl).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('guide'));
  expect(openUrl).toHaveBeenCalledWith('https://a.example/b');
  // The javascript address does not even become a link: its brackets stay visible.
  expect(screen.getByText(/<b>bold<\/b> \[run]/)).toBeOnTheScreen();
});
