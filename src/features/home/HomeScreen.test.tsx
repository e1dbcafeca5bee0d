/*
 * Mounts the home screen in a real stack navigator on a test store and checks what a learner sees
 * and where a tap leads. Each test calls start, which fills the store before the first render,
 * then changes state through the returned dispatch and reads the screen by text, label or role.
 * Navigation is replaced by a spy, so routes are asserted by their arguments and no other screen
 * opens. Actions that reached the store are read from seen, which is how writes to user data are
 * checked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { DailyGoalType, type LanguagePairCode, type UserAppData } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { fetchDailyGoalsSucceeded } from '#/state/dailyGoals';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import { fetchLessonsDataErrored, fetchLessonsDataSucceeded } from '#/state/lessons';
import { updateAvailableLanguages } from '#/state/main';
import {
  addLanguageProfile,
  completeAvatarTask,
  updateLanguagePreferences,
} from '#/state/preferences';
import { availableLanguages } from '#/state/sampleLanguages';
import { startAppStore } from '#/state/testStore';
import { mergeUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';
import { HomeScreen } from './HomeScreen';

// Jest hoists these mocks above the imports, so HomeScreen already loads with them. This one keeps
// modals from covering or delaying what the tests look for.
jest.mock('./homeModalRules', () => ({ checkForHomeScreenModals: async () => undefined }));
jest.mock('#/ui-kit/LottieAnimation', () => ({ LottieAnimation: () => null }));
// Replaces a single flag and keeps the real module for the others, since the home content reads
// further flags from it.
jest.mock('#/services/remoteConfigFlags', () => ({
  ...jest.requireActual('#/services/remoteConfigFlags'),
  getTestQuickChatsFeatureWithHomeBanner: () => true,
}));

const Stack = createStackNavigator();
/**
 * One spy serves all tests, so its recorded calls would leak from one into the next without the
 * mockClear in beforeEach. mockClear drops the calls but keeps the empty implementation.
 */
const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation(() => undefined);
jest.spyOn(analytics, 'track').mockImplementation(() => undefined);

/**
 * Languages, profile and user data go into the store before render, so the first frame already has
 * a language pair; without one HomeScreen renders nothing.
 */
