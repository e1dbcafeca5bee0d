/*
 * Mounts the home banner over a started store and checks when it hides, what it stores and when it
 * returns. The server call and two navigation calls are mocks, so a test decides which words
 * arrive and can see where the learner is sent. `start` adds the language profiles, sets the clock
 * through a preference and renders; the tests then press, send machine events or switch language,
 * and look for the text "Check out".
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { WordOfTheDay } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { invokeInServer } from '#/services/serviceClient';
import {
  addLanguageProfile,
  updateUserLanguage,
  updateUserLocalPreferences,
} from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { WordOfTheDayHomeBanner } from './WordOfTheDayHomeBanner';
import type { WordOfTheDaySnapshot } from './wordOfTheDayMachine';

// Jest hoists this call above the imports, so the banner's modules already receive the mock when
// they load.
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));
const server = jest.mocked(invokeInServer) as unknown as jest.Mock;
const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation(() => undefined);
const goHome = jest.spyOn(navigationApi, 'goHomeAndResetRoot').mockImplementation(() => undefined);

const german = 'en-US_de-DE';
const italian = 'en-US_it-IT';
const word = (wordId: string) => ({ wordId, popularImages: [] }) as unknown as WordOfTheDay;
const Stack = createStackNavigator();
/**
 * Pending work is flushed inside `act`, so that the state updates it causes reach the rendered
 * tree before the next assertion.
 */
const wait = () => act(settle);

/** The banner of a learner whose clock shows `time`. */
const start = async (time: string) => {
  const { store } = startAppStore();
  // German comes last, and the tests below count on it being the current language.
  for (const code of [italian, german] as const) {
    store.dispatch(
      addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 }),
    );
  }
  // `getNowDate` and the fetch both read this preference, so one dispatch moves the dismissal date
  // and the requested date together.
  const setTime = (debugDateOverwrite: string) =>
    store.dispatch(updateUserLocalPreferences({ debugDateOverwrite }));
  setTime(time);
  // Mounts a new tree over the same store: stored dismissals and votes survive, the machine's
  // state does not.
  const show = async () => {
    const view = render(
      <Provider store={store as never}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={WordOfTheDayHomeBanner} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    await wait();
    return view;
  };
  // The clock is moved before mounting, so the new banner sees the later time from its first
  // render.
  const isShownAt = async (later: string) => {
    setTime(later);
    const { unmount } = await show();
    const isShown = screen.queryByText(/Check out/) !== null;
    unmount();
    return isShown;
  };
  const preferences = () => store.getState().preferences.languagePreferences[german]!;
  return { store, isShownAt, preferences, view: await show() };
};

// `mockReset` also drops one-time answers a former test has queued.
beforeEach(() =>
  server.mockReset().mockResolvedValue({ today: word('ohr'), yesterday: word('bett') }),
);

test('a closed banner is back just after two in the morning of the next day', async () => {
  // Both times store 2024-05-22, though one lies 3 hours and the other 25 hours before the return.
  // The limit itself still counts as hidden: 02:00:00 does not show the banner, 02:00:01 does.
  for (const closedAt of ['2024-05-22T23:00:00', '2024-05-22T01:00:00']) {
    const { isShownAt, preferences, view } = await start(closedAt);
    fireEvent.press(screen.getByLabelText('Close'));
    expect(screen.queryByText(/Check out/)).toBeNull();
    expect(preferences()).toMatchObject({
      lastWordOfTheDayDismissedDate: '2024-05-22',
      wordOfTheDayVotes: [],
    });
    view.unmount();
    expect(await isShownAt('2024-05-23T02:00:00')).toBe(false);
    expect(await isShownAt('2024-05-23T02:00:01')).toBe(true);
  }
});

test('a vote is kept, also amid a fetch, leads home and hides the banner', async () => {
  const { preferences } = await start('2024-05-22T20:00:00');
  fireEvent.press(screen.getByText(/Check out/));
  const params = navigate.mock.lastCall![1] as {
    initializedWordOfTheDayMachine: WordOfTheDaySnapshot;
  };
  // The snapshot is frozen, but the `send` in its context still reaches the banner's running
  // machine.
  const { send } = params.initializedWordOfTheDayMachine.context;
  // Each return to Home asks for the words anew, and the vote may not wait for them.
  server.mockReturnValueOnce(new Promise(() => undefined));
  // The queued promise never settles, so the machine is still fetching when the vote arrives.
  act(() => send({ type: 'FETCH_WOTD' }));
  act(() =>
    send({ type: 'SUBMIT_VOTE', data: { dismissed: false, imageId: 'ear', wordId: 'ohr' } }),
  );
  expect(goHome).toHaveBeenCalled();
  // The vote was sent with `dismissed: false`; the dismissal that follows marks it, as its word is
  // today's.
  expect(preferences().wordOfTheDayVotes).toEqual([
    { dismissed: true, imageId: 'ear', wordId: 'ohr' },
  ]);
  expect(screen.queryByText(/Check out/)).toBeNull();
});

test('after a change of language only its own words show', async () => {
  const { store } = await start('2024-05-22T20:00:00');
  // The promise executor runs at once, so `answer` is the real resolver before the language
  // changes.
  let answer = (_words: object) => {};
  server.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  act(() => void store.dispatch(updateUserLanguage(italian)));
  expect(screen.queryByText(/Check out/)).toBeNull();
  answer({ yesterday: word('letto') });
  await wait();
  expect(screen.getByText("yesterday's results")).toBeVisible();
  expect(screen.queryByText('Word of the Day')).toBeNull();

  // German words were loaded at the start, yet a failed fetch must not bring them back.
  server.mockRejectedValueOnce(new Error('offline'));
  act(() => void store.dispatch(updateUserLanguage(german)));
  await wait();
  expect(screen.queryByText(/Check out/)).toBeNull();
});
