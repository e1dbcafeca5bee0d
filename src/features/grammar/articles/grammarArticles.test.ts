/*
 * Checks which grammar articles are offered for a language pair, and when one counts as read. Each
 * test starts a store with a profile for the pair and puts its own text in place of the remote
 * config. Opening links and tracking are mocked, so the read ids in the store are what tells the
 * outcome.
 */
import { openUrl } from '#/platform/appLifecycle';
import { firebaseApp } from '#/services/firebaseApp';
import { addLanguageProfile } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import {
  getGrammarArticlesForCurrentLanguage,
  onGrammarArticleTapped,
  selectIsSomeGrammarArticleUnreadForCurrentLanguage,
} from './grammarArticles';

// Just openUrl is replaced, by one that succeeds at once; a test can make it fail for a single
// call.
jest.mock('#/platform/appLifecycle', () => ({
  ...jest.requireActual('#/platform/appLifecycle'),
  openUrl: jest.fn(async () => {}),
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: () => {} } }));

const PAIR = 'en-US_fr-FR';
const article = (id: string, date = '2024-01-01') => ({
  date,
  id,
  link: `https://articles.test/${id}`,
  subtitle: '',
  title: id,
});
/**
 * A string is passed on as it is, which lets a test supply broken JSON such as "{".
 */
const configure = (value: unknown) =>
  jest
    .spyOn(firebaseApp, 'getRemoteConfigString')
    .mockReturnValue(typeof value === 'string' ? value : JSON.stringify(value));

/**
 * Without a profile there would be no pair code, and the list would be empty whatever the config
 * holds.
 */
const start = () => {
  const { store } = startAppStore();
  store.dispatch(
    addLanguageProfile({ code: PAIR, userLanguage: PAIR, userLevel: 1, userLevelPronunciation: 3 }),
  );
  return store;
};

test.each([
  [
    'in the order of their dates',
    { [PAIR]: [article('b', '2024-02-01'), article('a')] },
    ['a', 'b'],
  ],
  ['whatever else is there', { [PAIR]: [article('a')], 'en-US_xx-XX': null }, ['a']],
  ['none without an entry', {}, []],
  ['none in a broken text', '{', []],
  ['but for the broken ones', { [PAIR]: [null, article('a'), {}], 'en-US_ko-KR': null }, ['a']],
])('articles: %s', (_, value, ids) => {
  // The broken text is reported through console.error, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  start();
  configure(value);
  expect(getGrammarArticlesForCurrentLanguage().map(({ id }) => id)).toEqual(ids);
});

test('an article is read once it was opened, and stays unread when nothing opens it', async () => {
  const store = start();
  configure({ [PAIR]: [article('a'), article('b')] });
  const isSomeUnread = () => selectIsSomeGrammarArticleUnreadForCurrentLanguage(store.getState());
  await onGrammarArticleTapped(article('a'));
  // Fails just the next call, so the first tap on "b" leaves it unread and the later ones succeed.
  jest.mocked(openUrl).mockRejectedValueOnce(new Error('refused'));
  await onGrammarArticleTapped(article('b'));
  expect(isSomeUnread()).toBe(true);
  await onGrammarArticleTapped(article('b'));
  // Tapping a read article again must not add its id a second time.
  await onGrammarArticleTapped(article('b'));
  expect(isSomeUnread()).toBe(false);
  expect(store.getState().preferences.languagePreferences[PAIR]?.readGrammarArticles).toEqual([
    'a',
    'b',
  ]);
});
