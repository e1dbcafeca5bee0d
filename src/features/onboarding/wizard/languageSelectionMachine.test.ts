/*
 * Runs the wizard's state machine against an app store and a mocked server, and checks the states
 * it passes, the store, the tracked events and the navigation. The start helper seeds the store,
 * records the states and hands back shortcuts for INIT and for the two choices that follow it.
 * Saving begins on the way into the final state and goes on after the machine has ended, so the
 * tests that depend on the server's answer await settle before they look.
 */
import { type LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { addLanguageLogic } from '#/services/preferences/languageLogics';
import { invokeInServer } from '#/services/serviceClient';
import { addLanguageProfile, switchToLanguage } from '#/state/preferences';
import {
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import { documentDataToRealTimeConfig, updateRealTimeConfig } from '#/state/realTimeConfig';
import { availableLanguages } from '#/state/sampleLanguages';
import { settle, startAppStore } from '#/state/testStore';
import type { LanguageSelectionEvent } from './languageSelectionContext';
import { languageSelectionMachine } from './languageSelectionMachine';

// Jest hoists these calls above the imports, so the machine and its actions load with the mocks in
// place.
jest.mock('#/services/analytics');
jest.mock('#/services/log');
jest.mock('#/services/serviceClient');
jest.mock('#/services/remoteConfigFlags');

const server = jest.mocked(invokeInServer) as unknown as jest.Mock;
const GERMAN = 'en-US_de-DE';
const ITALIAN = 'en-US_it-IT';
/**
 * The assertion holds only for pairs listed in availableLanguages; another code would hand
 * undefined to the machine.
 */
const find = (pair: LanguagePairCode) => availableLanguages.find(({ code }) => code === pair)!;

const start = (current?: LanguagePairCode) => {
  const app = startAppStore([addLanguageLogic]);
  // The profile has to be in the store before INIT, because the machine copies the current pair on
  // that event and later steps judge by the copy.
  if (current) {
    app.store.dispatch(
      addLanguageProfile({
        code: current,
        userLanguage: current,
        userLevel: Level.Intermediate,
        userLevelPronunciation: PronunciationLevel.Intermediate,
      }),
    );
  }
  const steps: string[] = [];
  const onFinish = jest.fn();
  const actor = createActor(languageSelectionMachine);
  // Subscribed before the start so that 'idle' is recorded too. An update that changes only the
  // context, such as SET_REMINDERS_TIME, repeats the last value and is left out.
  actor.subscribe(({ value }) => {
    if (value !== steps.at(-1)) steps.push(value);
  });
  actor.start();
  // The actor's own send goes in with the event, since steps that skip themselves answer through
  // it. The fields of visit come last and so override the defaults.
  const init = (visit: Partial<Extract<LanguageSelectionEvent, { type: 'INIT' }>> = {}) =>
    actor.send({
      type: 'INIT',
      isChangingDifficulty: false,
      wasUserLanguageDisabled: false,
      onFinish,
      send: actor.send,
      ...visit,
    });
  const choose = (pair: LanguagePairCode, userLevel = Level.Beginner) => {
    actor.send({ type: 'LANGUAGE_SELECTED', language: find(pair) });
    actor.send({ type: 'USER_LANGUAGE_LEVEL_SELECTED', userLevel });
  };
  return { ...app, steps, onFinish, actor, init, choose };
};

const setLevels = {
  userLevel: Level.Beginner,
  userLevelPronunciation: PronunciationLevel.Beginner,
};

beforeEach(() => {
  // Clearing drops the recorded calls but keeps implementations, so the answer is set anew;
  // otherwise a rejection set in one test would carry over into the next.
  jest.clearAllMocks();
  server.mockResolvedValue({ learnReasons: ['Travel'], userLevel: Level.Advanced });
});
afterEach(() => modalApi.closeAllModals());

it('leads a new learner through level, reminders and preparation to their first language', async () => {
  const { store, steps, onFinish, actor, init, choose } = start();
  init();
  // Without a current language canNavigateBack is false, so this has no effect and leaves no trace
  // in the recorded steps.
  actor.send({ type: 'BACK' });
  choose(GERMAN);
  actor.send({ type: 'SET_REMINDERS_TIME', selectedRemindersTime: '07:30' });
  actor.send({ type: 'NEXT' });
  expect(actor.getSnapshot().value).toBe('onboardingPreparingExperience');
  // The levels are chosen by now, but the language is added only after the last step is passed and
  // the server has answered.
  expect(selectUserLanguagePairCode(store.getState())).toBeUndefined();
  actor.send({ type: 'NEXT' });
  await settle();

  expect(steps).toEqual([
    'idle',
    'selectLanguage',
    'selectUserLanguageLevel',
    // Passed without being shown.
    'selectUserPronunciationLevel',
    'onboardingWhatYouWillLearn',
    'setRemindersToLearn',
    'onboardingPreparingExperience',
    'completed',
  ]);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(selectUserLanguagePairCode(store.getState())).toBe(GERMAN);
  // The server answers with the level Advanced, yet the chosen Beginner is kept, while
  // learnReasons is taken from the answer.
  expect(selectUserLanguagePreferences(store.getState())).toMatchObject({
    ...setLevels,
    learnReasons: ['Travel'],
  });
  const events = jest.mocked(analytics.track).mock.calls.map(([event]) => event);
  expect(events).toEqual(['onb_reminder_set', 'pss_user_qualified_for_guided_learning']);
});

it('asks a learner who has a language only for what is new', async () => {
  const { seen, steps, onFinish, actor, init, choose } = start(GERMAN);
  init();
  // Advanced leaves the pronunciation level open, so that question is shown. Beginner would have
  // settled both.
  choose(ITALIAN, Level.Advanced);
  expect(actor.getSnapshot().value).toBe('selectUserPronunciationLevel');
  actor.send({
    type: 'USER_PRONUNCIATION_LEVEL_SELECTED',
    pronunciationLevel: PronunciationLevel.Advanced,
    userLevel: Level.Advanced,
  });
  // With a previous language the reminder and preparation steps skip themselves, so the one answer
  // above leads to the end.
  await settle();
  expect(steps.at(-1)).toBe('completed');
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(seen.map(({ type }) => type)).toContain('DG/EXPIRE_DAILY_GOALS');
  // The levels reported are the ones held for German before the change, not the Advanced just
  // chosen for Italian.
  expect(analytics.track).toHaveBeenCalledWith('set_language_changed', {
    fromLanguage: GERMAN,
    toLanguage: ITALIAN,
    userLevel: 'intermediate',
    userPronunciationLevel: 'intermediate',
  });
});

it('switches to a known language without a question, and keeps the current one as it is', () => {
  for (const [chosen, switches] of [
    [ITALIAN, []],
    [GERMAN, [switchToLanguage(GERMAN)]],
  ] as const) {
    const { store, seen, onFinish, actor, init } = start(GERMAN);
    // Italian is added second and becomes the current language, so choosing it changes nothing,
    // while German needs a switch.
    store.dispatch(addLanguageProfile({ code: ITALIAN, userLanguage: ITALIAN, ...setLevels }));
    // Emptied in place so that the actions of the setup don't count in the comparison below.
    seen.length = 0;
    init();
    actor.send({ type: 'LANGUAGE_SELECTED', language: find(chosen) });
    expect(actor.getSnapshot().status).toBe('done');
    expect(onFinish).toHaveBeenCalledTimes(1);
    expect(seen).toEqual(switches);
  }
});

it('lets only those leave who have a language that works', () => {
  const goBack = jest.spyOn(navigationApi, 'goBack').mockImplementation(() => undefined);
  // The last visit asks for a change of levels without having a language, and therefore lands on
  // the choice of a language.
  const visits = [
    { step: 'selectLanguage', current: undefined, visit: {}, leaves: 0 },
    { step: 'selectLanguage', current: GERMAN, visit: {}, leaves: 1 },
    {
      step: 'selectLanguage',
      current: GERMAN,
      visit: { wasUserLanguageDisabled: true },
      leaves: 0,
    },
    {
      step: 'selectUserLanguageLevel',
      current: GERMAN,
      visit: { isChangingDifficulty: true, language: find(GERMAN) },
      leaves: 1,
    },
    {
      step: 'selectLanguage',
      current: undefined,
      visit: { isChangingDifficulty: true },
      leaves: 0,
    },
  ] as const;
  for (const { step, current, visit, leaves } of visits) {
    // The spy is shared by all visits, so its count has to start from zero for each of them.
    goBack.mockClear();
    const { actor, init } = start(current);
    init(visit);
    expect(actor.getSnapshot().value).toBe(step);
    actor.send({ type: 'BACK' });
    expect(goBack).toHaveBeenCalledTimes(leaves);
  }
});

it('offers a retry when the language could not be saved, unless nothing may cover the screen', async () => {
  const { store, onFinish, init, choose } = start(GERMAN);
  server.mockRejectedValue(new Error('offline'));
  init();
  choose(ITALIAN);
  await settle();
  expect(modalApi.getCurrentModal()).toBe('AlertToCriticalModal');
  // The first attempt and the one made through withRetryModal both reach the server. The retry
  // carries a noop for onFinish, so the opener is still told only once.
  expect(server).toHaveBeenCalledTimes(2);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(selectUserLanguagePairCode(store.getState())).toBe(GERMAN);

  // The modal of the first half has to be gone, or the last check would find it.
  modalApi.closeAllModals();
  const disabled = start(GERMAN);
  disabled.store.dispatch(
    updateRealTimeConfig(
      documentDataToRealTimeConfig({ languagePairs: { [GERMAN]: { enabled: false } } }),
    ),
  );
  // German is switched off in the config by now, so the failed save is logged and no retry is
  // offered.
  disabled.init({ wasUserLanguageDisabled: true });
  disabled.choose(ITALIAN);
  await settle();
  expect(modalApi.getCurrentModal()).toBeUndefined();
});
