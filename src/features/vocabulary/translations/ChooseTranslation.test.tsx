/*
 * Checks the list of translations together with its real items and their picture handling; only
 * the image search and the picture component are replaced. The fake search records each request
 * and answers with whatever mockFound holds at that moment, so a test can change the results
 * between two searches.
 */
import type { Image, LookupWordEntry } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { ChooseTranslation } from './ChooseTranslation';

/**
 * Jest moves mock factories above the imports and lets them use outer variables only if the names
 * begin with "mock".
 */
const mockSearches: { languageCode: string; textToSearch: string }[] = [];
let mockFound: Image[];

jest.mock('#/features/card-making/imageSearch/imageSearchService', () => ({
  runImageSearch: async (search: never) => {
    mockSearches.push(search);
    return mockFound;
  },
}));
// A plain string makes a host element with no behaviour, so tests can read its uri and call its
// onError by hand.
jest.mock('#/features/flashcards/images/PublicImage', () => ({ PublicImage: 'PublicImage' }));

const picture = (url: string): Image => ({ url });
const entry = (id: number, hasFlashcard = false): LookupWordEntry => ({
  id: `${id}`,
  text: `learn ${id}`,
  knownText: `known ${id}`,
  hasFlashcard,
  isExtendedWordEntry: false,
});
const onWordEntrySelected = jest.fn();

/**
 * The language pair must be in the store before rendering, as the component shows nothing without
 * one.
 */
const show = async (wordEntries: LookupWordEntry[], sourceLanguageCode: 'en-US' | 'es-MX') => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  render(
    <Provider store={store as never}>
      <ChooseTranslation {...{ onWordEntrySelected, sourceLanguageCode, wordEntries }} />
    </Provider>,
  );
  // Lets the searches that began on mount finish, so the tests start with the pictures in place.
  await act(async () => {});
};
// biome-ignore lint/suspicious/noExplicitAny: a stand-in has no type of its own
const getPictures = () => screen.UNSAFE_queryAllByType('PublicImage' as any);
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

// The recorded searches are emptied in place because the mock keeps pushing to this same array.
beforeEach(() => {
  mockSearches.length = 0;
  mockFound = ['a', 'b', 'c', 'd', 'e'].map(picture);
  onWordEntrySelected.mockClear();
});

test('entries come a few at a time, those with flashcards last and out of reach', async () => {
  await show(
    [1, 2, 3, 4, 5, 6, 7].map((id) => entry(id, id === 1 || id === 3)),
    'es-MX',
  );
  // Matches entry titles and the heading together, in screen order, so one comparison covers both
  // sequence and grouping.
  const getTitles = () =>
    screen.getAllByText(/^learn \d|already/).map(({ props }) => props.children);
  const heading = 'Flashcards already created for:';
  // The first page holds entries 1 to 5. Of these, 1 and 3 have flashcards and move below the
  // heading, while 6 and 7 wait for the next page.
  expect(getTitles()).toEqual(['learn 2', 'learn 4', 'learn 5', heading, 'learn 1', 'learn 3']);
  // The translation is what the pictures show.
  expect(mockSearches).toHaveLength(5);
  expect(mockSearches[0]).toMatchObject({ languageCode: 'en-US', textToSearch: 'known 2' });
  await press('learn 1');
  expect(onWordEntrySelected).not.toHaveBeenCalled();
  await press('LOAD MORE');
  // Seven entries and the heading; with nothing left to load, the button goes.
  expect(getTitles()).toHaveLength(8);
  expect(screen.queryByText('LOAD MORE')).toBeNull();
});

// Five pictures are found and four shown. When a and c break, a new search offers f and g, which
// the first two do not yet include.
test('broken pictures give way to others, which go along with the chosen entry', async () => {
  await show([entry(1)], 'en-US');
  expect(getPictures().map(({ props }) => props.uri)).toEqual(['a', 'b', 'c', 'd']);
  mockFound = ['a', 'b', 'f', 'c', 'g'].map(picture);
  const [a, , c] = getPictures();
  await act(async () => {
    a!.props.onError();
    c!.props.onError();
  });
  await press('known 1');
  // Each replacement takes the place of the broken picture: f for a, g for c. The fifth, e, was
  // never on show but still goes along with the entry.
  const urls = ['f', 'b', 'g', 'd', 'e'];
  expect(onWordEntrySelected.mock.lastCall[0].preloadedImages).toEqual(urls.map(picture));

  // If a picture breaks and the search has nothing to offer, the whole row of pictures disappears.
  mockFound = [];
  await act(async () => getPictures()[0]!.props.onError());
  expect(getPictures()).toEqual([]);
});
