/*
 * Checks the picture search against the real word tables, so a change to either can fail here. One
 * `Pictures` serves all tests and keeps the keywords it has loaded. The tests first make sure that
 * each course word's picture can be drawn, then search as a learner would, with and without a
 * known first picture, and look at the names in the ids.
 */
import { languagePairCodes } from '@tavrel/models';
import { loadWords } from '../learning/loadWords';
import { readTable } from '../learning/readTable';
import { Pictures } from './pictures';

const pictures = new Pictures();
const words = new Map(readTable('words.tsv').map((word) => [word.id, word]));
const inCourse = new Set(readTable('sets.tsv').flatMap((set) => set.words!.split(' ')));

test.each(languagePairCodes)(
  'in %s every word of the course has a picture that can be drawn, and none has that of another',
  (pair) => {
    const names = loadWords(pair, inCourse).flatMap((word) =>
      word.isInCourse ? word.picture : [],
    );
    expect(names.filter((name) => !pictures.draw(`${name}.0`))).toEqual([]);
    // Keeps second and later uses of a name, so a failure lists the pictures that words share.
    expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
  },
);

test.each([
  ['sing', 'microphone', 't-shirt'],
  ['new', 'running-shoe', 'new-moon'],
  ['small', 'mouse', 'small-airplane'],
  ['write', 'spiral-notepad', 'nail-polish'],
  ['father', 'man', 'santa-claus'],
  ['hospital', 'syringe', 'brick'],
  ['light-not-heavy', 'feather', 'vertical-traffic-light'],
  ['death', 'headstone', 'moai'],
  ['bread', 'croissant', 'spaghetti'],
])(
  'the pictures for "%s" begin with its own and show "%s", but no "%s"',
  (id, fitting, strange) => {
    const { known = '', picture } = words.get(id)!;
    // Variant 3 is the first composition on the fourth ground; the search must return this very id
    // first.
    const firstId = `${picture}.3`;
    const found = pictures.search(known, { firstId }).map((each) => each.id);
    expect(found[0]).toBe(firstId);
    const names = found.map((each) => each.split('.')[0]);
    expect(names).toContain(fitting);
    expect(names).not.toContain(strange);
  },
);

test.each([
  ['good', 'thumbs-down'],
  ['bad', 'thumbs-up'],
  ['cold', 'hot-face'],
  ['wrong', 'check-mark-button'],
  ['light-not-heavy', 'scene-heavy'],
  ['water', 'non-potable-water'],
  ['red', 'blue-circle'],
  ['five', 'keycap-6'],
  ['dog', 'cat'],
  ['coffee', 'scene-without'],
])('whoever learns "%s" is not offered "%s"', (id, opposite) => {
  const { known = '', picture } = words.get(id)!;
  const found = pictures.search(known, { firstId: `${picture}.3` }).map((each) => each.id);
  expect(found).toHaveLength(18);
  // The dot ends the name: "cat." finds "cat.5" but not "cat-face.5".
  expect(found.filter((each) => each.startsWith(`${opposite}.`))).toEqual([]);
  // Guards the check above: a misspelt name would never be found, and so would pass unnoticed.
  expect(pictures.draw(`${opposite}.0`)).toBeDefined();
});

// No `firstId` here, so the text alone decides. "Can’t" loses its "n’t", or a lone "t" would match
// T-Rex; "like this, this way" has common words only and falls back to the memory hooks, led by
// the light bulb.
test.each([
  ['to stand up', 'person-standing', 'up-arrow'],
  ['can’t see', 'see-no-evil-monkey', 't-rex'],
  ['like this, this way', 'light-bulb', 'milky-way'],
])('"%s" is shown by %s, not by one of its small words', (text, fitting, strange) => {
  const names = pictures.search(text).map(({ id }) => id.split('.')[0]);
  expect(names[0]).toBe(fitting);
  expect(names).not.toContain(strange);
});
