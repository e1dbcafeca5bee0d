/*
 * Runs the language selection machine and shows the view that belongs to its current state. On
 * mount the screen sends INIT with what the visit needs; from then on WizardStep reads the state
 * and its context, turns each answer into an event, and the machine's next state brings the next
 * view. Steps with a view of their own are matched first, and all other states go to
 * SelectLanguageWizardScreenContent. Beside this, the screen watches whether a language that had
 * been disabled is enabled again.
 */
import type { FluencyGoalCategory } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { type ComponentType, useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { StateFrom } from 'xstate';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import {
  selectDisabledLanguages,
  selectEnabledLanguages,
  selectIsUserLanguageDisabled,
} from '#/state/realTimeConfigSelectors';
import { DoubleTapStop } from '#/ui-kit/DoubleTapStop';
import { useBackButton } from '#/ui-kit/useBackButton';
import type { AskFluencyGoalProps } from '../fluencyGoals/AskFluencyGoalGenericScreenContent';
import { FluencyGoalsIntroScreenContent } from '../fluencyGoals/FluencyGoalsIntroScreenContent';
import {
  AskFluencyGoalForListentingScreenContent,
  AskFluencyGoalForReadingScreenContent,
  AskFluencyGoalForSpeakingScreenContent,
  AskFluencyGoalForWatchingTvScreenContent,
  AskFluencyGoalForWritingScreenContent,
} from '../fluencyGoals/fluencyGoalQuestions';
import {
  logOnboardingVideoClosedEvent,
  logOnboardingVideoWatchedEvent,
} from '../onboardingTrackers';
import { HowDidYouHearPicker } from '../pickers/HowDidYouHearPicker';
import { LearnReasonsPicker } from '../pickers/LearnReasonsPicker';
import { WeekdaysToLearnPicker } from '../pickers/WeekdaysToLearnPicker';
import { OnboardingPreparingExperienceScreenContent } from '../steps/OnboardingPreparingExperienceScreenContent';
import { OnboardingVideoScreenContent } from '../steps/OnboardingVideoScreenContent';
import { OnboardingWhatYouWillLearn } from '../steps/OnboardingWhatYouWillLearn';
import type { LanguageSelectionEvent } from './languageSelectionContext';
import { languageSelectionMachine } from './languageSelectionMachine';
import { SelectLanguageWizardScreenContent } from './SelectLanguageWizardScreenContent';
import { getOnboardingProgress } from './stepRules';
import { useReturnFromDisabledLanguage } from './useReturnFromDisabledLanguage';

/**
 * With isChangingDifficulty the current pair must be among the enabled languages, or the screen
 * throws on mount. wasUserLanguageDisabled counts as false when left out.
 */
type SelectLanguageWizardParams = {
  isChangingDifficulty: boolean;
  /** Called once, when the learner has made all choices; it leads them on. */
  onFinish: () => void;
  wasUserLanguageDisabled?: boolean;
};

/**
 * Pairs the view that asks with the context key under which the earlier answer is found.
 */
type Question = {
  goal: FluencyGoalCategory;
  Question: ComponentType<AskFluencyGoalProps>;
};

/**
 * The keys are state names of the machine, so renaming a state means renaming its key; without a
 * match the step falls to the last view in WizardStep. In selectReadingFluencyGoal, for example,
 * the goal is readingFluencyGoal, so context.readingFluencyGoal is shown as the selected answer.
 */
const fluencyGoalQuestions: Partial<Record<string, Question>> = {
  selectWatchingTvFluencyGoal: {
    goal: 'watchingTvFluencyGoal',
    Question: AskFluencyGoalForWatchingTvScreenContent,
  },
  selectListeningFluencyGoal: {
    goal: 'listeningFluencyGoal',
    Question: AskFluencyGoalForListentingScreenContent,
  },
  selectReadingFluencyGoal: {
    goal: 'readingFluencyGoal',
    Question: AskFluencyGoalForReadingScreenContent,
  },
  selectSpeakingFluencyGoal: {
    goal: 'speakingFluencyGoal',
    Question: AskFluencyGoalForSpeakingScreenContent,
  },
  selectWritingFluencyGoal: {
    goal: 'writingFluencyGoal',
    Question: AskFluencyGoalForWritingScreenContent,
  },
};

/**
 * Handed to the preparing step as its duration, 4.5 seconds; the wizard moves on when that view
 * calls onClose.
 */
const PREPARING_MS = 4500;

type StepProps = {
  state: StateFrom<typeof languageSelectionMachine>;
  send: (event: LanguageSelectionEvent) => void;
};

/**
 * Goes through the steps from top to bottom and returns the first match. A step that needs a pair
 * while no language is selected matches nothing here and ends in the last view, which shows its
 * loading cover.
 */
const WizardStep = ({ state, send }: StepProps) => {
  const disabledLanguages = useSelector(selectDisabledLanguages);
  const enabledLanguages = useSelector(selectEnabledLanguages);
  const { context, value: step } = state;
  const progressPercentage = getOnboardingProgress({ context, state: step });
  const goNext = () => send({ type: 'NEXT' });

  // Taken from the machine's context and not from the store, where the pair may still be another
  // one or missing.
  const selectedPair = context.selectedLanguage?.code;
  // Works because the state value is a plain string; a nested state would give an object, which
  // can't be used as a key here.
  const question = fluencyGoalQuestions[step];
  if (question && selectedPair) {
    return (
      <question.Question
        langPairCode={selectedPair}
        progressPercentage={progressPercentage}
        selectedAnswer={context[question.goal]}
        onAnswerSelected={(answer) => send({ type: 'FLUENCY_GOAL_SELECTED', answer })}
        onNext={goNext}
      />
    );
  }
  if (step === 'fluencyGoalsIntro' && selectedPair) {
    return <FluencyGoalsIntroScreenContent langPairCode={selectedPair} onNext={goNext} />;
  }
  // Without canNavigateBack the picker gets no onBack, so it has nothing to call for leaving.
  if (step === 'learnReasons' && selectedPair) {
    return (
      <LearnReasonsPicker
        langPairCode={selectedPair}
        progressPercentage={progressPercentage}
        onBack={context.canNavigateBack ? () => send({ type: 'BACK' }) : undefined}
        onNext={(learnReasons) => send({ type: 'LEARN_REASONS_SELECTED', learnReasons })}
      />
    );
  }
  // From here on the steps don't depend on the pair and are shown even when no language is
  // selected.
  if (step === 'selectDaysOfTheWeekToStudy') {
    return (
      <WeekdaysToLearnPicker
        progressPercentage={progressPercentage}
        onNext={(weekdays) => send({ type: 'WEEKDAYS_TO_STUDY_SELECTED', weekdays })}
      />
    );
  }
  if (step === 'howDidYouHear') {
    return (
      <HowDidYouHearPicker
        progressPercentage={progressPercentage}
        onNext={(option) => send({ type: 'HOW_DID_YOU_HEAR_SELECTED', option })}
      />
    );
  }
  if (step === 'onboardingVideo') {
    return (
      <OnboardingVideoScreenContent
        onClose={(wasWatched) => {
          // Exactly one of the two events is logged, and the wizard goes on in both cases.
          if (wasWatched) logOnboardingVideoWatchedEvent();
          else logOnboardingVideoClosedEvent();
          goNext();
        }}
      />
    );
  }
  if (step === 'onboardingWhatYouWillLearn') {
    return <OnboardingWhatYouWillLearn onContinue={goNext} />;
  }
  if (step === 'onboardingPreparingExperience') {
    return (
      <OnboardingPreparingExperienceScreenContent durationMS={PREPARING_MS} onClose={goNext} />
    );
  }
  // langPairCode is the pair from before this visit, unlike selectedPair above. The callbacks do
  // no more than send one event each; which step follows is up to the machine.
  return (
    <SelectLanguageWizardScreenContent
      state={state}
      enabledLanguages={enabledLanguages}
      disabledLanguages={disabledLanguages}
      langPairCode={context.previouslySelectedLangPairCode}
      progressPercentage={progressPercentage}
      selectedMinutesToStudyPerDay={context.selectedMinutesToStudyPerDay}
      selectedRemindersTime={context.selectedRemindersTime}
      onLanguageSelected={(language) => send({ type: 'LANGUAGE_SELECTED', language })}
      onSelectLanguageBack={context.canNavigateBack ? () => send({ type: 'BACK' }) : undefined}
      onUserLanguageLevelSelected={(userLevel) =>
        send({ type: 'USER_LANGUAGE_LEVEL_SELECTED', userLevel })
      }
      onUserPronunciationLevelSelected={(pronunciationLevel, userLevel) =>
        send({ type: 'USER_PRONUNCIATION_LEVEL_SELECTED', pronunciationLevel, userLevel })
      }
      onMinutesToStudyPerDaySelected={(selectedMinutesToStudyPerDay) =>
        send({ type: 'MINUTES_TO_STUDY_PER_DAY_SELECTED', selectedMinutesToStudyPerDay })
      }
      onTimeToStudyPerDayNext={goNext}
      onSetReminders={(selectedRemindersTime) =>
        send({ type: 'SET_REMINDERS_TIME', selectedRemindersTime })
      }
      onSetRemindersContinue={goNext}
      onSkipSettingReminders={() => send({ type: 'SKIP_SETTING_REMINDERS' })}
      onPermissionsRetrieved={(permissions) =>
        send({ type: 'NOTIFICATION_PERMISSIONS_RETRIEVED', permissions })
      }
    />
  );
};

/** Leads through the choice of a language and what belongs to it, whoever opened it. */
export const SelectLanguageWizardScreen = ({
  route: { params },
}: {
  route: { params: SelectLanguageWizardParams };
}) => {
  const { isChangingDifficulty, onFinish, wasUserLanguageDisabled = false } = params;
  // The machine lives as long as this screen is mounted, so opening the wizard anew starts it from
  // its beginning.
  const [state, send] = useMachine(languageSelectionMachine);
  const enabledLanguages = useSelector(selectEnabledLanguages);
  const isUserLanguageDisabled = useSelector(selectIsUserLanguageDisabled);
  const currentPair = useSelector(selectUserLanguagePairCode);

  // The empty dependency list makes this run once, with the values of the first render. A later
  // change of the enabled languages thus doesn't send INIT again and throw the learner back.
  useEffect(() => {
    // Looked up only for a change of difficulty; in other visits INIT carries no language.
    const language = isChangingDifficulty
      ? enabledLanguages.find(({ code }) => code === currentPair)
      : undefined;
    // Stops before INIT, so the machine never starts a change of difficulty without the language
    // it is about.
    if (isChangingDifficulty && !language) {
      throw new Error('Changing difficulty without an enabled language');
    }
    // send travels in the event because the initial context holds one that throws.
    send({ type: 'INIT', isChangingDifficulty, language, onFinish, send, wasUserLanguageDisabled });
  }, []);

  // Needs both conditions: the wizard was opened for a disabled language, and that language is no
  // longer disabled. While it stays disabled nothing is sent, and an ordinary visit never sends
  // this. Effects run in the order they are written, so on mount INIT still goes first.
  useEffect(() => {
    if (wasUserLanguageDisabled && !isUserLanguageDisabled) send({ type: 'GO_HOME_AND_RESET' });
  }, [wasUserLanguageDisabled, isUserLanguageDisabled, send]);
  // XState sets the status to done once the machine has reached its final state.
  useReturnFromDisabledLanguage({
    wasUserLanguageDisabled,
    isUserLanguageDisabled,
    isCompleted: state.status === 'done',
  });

  // The flag is reversed because React Native's back handlers take true to mean that the press has
  // been dealt with: true holds the learner here, false lets the press through.
  useBackButton(() => !state.context.canNavigateBack);

  // The key changes with the state, so React mounts a fresh DoubleTapStop at each new step, while
  // renders within one step keep the same one.
  return (
    <>
      <WizardStep state={state} send={send} />
      <DoubleTapStop key={state.value} />
    </>
  );
};
