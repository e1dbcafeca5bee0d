/*
 * Runs the whole store to check how a pair's progress entry begins, changes and starts over,
 * reading the results through the selectors.
 */
import { updateUserLocalPreferences } from './preferences';
import { startAppStore } from './testStore';
import {
  fetchPronunciationFlashcardsProgressError,
  fetchPronunciationFlashcardsProgressSuccess,
  userProgressActions,
} from './userProgress';
import { selectBestMaxStreak, selectUserProgressForCurrentLanguage } from './userProgressSelectors';

jest.mock('#/services/analytics');

test('progress is kept for pairs that have begun, and starts anew when it is initialized', () => {
  const { store } = startAppStore();
  const langPairCode = 'en-US_de-DE';
  const progress = () => selectUserProgressForCurrentLanguage(store.getState());
  // The selector finds its entry by the pair in the preferences, so that has to be set first.
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: langPairCode }));
  store.dispatch(userProgressActions.newMaxStreak({ langPairCode }));
  // The streak action came before the pair had an entry, so it was dropped instead of creating
  // one.
  expect(progress()).toBeUndefined();

  store.dispatch(userProgressActions.initialize({ langPairCode }));
  store.dispatch(userProgressActions.newMaxStreak({ langPairCode }));
  expect(selectBestMaxStreak(store.getState())).toBe(1);
  const pronunciationFlashcards = {
    addedBasicsOfSpellingFlashcards: 1,
    addedEarTrainingFlashcards: 2,
    totalBasicsOfSpellingFlashcards: 3,
    totalEarTrainingFlashcards: 4,
  };
  store.dispatch(
    fetchPronunciationFlashcardsProgressSuccess({ langPairCode, pronunciationFlashcards }),
  );
  store.dispatch(fetchPronunciationFlashcardsProgressError({ langPairCode }));
  // The error replaces the whole object, so the four counts stored just before are gone too.
  expect(progress()!.pronunciationFlashcards).toEqual({ error: true, loading: false });

  store.dispatch(userProgressActions.initialize({ langPairCode }));
  // Initializing again overwrites the entry, which takes the streak from 1 back to 0.
  expect(progress()!.maxStreak).toBe(0);
});
