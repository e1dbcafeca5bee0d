/*
 * Checks that readWrittenOut gives a reader the text in words, yet returns pieces in the original
 * spelling. The reader here is a stub that marks each phrase it is asked to say.
 */
import { joinSaid } from './saidPieces';
import { readWrittenOut } from './writeOut';

/** Reads "Uhr 30" as one phrase, as the tables may have it, and any other word by itself. */
const read = (words: string) =>
  (words.match(/Uhr 30|\p{L}+|\d+|./gu) ?? []).map((text) => ({ text, said: `<${text}>` }));

// In the first row, "17", the space and "Uhr 30" come back as one piece, since nothing inside
// "17:30 Uhr" matches them singly.
test.each([
  ['Um 17:30 Uhr.', '<Um>< ><17>< ><Uhr 30><.>', ['Um', ' ', '17:30 Uhr', '.']],
  ['zwei Hunde ❤️', '<zwei>< ><Hunde>< >', ['zwei', ' ', 'Hunde', ' ❤️']],
  [
    'im 0. Stock, 2 Mini',
    '<im>< ><nullten>< ><Stock><,>< ><2>< ><Mini>',
    ['im', ' ', '0.', ' ', 'Stock', ',', ' ', '2', ' ', 'Mini'],
  ],
  ['dich <3 sehr', '<dich>< >< >< ><sehr>', ['dich', ' ', '<3', ' ', 'sehr']],
  ['👍🏽 ja', '< ><ja>', ['👍🏽 ', 'ja']],
])('of "%s" is said "%s", in pieces of what was written', async (text, said, texts) => {
  const pieces = await readWrittenOut('de-DE', text, read);
  expect(joinSaid(pieces)).toBe(said);
  expect(pieces.map((piece) => piece.text)).toEqual(texts);
});
