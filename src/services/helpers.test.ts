/*
 * Pins the edges of the text helpers and of the random pick with a few inputs each.
 */
import { fullTrim, getRandomElement, isUUID, validateEmail } from './helpers';

test('fullTrim shortens only the first run of blanks', () => {
  expect(fullTrim('  a   b   c  ')).toBe('a b   c');
});

// The first row passes in capitals. Each of the others changes one digit: version 0, version 6 and
// variant c lie outside the 1-5 and 89ab that the pattern takes.
test.each([
  ['0F8FAD5B-D9CB-469F-A165-70867728950E', true],
  ['0f8fad5b-d9cb-069f-a165-70867728950e', false],
  ['0f8fad5b-d9cb-669f-a165-70867728950e', false],
  ['0f8fad5b-d9cb-469f-c165-70867728950e', false],
])('isUUID %s: %s', (text, expected) => {
  expect(isUUID(text)).toBe(expected);
});

test.each([
  ['Ana.Maria@mail.example.org', true],
  ['"two words"@example.org', true],
  ['ana@[127.0.0.1]', true],
  ['ana..maria@example.org', false],
  ['ana@example', false],
  ['ana @example.org', false],
])('validateEmail %s: %s', (text, expected) => {
  expect(validateEmail(text)).toBe(expected);
});

test('an empty list has no random element', () => {
  expect(getRandomElement([])).toBeUndefined();
});
