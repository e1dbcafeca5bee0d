import { readTable } from '../learning/readTable';
import { Pictures } from './pictures';

const pictures = new Pictures();
const pictureOf = new Map(readTable('words.tsv').map(({ id, picture }) => [id, picture]));

test('every word of the course has a picture that can be drawn, and none has that of another', () => {
  const words = readTable('sets.tsv').flatMap((set) => set.words!.split(' '));
  expect(words.filter((word) => !pictures.draw(`${pictureOf.get(word)}.0`))).toEqual([]);
  const names = words.map((word) => pictureOf.get(word));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test.each([
  ['sing', 'microphone', 't-shirt'],
  ['new', 'running-shoe', 'new-moon'],
  ['small', 'mouse', 'small-airplane'],
  ['write', 'spiral-notepad', 'nail-polish'],
  ['father', 'man', 'santa-claus'],
  ['hospital', 'syringe', 'brick'],
])(
  'the pictures for "%s" begin with its own and show "%s", but no "%s"',
  (word, fitting, strange) => {
    const firstId = `${pictureOf.get(word)}.3`;
    const found = pictures.search(word, { firstId }).map(({ id }) => id);
    expect(found[0]).toBe(firstId);
    const names = found.map((id) => id.split('.')[0]);
    expect(names).toContain(fitting);
    expect(names).not.toContain(strange);
  },
);
