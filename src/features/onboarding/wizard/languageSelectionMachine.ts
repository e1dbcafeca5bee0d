/*
 * Leads through the choice of a language as a state machine: INIT stores the opener's callbacks
 * and the current language pair, then events move it on until it reaches its final state. Answers
 * gather in the context, and actions pass them on to the store, the trackers and the server. An
 * entry action made by omitIfNeeded asks the rule of its step and sends OMIT_STATE through
 * context.send where the step doesn't apply, so a skip is an ordinary transition. INIT has to come
 * first because it supplies that send. Saving the language starts on the way into completed and
 * outlives the machine.
 */
import type { FluencyGoalCategory } from '@tavrel/models';
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import { assign, setup } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { selectHasSetWeekdaysToStudy } from '#/state/preferencesSelectors';
import { selectIsUserLanguageDisabled } from '#/state/realTimeConfigSelectors';
import { store } from '#/state/store';
import {
  initialLanguageSelectionContext,
  type LanguageSelectionContext,
  type LanguageSelectionEvent,
} from './languageSelectionContext';
import { returnToLanguage, saveChosenLanguage } from './saveChosenLanguage';
import { getOmitStateIfNeededProcedure, isInitialOnboarding } from './stepRules';
import {
  configureStudyReminders,
  getCurrentLangPairCode,
  getHasUserPreviouslyAddedLanguage,
  getSetFluencyGoal,
  onHowDidYouHearSelected,
  setDaysOfTheWeekToLearn,
  setLearnReasons,
  skipSettingReminders,
  switchToLanguage,
  updateMinutesToStudyPerDay,
} from './wizardActions';

/**
 * Puts work behind the running transition: a timer callback can't start before the current call
 * stack is done.
 */
const DELAY_MS = 100;

/**
 * The empty objects are there for their types only; the real context comes from
 * initialLanguageSelectionContext.
 */
const wizard = setup({
  types: {
    context: {} as LanguageSelectionContext,
    events: {} as LanguageSelectionEvent,
  },
});

type Arguments = { context: LanguageSelectionContext; event: LanguageSelectionEvent };

/**
 * The rule is looked up while the machine is being built, so a step without one throws when this
 * module loads and not when a learner gets there. The check itself runs on each entry with the
 * context of that moment. XState queues an event sent during a transition, so subscribers still
 * see the skipped state before the next one.
 */
const omitIfNeeded = (step: string) => {
  const procedure = getOmitStateIfNeededProcedure(step);
  return ({ context }: Arguments) => procedure(context);
};

/**
 * The transition doesn't wait for the promise. A failed save is caught and logged inside
 * saveChosenLanguage, so nothing is left to handle here.
 */
const addLanguage = ({ context }: Arguments) => void saveChosenLanguage(context);

/**
 * Builds one question whose answer is kept in the context under the name of its goal. Choosing the
 * same answer twice takes it back: 'a' then 'a' gives undefined, while 'a' then 'b' gives 'b'. The
 * step is left with NEXT, not with the choice.
 */
const askFluencyGoal = (step: string, goal: FluencyGoalCategory, target: string) =>
  wizard.createStateConfig({
    entry: omitIfNeeded(step),
    on: {
      FLUENCY_GOAL_SELECTED: {
        actions: assign(({ context, event }) => ({
          [goal]: context[goal] === event.answer ? undefined : event.answer,
        })),
      },
      NEXT: {
        // With no answer, or one taken back, NEXT is ignored and the step stays open. This also
        // keeps getSetFluencyGoal from throwing for a missing answer.
        guard: ({ context }) => Boolean(context[goal]),
        actions: ({ context }) => getSetFluencyGoal(goal)(context),
        target,
      },
    },
  });

/**
 * The way of a learner through the choice of a language, its levels and the reminders: at the first
 * start, when adding or switching a language, and when changing the levels of the current one.
 */