const start = (code: LanguagePairCode, userLevel = 1, userAppData: UserAppData = {}) => {
  const { store, seen } = startAppStore();
  store.dispatch(updateAvailableLanguages(availableLanguages));
  store.dispatch(
    addLanguageProfile({ code, userLanguage: code, userLevel, userLevelPronunciation: 3 }),
  );
  store.dispatch(mergeUserAppData(userAppData));
  const view = render(
    <Provider store={store as never}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={HomeScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Wrapped in act so that the re-renders and effects caused by all the actions are done before
  // the next assertion.
  const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
    act(() => {
      for (const action of actions) store.dispatch(action);
    });
  return { store, seen, dispatch, unmount: view.unmount };
};
const tap = (text: string | RegExp) => fireEvent.press(screen.getByText(text));
/**
 * Uses queryByText, which gives null for missing text where getByText would throw, so absence can
 * be asserted too.
 */
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;

beforeEach(() => navigate.mockClear());

const pronunciation = /^Perfect your/;
const quickChats = /^Jumpstart your learning/;
const grammarGuide = /grammar faster with our new guide/;
const sentenceGrammar = /^Master Grammar with Ease/;

// Each row adds one accessed flag to the row before, which moves the announcement one step on
// until nothing is left. German with only pronunciation marked stops at quick chats, which it does
// not offer, so the result is empty and the grammar guide does not step in. Korean has no
// pronunciation feedback and stops at the same place.
test('one new feature at a time is announced, and waits for those before it', () => {
  const heard: UserAppData = { hasAccessedPronunciationFeedbackFeature: true };
  const chatted: UserAppData = { ...heard, hasAccessedQuickChatsFeature: true };
  const guided: UserAppData = { ...chatted, hasAccessedGrammarGuideFeature: true };
  const cases: [LanguagePairCode, UserAppData, RegExp | undefined][] = [
    ['en-US_es-MX', {}, pronunciation],
    ['en-US_es-MX', heard, quickChats],
    ['en-US_es-MX', chatted, grammarGuide],
    ['en-US_es-MX', guided, sentenceGrammar],
    ['en-US_es-MX', { ...guided, hasAccessedSentenceGrammarFeature: true }, undefined],
    ['en-US_de-DE', heard, undefined],
    ['en-US_ko-KR', {}, undefined],
  ];
  for (const [code, userAppData, expected] of cases) {
    const { unmount } = start(code, 1, userAppData);
    // Filters all four patterns rather than looking for the expected one, so two banners at once
    // would fail as well.
    const shown = [pronunciation, quickChats, grammarGuide, sentenceGrammar].filter(sees);
    expect(shown).toEqual(expected ? [expected] : []);
    // Each pass renders a new tree, so the old one must go first or its banner would be found
    // again.
    unmount();
  }
});

test('a dismissed announcement gives way once the cloud has taken it', () => {
  const { dispatch, seen } = start('en-US_es-MX');
  fireEvent.press(screen.getByLabelText('Dismiss'));
  const write = seen.find(({ type }) => type === updateUserAppDataUpstream.type);
  expect(write?.payload).toEqual({ hasAccessedPronunciationFeedbackFeature: true });
  expect(navigate).not.toHaveBeenCalled();
  // Plays the part of the cloud's answer by merging the payload that was sent; the next banner is
  // expected only after this.
  dispatch(mergeUserAppData(write!.payload as UserAppData));
  expect(sees(quickChats)).toBe(true);
});

const lesson = {
  id: '1',
  level: 'Beginner' as const,
  title: 'First Hellos',
  summaryDescriptionOfLesson: 'Greet people.',
  totalActivities: 4,
  userCompletedActivities: 0,
};

// French at level 1 gets lessons; completing them, or level 3, switches to the self-learning
// content. German has none even at level 1.
test('lessons are offered where there are some, until the learner is beyond them', () => {
  const { dispatch, unmount } = start('en-US_fr-FR');
  dispatch(fetchLessonsDataErrored());
  expect(sees('Something went wrong.')).toBe(true);
  // With 0 of 4 activities done in the first lesson and 1 of 4 in this one, Resume must open
  // lesson 2, not the first in the list.
  const begun = { ...lesson, id: '2', title: 'At the Café', userCompletedActivities: 1 };
  dispatch(fetchLessonsDataSucceeded({ data: [lesson, begun] }));
  expect(sees('At the Café')).toBe(true);
  tap('Resume');
  expect(navigate).toHaveBeenCalledWith(
    'Lesson',
    expect.objectContaining({ lessonId: '2', completedActivities: 1 }),
  );
  dispatch(
    updateLanguagePreferences({ code: 'en-US_fr-FR', preferences: { hasCompletedLessons: true } }),
  );
  expect(sees('Next Lesson')).toBe(false);
  expect(sees('Practice and Learn More')).toBe(true);
  unmount();
  for (const [code, level] of [
    ['en-US_fr-FR', 3],
    ['en-US_de-DE', 1],
  ] as const) {
    const { unmount: leave } = start(code, level);
    expect(sees('Next Lesson')).toBe(false);
    leave();
  }
});

test('the tabs fit the language, and open their screens over home', () => {
  const { unmount } = start('en-US_ko-KR');
  const names = () => screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel);
  expect(names()).toEqual(['Home', 'Profile', 'Settings']);
  unmount();
  start('en-US_de-DE');
  expect(names()).toEqual(['Home', 'Pronunciation feedback', 'Profile', 'Settings']);
  // Home is already showing, so pressing its tab must not navigate.
  fireEvent.press(screen.getByLabelText('Home'));
  expect(navigate).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Settings'));
  expect(navigate).toHaveBeenCalledWith('Settings');
  // Settings opens over home, so the bar keeps Home selected.
  expect(screen.getByRole('tab', { selected: true }).props.accessibilityLabel).toBe('Home');
});

test('the tiles that are opened often come first', () => {
  const labels = /^(Words|Review Flashcards|Pronunciation|Grammar)$/;
  const order = () => screen.getAllByText(labels).map(({ props }) => props.children);
  const { dispatch, seen } = start('en-US_de-DE');
  expect(order()).toEqual(['Words', 'Review Flashcards', 'Pronunciation', 'Grammar']);
  // Review Flashcards has no count here and ends up last, behind 5, 2 and 1 taps.
  dispatch(
    mergeUserAppData({
      homeWordsTileTaps: 1,
      homePronunciationTileTaps: 2,
      homeGrammarTileTaps: 5,
    }),
  );
  expect(order()).toEqual(['Grammar', 'Pronunciation', 'Words', 'Review Flashcards']);
  tap('Words');
  expect(navigate).toHaveBeenLastCalledWith('Vocab');
  // The tap on Words raises its stored count from 1 to 2 and sends that upstream.
  expect(seen.at(-1)).toMatchObject({ payload: { homeWordsTileTaps: 2 } });
  tap('Review Flashcards');
  const [route, params] = navigate.mock.lastCall!;
  expect(route).toBe('ReviewOnboarding');
  // Navigation is stubbed, so the onboarding never runs; calling its onComplete by hand shows that
  // it leads on to Review.
  (params as { onComplete: () => void }).onComplete();
  expect(navigate).toHaveBeenLastCalledWith('Review');
});

/**
 * Builds an open goal of one step; the type doubles as the id, so two goals of the same type in
 * one list would share an id.
 */
const task = (type: DailyGoalType, changes: Partial<DailyGoalTask> = {}): DailyGoalTask => ({
  id: type,
  type,
  totalAmount: 1,
  completedAmount: 0,
  isCompleted: false,
  isDailyStreakTask: false,
  shouldLazyLoad: true,
  duration: 7,
  ...changes,
});
const done = { completedAmount: 1, isCompleted: true };

test("the day's goals show one by one, the next when the learner asks for it", () => {
  const { dispatch, seen } = start('en-US_de-DE');
  const setGoals = (...dailyGoalsTasks: DailyGoalTask[]) =>
    dispatch(
      fetchDailyGoalsSucceeded({
        langPairCode: 'en-US_de-DE',
        date: '2024-03-01',
        dailyGoalsTasks,
      }),
    );
  expect(sees('Today’s Goals')).toBe(false);

  const avatar = task(DailyGoalType.UpdateProfilePicture);
  const words = task(DailyGoalType.CreateSimpleWordFlashcard, {
    totalAmount: 4,
    isDailyStreakTask: true,
    shouldLazyLoad: false,
  });
  // The avatar goal stands first in the list, yet the vocab goal, marked as the daily streak task,
  // is the one shown first.
  setGoals(avatar, words);
  expect(sees('0 of 2 goals completed')).toBe(true);
  expect(sees('0 of 4 completed')).toBe(true);
  tap('Create 4 vocab flashcards');
  expect(navigate).toHaveBeenLastCalledWith('Vocab');

  // Spreading done leaves completedAmount at 1 of 4 but sets isCompleted, so the count of finished
  // goals follows the flag, not the amounts.
  setGoals(avatar, { ...words, ...done });
  expect(sees('1 of 2 goals completed')).toBe(true);
  // The finished goal stays until this tap, and only then can the avatar goal be pressed.
  tap('Ready for another goal?');
  tap('Customize your profile by changing your avatar');
  expect(navigate).toHaveBeenLastCalledWith('UserProfile');
  expect(seen.map(({ type }) => type)).toContain(completeAvatarTask.type);

  setGoals({ ...avatar, ...done }, { ...words, ...done });
  expect(sees('2 of 2 goals completed')).toBe(true);
  expect(sees("You've completed all your goals for the day.")).toBe(true);
});
