/*
 * Decides from the wizard's context which steps a learner sees. The same rules serve two readers:
 * the machine's entry actions, which skip a step by sending OMIT_STATE, and the progress figure,
 * which counts only the steps that apply. The rules hold no state, so an answer can change as the
 * context fills.
 */
import { Level } from '@tavrel/models/levels';
import { getShouldShowWhatTheyCanLearnOnboardingScreen } from '#/services/remoteConfigFlags';
import type { LanguageSelectionContext } from './languageSelectionContext';

type Rule = (context: LanguageSelectionContext) => boolean;

/** Whether the learner had no language when the wizard started. */
export const isInitialOnboarding: Rule = ({ previouslySelectedLangPairCode }) =>
  !previouslySelectedLangPairCode;

const unlessChangingDifficulty: Rule = ({ isChangingDifficulty }) => !isChangingDifficulty;

/** When each step is shown; a step that isn't listed always is. */
const stepRules = {
  learnReasons: unlessChangingDifficulty,
  // The level step sets a Beginner's pronunciation level to Beginner as well, so skipping this
  // question leaves no gap. A level not yet chosen counts as shown.
  selectUserPronunciationLevel: ({ userLevel }) => userLevel !== Level.Beginner,
  selectDaysOfTheWeekToStudy: (context) =>
    unlessChangingDifficulty(context) && !context.hasSetWeekdaysToStudy,
  selectMinutesToStudyPerDay: isInitialOnboarding,
  setRemindersToLearn: isInitialOnboarding,
  howDidYouHear: (context) => unlessChangingDifficulty(context) && isInitialOnboarding(context),
  fluencyGoalsIntro: unlessChangingDifficulty,
  selectWatchingTvFluencyGoal: unlessChangingDifficulty,
  selectListeningFluencyGoal: unlessChangingDifficulty,
  selectReadingFluencyGoal: unlessChangingDifficulty,
  selectSpeakingFluencyGoal: unlessChangingDifficulty,
  selectWritingFluencyGoal: unlessChangingDifficulty,
  nearTermGoals: isInitialOnboarding,
  onboardingVideo: isInitialOnboarding,
  // The flag is read on entry to the step, and only for a learner without a previous language.
  onboardingWhatYouWillLearn: (context) =>
    isInitialOnboarding(context) && getShouldShowWhatTheyCanLearnOnboardingScreen(),
  onboardingPreparingExperience: isInitialOnboarding,
} satisfies Record<string, Rule>;

/**
 * The own-property check keeps inherited names such as 'toString' from passing as rules.
 */
const findRule = (step: string): Rule | undefined =>
  Object.hasOwn(stepRules, step) ? stepRules[step as keyof typeof stepRules] : undefined;

/** The entry action of a step: passes on at once to the next step where this one isn't shown. */
export const getOmitStateIfNeededProcedure = (step: string) => {
  const isShown = findRule(step);
  // Here a missing rule is an error, while the progress below takes it to mean that the step is
  // shown.
  if (!isShown) throw new Error(`No state check set for ${step}`);
  return (context: LanguageSelectionContext): void => {
    if (!isShown(context)) context.send({ type: 'OMIT_STATE' });
  };
};

const stepsWithProgress = ['selectUserLanguageLevel', 'selectUserPronunciationLevel'];

/** In percent. */
export const getOnboardingProgress = ({
  context,
  state,
}: {
  context: LanguageSelectionContext;
  state: string;
}): number => {
  // selectUserLanguageLevel has no rule and so always stays in, which keeps the divisor below from
  // being zero.
  const steps = stepsWithProgress.filter((step) => findRule(step)?.(context) ?? true);
  // With two steps the first gives 0 and the second 100 * 1 / 2 = 50. A state outside the list has
  // index -1, which would give -50 and is raised to 0.
  return Math.max(0, (100 * steps.indexOf(state)) / steps.length);
};
