/*
 * Checks the pure functions behind the choice of pictures, with each picture written as one
 * letter, its url.
 */
import {
  addSelectedImages,
  noImages,
  replaceFailedImage,
  startSelection,
  toggleImageSelection,
} from './imageSelection';

const images = (urls: string) => urls.split('').map((url) => ({ url }));
const select = (shown: string, chosen: string, failed = '') => ({
  pickerImages: images(shown),
  selectedPickerImages: images(chosen),
  failedImages: images(failed),
});

// Each letter is one tap in turn. After 'abcd' the choice is full, so 'e' pushes out 'a'.
test('a fifth choice takes the place of the first, and a second tap takes one back', () => {
  const tap = (urls: string) => images(urls).reduce(toggleImageSelection, select('abcdef', ''));
  expect(tap('abcde')).toEqual(select('abcdef', 'bcde'));
  expect(tap('abca')).toEqual(select('abcdef', 'bc'));
});

// In the second row the choice 'abc' and the added 'xy' make five, so 'a' goes; 'd' and 'e' then
// fill the six places.
test.each([
  ['the chosen ones come first', '', 'abc', 'cdefgh', select('abcdef', 'abc')],
  ['what was added while searching stays', 'xy', 'abc', 'defgh', select('bcxyde', 'bcxy')],
  ['a chosen one that was added again is one', 'a', 'a', 'bb', select('ab', 'a')],
])('at the start %s', (_, added, chosenBefore, found, expected) => {
  const waiting = addSelectedImages(noImages, images(added));
  expect(startSelection(waiting, images(found), images(chosenBefore))).toEqual(expected);
});

test('added pictures move to the front, and the last candidates drop out', () => {
  expect(addSelectedImages(select('abcdef', 'c'), images('xc'))).toEqual(select('cxabde', 'cx'));
});

// From 'bxacy' only 'y' is new, as 'b' fails now, 'x' failed before and the others are shown; it
// takes the place of 'b'. 'abx' offers nothing new, so 'b' stays on display but is no longer
// chosen.
test.each([
  ['bxacy', select('aycdef', 'c', 'xb')],
  ['abx', select('abcdef', 'c', 'xb')],
])('a picture that fails is replaced by a new one out of %s', (found, expected) => {
  const before = select('abcdef', 'bc', 'x');
  expect(replaceFailedImage(before, { url: 'b' }, images(found))).toEqual(expected);
});
