/*
 * Leads a learner through an intro and five goal questions, one state each, and gathers the
 * answers in the machine's context. `ask` builds each question state: it files the answer under
 * its goal and lets `NEXT` pass only while there is one. Entering `completed` hands the context to
 * `setLanguageProgressTrackerOnboardingGoals`, which dispatches the goals in one action; before
 * that, nothing reaches the store. `CANCEL` calls `onDismiss` and leaves both state and answers as
 * they are.
 */
import type { FluencyGoalCategory, LanguagePairCode } from '@tavrel/models';
import { assign, setup } from 'xstate';
import { updateLanguagePreferences } from '#/state/preferences';
import { store } from '#/state/store';
import { noop } from '#/ui-kit/noop';

export type TrackerOnboardingInput = {
  langPairCode?: LanguagePairCode;
  onFinish?: () => void;
  onDismiss?: () => void;
};
type Context = TrackerOnboardingInput & Partial<Record<FluencyGoalCategory, string>>;
type Event =
  | { type: 'INIT' }
  | { type: 'NEXT' }
  | { type: 'CANCEL' }
  | { type: 'FLUENCY_GOAL_SELECTED'; answer: string };

/**
 * Without a language code nothing is dispatched, yet `onFinish` is still called.
 */
export const setLanguageProgressTrackerOnboardingGoals = (context: Context): void => {
  const {
    langPairCode: code,
    listeningFluencyGoal,
    readingFluencyGoal,
    speakingFluencyGoal,
    watchingTvFluencyGoal,
    writingFluencyGoal,
    onFinish,
  } = context;
  if (code) {
    const preferences = {
      listeningFluencyGoal,
      readingFluencyGoal,
      speakingFluencyGoal,
      watchingTvFluencyGoal,
      writingFluencyGoal,
    };
    store.dispatch(updateLanguagePreferences({ code, preferences }));
  }
  onFinish?.();
};

const machine = setup({
  types: { context: {} as Context, events: {} as Event, input: {} as TrackerOnboardingInput },
});

/**
 * Sending the same answer twice clears it: 'a', then 'a', leaves undefined, and `NEXT` is held
 * back again. A different answer replaces the old one.
 */
const ask = (goal: FluencyGoalCategory, target: string) =>
  machine.createStateConfig({
    on: {
      FLUENCY_GOAL_SELECTED: {
        actions: assign(({ context, event }) => ({
          [goal]: context[goal] === event.answer ? undefined : event.answer,
        })),
      },
      NEXT: { guard: ({ context }) => Boolean(context[goal]), target },
    },
  });

/** Asks what the learner wants to be able to do. What was answered counts only once all is. */
export const languageProgressTrackerOnboardingMachine = machine.createMachine({
  id: 'languageProgressTrackerOnboardingMachine',
  context: ({ input }) => ({ ...input, onFinish: input.onFinish ?? noop }),
  initial: 'idle',
  on: { CANCEL: { actions: ({ context }) => context.onDismiss?.() } },
  states: {
    idle: { on: { INIT: 'fluencyGoalsIntro' } },
    fluencyGoalsIntro: { on: { NEXT: 'selectWatchingTvFluencyGoal' } },
    selectWatchingTvFluencyGoal: ask('watchingTvFluencyGoal', 'selectListeningFluencyGoal'),
    selectListeningFluencyGoal: ask('listeningFluencyGoal', 'selectReadingFluencyGoal'),
    selectReadingFluencyGoal: ask('readingFluencyGoal', 'selectSpeakingFluencyGoal'),
    selectSpeakingFluencyGoal: ask('speakingFluencyGoal', 'selectWritingFluencyGoal'),
    selectWritingFluencyGoal: ask('writingFluencyGoal', 'completed'),
    completed: {
      type: 'final',
      // The dispatch comes before `onFinish`, so whoever is called back finds the goals already
      // handed to the store.
      entry: ({ context }) => setLanguageProgressTrackerOnboardingGoals(context),
    },
  },
});