export const languageSelectionMachine = wizard.createMachine({
  id: 'languageSelectionMachine',
  context: initialLanguageSelectionContext,
  initial: 'idle',
  on: {
    GO_HOME_AND_RESET: {
      // Sits at the root, so it works in each state until the final one without leaving that
      // state.
      actions: () => void setTimeout(navigationApi.goHomeAndResetRoot, DELAY_MS),
    },
  },
  states: {
    idle: {
      on: {
        INIT: [
          {
            // XState takes the first entry whose guard passes, and the second one has no guard.
            // Changing levels needs a current language that isn't switched off; a request that
            // fails this starts at selectLanguage with isChangingDifficulty set to false, whatever
            // the event said. Both entries copy the current pair now, because saving may change it
            // in the store while the rules still have to judge by the start.
            guard: ({ event }) =>
              event.isChangingDifficulty &&
              Boolean(getCurrentLangPairCode()) &&
              !event.wasUserLanguageDisabled,
            actions: assign(({ event }) => ({
              canNavigateBack: true,
              isChangingDifficulty: true,
              onFinish: event.onFinish,
              send: event.send,
              previouslySelectedLangPairCode: getCurrentLangPairCode(),
              selectedLanguage: event.language,
            })),
            target: 'selectUserLanguageLevel',
          },
          {
            actions: assign(({ event }) => ({
              canNavigateBack: Boolean(getCurrentLangPairCode()) && !event.wasUserLanguageDisabled,
              isChangingDifficulty: false,
              onFinish: event.onFinish,
              send: event.send,
              previouslySelectedLangPairCode: getCurrentLangPairCode(),
            })),
            target: 'selectLanguage',
          },
        ],
      },
    },
    selectLanguage: {
      on: {
        LANGUAGE_SELECTED: [
          {
            // Has to come before the next guard: the current language has been added as well, and
            // would otherwise be switched to once more.
            guard: ({ context, event }) =>
              event.language.code === context.previouslySelectedLangPairCode,
            actions: ({ context }) => context.onFinish(),
            target: 'completed',
          },
          {
            // A language added earlier has its levels already, so the level questions are left
            // out.
            guard: ({ event }) => getHasUserPreviouslyAddedLanguage(event.language.code),
            actions: ({ context, event: { language } }) => {
              // Without a current language, or with a disabled one, the learner has nothing to use
              // until the switch is through. returnToLanguage then registers it as being saved and
              // can offer a retry, while switchToLanguage only dispatches. Both call onFinish
              // once. Whether the language is disabled is read from the store at this moment, not
              // from what INIT reported.
              const mustWait =
                isInitialOnboarding(context) || selectIsUserLanguageDisabled(store.getState());
              const lead = mustWait ? returnToLanguage : switchToLanguage;
              lead(context, language.code);
            },
            target: 'completed',
          },
          {
            actions: assign(({ event }) => ({
              canNavigateBack: false,
              hasSetWeekdaysToStudy: selectHasSetWeekdaysToStudy(store.getState()),
              selectedLanguage: event.language,
            })),
            target: 'selectUserLanguageLevel',
          },
        ],
        BACK: {
          actions: ({ context }) => {
            // False for a learner without a working language, who then stays on this step.
            if (context.canNavigateBack) navigationApi.goBack();
          },
        },
      },
    },
    learnReasons: {
      entry: omitIfNeeded('learnReasons'),
      on: {
        LEARN_REASONS_SELECTED: {
          actions: ({ context, event }) => setLearnReasons(context, event),
          target: 'selectUserLanguageLevel',
        },
        OMIT_STATE: 'selectUserLanguageLevel',
      },
    },
    selectUserLanguageLevel: {
      on: {
        BACK: {
          // When levels are being changed this is the first step, so going back leaves the wizard.
          // After a new language was picked canNavigateBack is already false, and BACK does
          // nothing.
          guard: ({ context }) => context.canNavigateBack && context.isChangingDifficulty,
          actions: () => navigationApi.goBack(),
        },
        USER_LANGUAGE_LEVEL_SELECTED: {
          actions: assign(({ event: { userLevel } }) => ({
            canNavigateBack: false,
            userLevel,
            userPronunciationLevel:
              userLevel === Level.Beginner ? PronunciationLevel.Beginner : undefined,
          })),
          target: 'selectUserPronunciationLevel',
        },
      },
    },
    selectUserPronunciationLevel: {
      entry: omitIfNeeded('selectUserPronunciationLevel'),
      on: {
        OMIT_STATE: 'onboardingWhatYouWillLearn',
        USER_PRONUNCIATION_LEVEL_SELECTED: {
          actions: assign(({ event }) => ({
            userPronunciationLevel: event.pronunciationLevel,
            userLevel: event.userLevel,
          })),
          target: 'onboardingWhatYouWillLearn',
        },
      },
    },
    selectDaysOfTheWeekToStudy: {
      entry: omitIfNeeded('selectDaysOfTheWeekToStudy'),
      on: {
        OMIT_STATE: 'selectMinutesToStudyPerDay',
        WEEKDAYS_TO_STUDY_SELECTED: {
          // An empty selection matches no transition, so the step stays open and nothing is
          // stored.
          guard: ({ event }) => event.weekdays.length > 0,
          actions: ({ context, event }) => setDaysOfTheWeekToLearn(context, event),
          target: 'selectMinutesToStudyPerDay',
        },
      },
    },
    selectMinutesToStudyPerDay: {
      entry: omitIfNeeded('selectMinutesToStudyPerDay'),
      on: {
        OMIT_STATE: 'setRemindersToLearn',
        MINUTES_TO_STUDY_PER_DAY_SELECTED: {
          actions: assign(({ context, event: { selectedMinutesToStudyPerDay } }) => ({
            selectedMinutesToStudyPerDay:
              context.selectedMinutesToStudyPerDay === selectedMinutesToStudyPerDay
                ? undefined
                : selectedMinutesToStudyPerDay,
          })),
        },
        NEXT: {
          // Choosing the same number twice clears it, and NEXT is then ignored. Zero would be
          // refused in the same way.
          guard: ({ context }) => Boolean(context.selectedMinutesToStudyPerDay),
          actions: ({ context }) => updateMinutesToStudyPerDay(context),
          target: 'setRemindersToLearn',
        },
      },
    },
    setRemindersToLearn: {
      entry: omitIfNeeded('setRemindersToLearn'),
      on: {
        OMIT_STATE: 'onboardingPreparingExperience',
        SET_REMINDERS_TIME: {
          actions: assign(({ event: { selectedRemindersTime } }) => ({
            selectedRemindersTime,
          })),
        },
        SKIP_SETTING_REMINDERS: {
          actions: skipSettingReminders,
          target: 'onboardingPreparingExperience',
        },
        NEXT: {
          // SET_REMINDERS_TIME only changes the context; the time reaches the store here. After
          // '07:30' and NEXT, reminders are enabled for 07:30.
          actions: ({ context }) => configureStudyReminders(context),
          target: 'onboardingPreparingExperience',
        },
      },
    },
    remindersTimePicker: {
      // The modal lives outside the machine, so its callbacks come back as events through
      // context.send. Either one leads to setRemindersToLearn.
      entry: ({ context: { selectedRemindersTime, send } }) =>
        modalApi.openModal('RemindersTimePickerModal', {
          initialTime: selectedRemindersTime,
          // Closing keeps the earlier time. A CANCEL that arrives after a time was selected finds
          // no handler in setRemindersToLearn and is ignored.
          onClose: () => send({ type: 'CANCEL' }),
          onTimeSelected: (time: string) =>
            send({ type: 'REMINDERS_TIME_SELECTED', selectedRemindersTime: time }),
        }),
      on: {
        REMINDERS_TIME_SELECTED: {
          actions: assign(({ event: { selectedRemindersTime } }) => ({
            selectedRemindersTime,
          })),
          target: 'setRemindersToLearn',
        },
        CANCEL: 'setRemindersToLearn',
      },
    },
    requestNotificationPermissions: {
      on: {
        NOTIFICATION_PERMISSIONS_RETRIEVED: [
          {
            // An answer other than 'granted' goes on without enabling reminders, so the entry
            // below is reached only with the permission.
            guard: ({ event }) => event.permissions !== 'granted',
            target: 'onboardingPreparingExperience',
          },
          {
            actions: ({ context }) => configureStudyReminders(context),
            target: 'onboardingPreparingExperience',
          },
        ],
      },
    },
    howDidYouHear: {
      entry: omitIfNeeded('howDidYouHear'),
      on: {
        HOW_DID_YOU_HEAR_SELECTED: {
          actions: ({ context, event }) => onHowDidYouHearSelected(context, event),
          target: 'fluencyGoalsIntro',
        },
        OMIT_STATE: 'fluencyGoalsIntro',
      },
    },
    fluencyGoalsIntro: {
      entry: omitIfNeeded('fluencyGoalsIntro'),
      on: {
        OMIT_STATE: {
          // The callback holds the context of this transition. Both the save and the onFinish call
          // inside it therefore come about 100 ms after the machine has ended.
          actions: ({ context }) => void setTimeout(() => saveChosenLanguage(context), DELAY_MS),
          target: 'completed',
        },
        NEXT: 'selectWatchingTvFluencyGoal',
      },
    },
    selectWatchingTvFluencyGoal: askFluencyGoal(
      'selectWatchingTvFluencyGoal',
      'watchingTvFluencyGoal',
      'selectListeningFluencyGoal',
    ),
    selectListeningFluencyGoal: askFluencyGoal(
      'selectListeningFluencyGoal',
      'listeningFluencyGoal',
      'selectReadingFluencyGoal',
    ),
    selectReadingFluencyGoal: askFluencyGoal(
      'selectReadingFluencyGoal',
      'readingFluencyGoal',
      'selectSpeakingFluencyGoal',
    ),
    selectSpeakingFluencyGoal: askFluencyGoal(
      'selectSpeakingFluencyGoal',
      'speakingFluencyGoal',
      'selectWritingFluencyGoal',
    ),
    selectWritingFluencyGoal: askFluencyGoal(
      'selectWritingFluencyGoal',
      'writingFluencyGoal',
      'onboardingWhatYouWillLearn',
    ),
    nearTermGoals: {
      entry: omitIfNeeded('nearTermGoals'),
      on: {
        OMIT_STATE: { actions: addLanguage, target: 'completed' },
        NEXT: { actions: addLanguage, target: 'completed' },
      },
    },
    onboardingVideo: {
      entry: omitIfNeeded('onboardingVideo'),
      on: {
        OMIT_STATE: { actions: addLanguage, target: 'completed' },
        NEXT: { actions: addLanguage, target: 'completed' },
      },
    },
    onboardingWhatYouWillLearn: {
      entry: omitIfNeeded('onboardingWhatYouWillLearn'),
      on: { OMIT_STATE: 'setRemindersToLearn', NEXT: 'setRemindersToLearn' },
    },
    onboardingPreparingExperience: {
      entry: omitIfNeeded('onboardingPreparingExperience'),
      on: {
        OMIT_STATE: { actions: addLanguage, target: 'completed' },
        NEXT: { actions: addLanguage, target: 'completed' },
      },
    },
    completed: { type: 'final' },
  },
});
