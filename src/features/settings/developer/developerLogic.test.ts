/*
 * Runs the developer logics in a test store and checks what they dispatch and what ends up in the
 * state. The start helper sets the language to German, files a list of open goals dated 30 March
 * 2024 and hands back the store with the actions it has seen. Each test then dispatches a
 * developer action, and waits with settle where the answer comes from the mocked client.
 */
import { DailyGoalType } from '@tavrel/models';
import { fetchDailyGoals } from '#/services/olderServiceClient';
import { fetchDailyGoalsSucceeded } from '#/state/dailyGoals';
import { toDailyGoalsTasks } from '#/state/dailyGoalsTasks';
import { updateLanguagePreferences, updateUserLanguage } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import {
  fetchPronunciationFlashcardsProgressSuccess,
  userProgressActions,
} from '#/state/userProgress';
import { DeveloperActions } from './developerActions';
import { developerLogic } from './developerLogic';

jest.mock('#/services/olderServiceClient');

const german = 'en-US_de-DE';
const italian = 'en-US_it-IT';
const goal = (type: DailyGoalType, bonus = false) => ({ bonus, duration: 1, totalAmount: 1, type });

const start = (...types: DailyGoalType[]) => {
  const { seen, store } = startAppStore(developerLogic);
  store.dispatch(updateUserLanguage(german));
  const preferences = { userLevel: 1, userLevelPronunciation: 3 };
  store.dispatch(updateLanguagePreferences({ code: german, preferences }));
  // The goal helper is wrapped in a function because map would otherwise pass the index as its
  // bonus flag.
  const dailyGoalsTasks = toDailyGoalsTasks(
    types.map((type) => goal(type)),
    german,
  );
  const date = '2024-03-30T03:00:00.000+01:00';
  store.dispatch(fetchDailyGoalsSucceeded({ dailyGoalsTasks, date, langPairCode: german }));
  // The set-up actions are dropped in place, since the store goes on filling this same array;
  // seen[0] is then the first action of the test itself.
  seen.length = 0;
  return { seen, store };
};

test.each([
  ['a review', DailyGoalType.CompleteReviewSession, 'REVIEW_SESSION_COMPLETED'],
  ['a lesson', DailyGoalType.CompletePronunciationLesson, 'DG/PRONUNCIATION_ITEM_COMPLETED'],
  ['a flashcard', DailyGoalType.CreateSimpleWordFlashcard, 'DG/FLASHCARDS_CREATED'],
  ['a picture, which can’t be made up', DailyGoalType.UpdateProfilePicture, undefined],
])('the next goal is met as if the learner had done %s', (_, type, signal) => {
  const { seen, store } = start(type, DailyGoalType.CompleteReviewSession);
  store.dispatch(DeveloperActions.completeNextDailyGoal());
  // seen[0] is the developer action and seen[1] what the logic answered. For the picture the
  // signal is undefined, so nothing may follow, although the review goal behind it could be met.
  expect(seen[1]?.type).toEqual(signal && expect.stringContaining(signal));
});

test('the goals of the next day come, unless the learner has gone on to another language', async () => {
  const { store } = start(DailyGoalType.CompleteReviewSession);
  jest.mocked(fetchDailyGoals).mockResolvedValue([goal(DailyGoalType.CreateSimpleWordFlashcard)]);
  store.dispatch(DeveloperActions.fetchNextDayDailyGoals());
  await settle();
  const { date, dailyGoalsTasks } = store.getState().dailyGoals[german]!;
  expect(dailyGoalsTasks[0]!.type).toBe(DailyGoalType.CreateSimpleWordFlashcard);
  // The pattern leaves the hour and the offset open, because luxon reads the stored date in the
  // zone of the machine.
  expect(date).toMatch(/^2024-03-31T\d\d:00:00[+-]\d\d:\d\d$/);

  store.dispatch(DeveloperActions.fetchNextDayDailyGoals());
  // The language changes while the answer is still on its way, so the logic has to drop it for
  // both pairs.
  store.dispatch(updateUserLanguage(italian));
  await settle();
  expect(store.getState().dailyGoals[german]!.date).toBe(date);
  expect(store.getState().dailyGoals[italian]).toBeUndefined();
});

test('only the cards of one kind are forgotten', () => {
  const { store } = start();
  store.dispatch(userProgressActions.initialize({ langPairCode: german }));
  // Four different counts make a mix-up visible: 2 and 4 must become 0, while 1 and 3 stay.
  const pronunciationFlashcards = {
    addedBasicsOfSpellingFlashcards: 1,
    addedEarTrainingFlashcards: 2,
    totalBasicsOfSpellingFlashcards: 3,
    totalEarTrainingFlashcards: 4,
  };
  store.dispatch(
    fetchPronunciationFlashcardsProgressSuccess({ langPairCode: german, pronunciationFlashcards }),
  );
  store.dispatch(DeveloperActions.emptyOutPronunciationProgress('EAR_TRAINING'));
  expect(store.getState().userProgress[german]!.pronunciationFlashcards).toMatchObject({
    ...pronunciationFlashcards,
    addedEarTrainingFlashcards: 0,
    totalEarTrainingFlashcards: 0,
  });
});
