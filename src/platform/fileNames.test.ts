/*
 * Checks that a name from outside loses its folders, and becomes "file" when only dots or nothing
 * remain.
 */
import { fileNameOnly } from './fileNames';

test.each([
  ['photo.jpg', 'photo.jpg'],
  ['../../secure/token', 'token'],
  ['C:\\pictures\\cat.png', 'cat.png'],
  ['..', 'file'],
  ['folder/', 'file'],
  ['.\0.', 'file'],
])('%j from outside becomes %j', (name, expected) => {
  expect(fileNameOnly(name)).toBe(expected);
});
