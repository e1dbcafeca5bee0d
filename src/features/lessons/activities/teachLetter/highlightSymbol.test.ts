/*
 * Checks that matching ignores case, regex characters count literally, and an empty symbol leaves
 * the word whole.
 */
import { highlightSymbol } from './highlightSymbol';

test.each([
  ['Ana', 'a', ['', 'A', 'n', 'a', '']],
  ['perro', 'RR', ['pe', 'rr', 'o']],
  ['¿qué?', '?', ['¿qué', '?', '']],
  ['a-b.c', '-', ['a', '-', 'b.c']],
  ['casa', '', ['casa']],
])('%s with %s', (word, symbol, pieces) => {
  expect(highlightSymbol(word, symbol)).toEqual(pieces);
});
