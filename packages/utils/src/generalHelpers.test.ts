/*
 * Exercises the small general helpers at their edges: empty and broken input, rounding, order,
 * time zones and Japanese readings. Several tests replace global state such as Luxon's default
 * zone, crypto or Math.random, and put it back at their end so that the tests after them don't run
 * on it.
 */
import {
  compareStringsCaseInsensitive,
  createControllablePromise,
  createGUIDv4,
  GemUtils,
  getErrorMessage,
  getRandomItemFromArray,
  getSetDifference,
  getSetIntersection,
  getSetsContainCommonEntry,
  getSetUnion,
  isGUIDv4,
  isoDateStringToDbDate,
  normalizedString,
  removeNulls,
  resolveAfterTimeout,
  safeJsonParse,
  TQ,
  type UserSelectedFullImage,
  userSelectedFullImageToImage,
} from '@tavrel/utils';
import { Settings } from 'luxon';

// Nothing of nothing counts as 100 instead of dividing by zero, and 1 of 8, which is 12.5, rounds
// up to 13. In the row where both numbers are wrong, the complaint is about n.
test.each([
  [0, 0, 100],
  [1, 8, 13],
  [2, 3, 67],
  [-1, 2.5, "'n' must be a non-negative integer"],
  [1, 2.5, "'total' must be a non-negative integer"],
  [4, 3, "'n' can't be greater than 'total'"],
])('%d of %d is %s', (n, total, expected) => {
  // A text in the third column is the message of an expected error, a number the expected result.
  if (typeof expected === 'string') {
    expect(() => TQ.calculatePercentage(n, total)).toThrow(expected);
  } else {
    expect(TQ.calculatePercentage(n, total)).toBe(expected);
  }
});

test('removeNulls drops nulls at any depth and keeps absent values', () => {
  const value = { a: null, b: [1, null, { c: null, d: 2 }], e: 'x', f: undefined };
  // toStrictEqual is needed for f: toEqual treats a key that holds undefined like a missing one.
  expect(removeNulls(value)).toStrictEqual({ b: [1, { d: 2 }], e: 'x', f: undefined });
  expect(removeNulls(null)).toBeUndefined();
});

test('a date is that of the device', () => {
  // A fixed zone makes the result independent of the machine that runs the test.
  Settings.defaultZone = 'UTC+2';
  try {
    // 23:30 UTC is already 01:30 of the next day at UTC+2. A date without a time is read as local
    // midnight and so keeps its day.
    expect(isoDateStringToDbDate('2024-01-05T23:30:00Z')).toBe('2024-01-06');
    expect(isoDateStringToDbDate('2024-01-05')).toBe('2024-01-05');
    expect(() => isoDateStringToDbDate('tomorrow')).toThrow('Invalid datetime');
  } finally {
    Settings.defaultZone = 'system';
  }
});

test('a deleted picture of the learner gives way to the not-available one', () => {
  const image = { source: 'camera', thumbnailUrl: 'small', url: 'large' } as const;
  const userImage = { height: 1, id: 'i', image, userId: 'u', width: 2, xOffset: 3, yOffset: 4 };
  // Starts from a complete picture, so that a case names only the fields in which it differs.
  const convert = (changed: Partial<UserSelectedFullImage>) =>
    userSelectedFullImageToImage({
      notAvailableImageUrl: 'gone',
      userImage: { ...userImage, ...changed },
    });
  expect(convert({})).toEqual({
    height: 1,
    id: 'i',
    private: true,
    thumbnailUrl: 'small',
    url: 'large',
    width: 2,
    x_offset: 3,
    y_offset: 4,
  });
  expect(convert({ image: { ...image, deleted_at: '2024-01-05' }, userId: '' })).toMatchObject({
    private: false,
    thumbnailUrl: undefined,
    url: 'gone',
  });
});

test('sets keep the order of first insertion', () => {
  // The numbers are out of order on purpose: a helper that sorted them would give 1, 2, 3 for the
  // union instead of 2, 1, 3.
  const a = new Set([2, 1]);
  const b = new Set([3, 2]);
  expect([...getSetUnion(a, b)]).toEqual([2, 1, 3]);
  expect([...getSetIntersection(a, b)]).toEqual([2]);
  expect([...getSetDifference(a, b)]).toEqual([1]);
  expect(getSetsContainCommonEntry(a, new Set())).toBe(false);
});

