/*
 * Runs the logic in a test store with a mocked service and follows one learner from a missing
 * level through a first answer and a switch of language to a server error. The steps build on each
 * other, so their order can't be changed.
 */
import { getLanguageProgress } from '#/services/olderServiceClient';
import { initializeProgress, wordStatusUpdated } from '#/state/languageProgress';
import { getCurrentLanguageProgress } from '#/state/languageProgressSelectors';
import { updateLanguagePreferences, updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { languageProgressLogic } from './languageProgressLogic';

jest.mock('#/services/olderServiceClient');

const german = 'en-US_de-DE';
const italian = 'en-US_it-IT';

test('known words are counted anew whenever they may have changed', async () => {
  const { store } = startAppStore(languageProgressLogic);
  const learn = (currentUserLanguageCode: typeof german | typeof italian) =>
    store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode }));
  const progress = () => getCurrentLanguageProgress(store.getState());
  // Each answer serves a single call, so it must be queued before the dispatch that leads to the
  // request.
  const answer = (counts: unknown) =>
    jest.mocked(getLanguageProgress).mockResolvedValueOnce(counts as never);

  store.dispatch(initializeProgress());
  learn(german);
  store.dispatch(initializeProgress());
  await settle();
  // Without a level there is nothing to ask for.
  expect(getLanguageProgress).not.toHaveBeenCalled();
  expect(progress()).toMatchObject({ isFetching: false, dataFetchError: true });

  const preferences = { userLevel: 2, userLevelPronunciation: 3 };
  store.dispatch(updateLanguagePreferences({ code: german, preferences }));
  answer({ knownWordsCount: 12, knownWordsCountWithPresetLevel: 612 });
  store.dispatch(wordStatusUpdated());
  // Checked before settle(), while the request is still open: the earlier error is already
  // cleared.
  expect(progress()).toMatchObject({ isFetching: true, dataFetchError: false });
  // An answer belongs to the language that was asked about.
  learn(italian);
  await settle();
  // The 12 has arrived by now but was stored under German, so Italian still has 0.
  expect(progress().knownWordsCount).toBe(0);
  learn(german);
  expect(progress()).toEqual({
    knownWordsCount: 12,
    knownWordsCountWithPresetLevel: 612,
    isFetching: false,
    dataFetchError: false,
  });
  expect(getLanguageProgress).toHaveBeenLastCalledWith({
    user_level: 2,
    user_level_pronunciation: 3,
  });

  // The promise resolves, but without a count, which is treated as an error; the old 12 stays.
  answer({ response: 'SERVER_ERROR' });
  store.dispatch(wordStatusUpdated());
  await settle();
  expect(progress()).toMatchObject({ knownWordsCount: 12, dataFetchError: true });
});
