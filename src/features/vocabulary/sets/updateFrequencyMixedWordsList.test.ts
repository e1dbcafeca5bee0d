/*
 * Takes the word `a` out of different mixes and compares the ids that are left in the store. Each
 * row gives the mix before, the service's answer and the mix expected afterwards; the answer
 * matters only when `a` was the last word.
 */
import { updateFrequencyMixedWords } from '#/state/learn';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { updateFrequencyMixedWordsList } from './updateFrequencyMixedWordsList';

const mockWordList = jest.fn();
jest.mock('#/services/olderServiceClient', () => ({
  getWordsListSet: (payload: object) => mockWordList(payload),
}));
const toWord = (id: string) => ({ id, known_txt: id, learn_txt: id });

test.each([
  ['leaves the others', ['a', 'b'], undefined, ['b']],
  ['is the last and makes room for a new mix', ['a'], [toWord('new')], ['new']],
  [
    'is the last, and nothing new comes: the next visit asks again',
    ['a'],
    { status: false },
    undefined,
  ],
  ['belonged to a mix that has gone', undefined, [toWord('new')], undefined],
])('a word %s', async (_case, ids, answer, expected) => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  // Without ids the mix is set to undefined, and the new words on offer must then not be taken up.
  store.dispatch(updateFrequencyMixedWords(ids?.map(toWord)));
  mockWordList.mockResolvedValue(answer);
  await updateFrequencyMixedWordsList({ id: 'a' });
  expect(store.getState().learn.frequencyMixedWords?.map(({ id }) => id)).toEqual(expected);
});