test('texts compare by the rules of their language', () => {
  expect(compareStringsCaseInsensitive('de-DE', 'Äpfel', 'äpfel')).toBe(0);
  expect(compareStringsCaseInsensitive('de-DE', 'Apfel', 'Birne')).toBeLessThan(0);
  // The input is an e followed by a combining accent, two code points that have to become one
  // character.
  expect(normalizedString('e\u0301')).toBe('é');
  // A broken text gives undefined and a valid "null" gives null, so the two can be told apart.
  expect([safeJsonParse('{'), safeJsonParse('null')]).toEqual([undefined, null]);
});

test('new ids are version 4 GUIDs, with and without a source of random numbers', () => {
  const uuid = /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/;
  const { crypto } = globalThis;
  // The second round runs without crypto and so forces createGUIDv4 onto Math.random.
  for (const source of [crypto, undefined]) {
    // The property stays configurable so that the next round and the final restore can define it
    // again.
    Object.defineProperty(globalThis, 'crypto', { configurable: true, value: source });
    const ids = Array.from({ length: 100 }, createGUIDv4);
    expect(ids.every((id) => uuid.test(id) && isGUIDv4(id))).toBe(true);
    expect(new Set(ids).size).toBe(100);
  }
  Object.defineProperty(globalThis, 'crypto', { configurable: true, value: crypto });
  // The third group starts with 1 where a version 4 id must have a 4.
  expect(isGUIDv4('123e4567-e89b-12d3-a456-426614174000')).toBe(false);
});

test('promises settle once, and never during the call', async () => {
  const { promise, reject, resolve } = createControllablePromise<number>();
  resolve(1);
  // The promise is settled by now, so this rejection has no effect and the await below gets 1.
  reject(new Error('too late'));
  expect(await promise).toBe(1);
  let isDone = false;
  const later = resolveAfterTimeout('x').then(() => {
    isDone = true;
  });
  // Lets the waiting microtasks run. Had the promise been resolved during the call, its callback
  // would have run by now and isDone would be true.
  await Promise.resolve();
  expect(isDone).toBe(false);
  await later;
  expect(isDone).toBe(true);
});

test('a random entry is one of the list, none of an empty one', () => {
  // With two entries, 0.999 * 2 is 1.998 and rounds down to index 1, the last one.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.999);
  expect(getRandomItemFromArray(['a', 'b'])).toBe('b');
  expect(getRandomItemFromArray([])).toBeUndefined();
  random.mockRestore();
});

test('an error text never holds what a request carried', () => {
  // The payload holds an email address, which must not turn up in the text, while endpoint and
  // status may.
  const failure = { endpoint: '/v1/interview_email', payload: { email: 'a@b.c' }, status: 500 };
  expect(getErrorMessage(failure)).toBe('Request to /v1/interview_email failed (500)');
  expect(getErrorMessage(new Error('broken'))).toBe('broken');
  // Object.create(null) has no toString, so a plain String() call on it would throw. Any text will
  // do here as long as it isn't empty.
  for (const odd of [undefined, null, '', Object.create(null), Symbol('s')]) {
    expect(getErrorMessage(odd)).toEqual(expect.stringMatching(/./));
  }
});

// Kana that script and reading share at the start or end are split off and get no reading, as in
// お茶, while kana between kanji stay inside, as in 食べ物. Katakana match hiragana in the reading, and
// a long vowel mark matches the vowel written out, as in コーヒー豆.
test.each([
  ['漢字[かんじ]', '漢字(かんじ)'],
  ['食べ物[たべもの]', '食べ物(たべもの)'],
  ['食べる[たべる]', '食(た) べる'],
  ['お茶[おちゃ]', 'お 茶(ちゃ)'],
  ['私[わたし]は犬[いぬ]が 好[す]きです。', '私(わたし) は 犬(いぬ) が 好(す) きです。'],
  ['私[わたし]は 母[はは]です', '私(わたし) は 母(はは) です'],
  ['ひらがな', 'ひらがな'],
  ['サッカー選手[さっかーせんしゅ]', 'サッカー 選手(せんしゅ)'],
  ['コーヒー豆[こおひいまめ]', 'コーヒー 豆(まめ)'],
  ['消しゴム[けしごむ]', '消(け) しゴム'],
])('%s reads %s', (reading, expected) => {
  // The parts are joined with spaces so that the expected text also shows where one ends and the
  // next begins.
  const parts = GemUtils.gemToParts(reading);
  expect(
    parts.map(({ text, furigana }) => (furigana ? `${text}(${furigana})` : text)).join(' '),
  ).toBe(expected);
});

test('an unreadable reading fails', () => {
  expect(() => GemUtils.gemToParts('漢字[かんじ')).toThrow();
});
