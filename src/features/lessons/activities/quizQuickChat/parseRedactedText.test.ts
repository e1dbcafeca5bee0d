/*
 * Covers padded options, two stars, a second blank that stays as text, a missing star and empty
 * braces.
 */
import { parseRedactedText } from './parseRedactedText';

test.each([
  ['Me {{ a | *b }} x', 'b', ['a', 'b'], 'Me BLANK_PLACEHOLDER x'],
  ['{{*a|*b}} {{c|*d}}', 'a', ['a', 'b'], 'BLANK_PLACEHOLDER {{c|*d}}'],
  ['{{a|b}}', '', ['a', 'b'], 'BLANK_PLACEHOLDER'],
  ['{{}} $& none', '', [], '{{}} $& none'],
])('%s', (text, correctOption, options, textWithBlank) => {
  expect(parseRedactedText(text)).toEqual({ correctOption, options, textWithBlank });
});
