/*
 * Follows four errands through a change of language and a reset, asking all of them again after
 * each step.
 */
import { resetApp } from './commonActions';
import { beginErrand } from './errand';
import { updateUserLanguage } from './preferences';
import { startAppStore } from './testStore';

test('an errand is wanted until its learner, its language or its turn has gone', () => {
  const { store } = startAppStore();
  store.dispatch(updateUserLanguage('en-US_de-DE'));
  const ofLearner = beginErrand();
  const ofPair = beginErrand({ ofPair: true });
  // Both share a name, so beginning the second makes the first unwanted at once. Neither asks for
  // `ofPair`, so the second outlives the change of language.
  const first = beginErrand({ newestOf: 'search' });
  const second = beginErrand({ newestOf: 'search' });
  const wanted = () => [ofLearner, ofPair, first, second].map((isWanted) => isWanted());
  expect(wanted()).toEqual([true, true, false, true]);

  store.dispatch(updateUserLanguage('en-US_fr-FR'));
  expect(wanted()).toEqual([true, false, false, true]);

  store.dispatch(resetApp());
  expect(wanted()).toEqual([false, false, false, false]);
});
