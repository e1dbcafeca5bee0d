/*
 * Builds the five fluency question screens from one shared layout. Each fixes a category, which
 * picks the answers, and a look, made of the translation prefix and two colours; the caller
 * supplies only the language, selection, progress and callbacks.
 */
import type { FluencyGoalCategory } from '@tavrel/models';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';
import {
  AskFluencyGoalGenericScreenContent,
  type AskFluencyGoalProps,
} from './AskFluencyGoalGenericScreenContent';
import { availableFluencyGoalAnswers } from './fluencyGoalAnswers';

/**
 * Taken from the layout's own props, so a change of their types there is checked here too.
 */
type Look = Pick<
  Parameters<typeof AskFluencyGoalGenericScreenContent>[0],
  'translationPrefix' | 'headerBackgroundColor' | 'selectedAnswerBackgroundColor'
>;

/**
 * Call this at module level, not while rendering: each call returns a new component, and React
 * would remount the screen. The look and the answers are spread after the props, so a caller can't
 * override them.
 */
const askFluencyGoal =
  (category: FluencyGoalCategory, look: Look) => (props: AskFluencyGoalProps) => (
    <AskFluencyGoalGenericScreenContent
      {...props}
      {...look}
      availableAnswers={availableFluencyGoalAnswers[category]}
    />
  );

export const AskFluencyGoalForWatchingTvScreenContent = askFluencyGoal('watchingTvFluencyGoal', {
  translationPrefix: 'ASK_FLUENCY_GOAL_FOR_WATCHING_TV',
  headerBackgroundColor: palette.pastel_green,
  selectedAnswerBackgroundColor: palette.green_100,
});

export const AskFluencyGoalForListentingScreenContent = askFluencyGoal('listeningFluencyGoal', {
  translationPrefix: 'ASK_FLUENCY_GOAL_FOR_LISTENING',
  headerBackgroundColor: palette.cream_can,
  selectedAnswerBackgroundColor: colorNames.cream_brulee,
});

/**
 * The header and the selected answer share one colour here.
 */
export const AskFluencyGoalForReadingScreenContent = askFluencyGoal('readingFluencyGoal', {
  translationPrefix: 'ASK_FLUENCY_GOAL_FOR_READING',
  headerBackgroundColor: colorNames.solitude,
  selectedAnswerBackgroundColor: colorNames.solitude,
});

export const AskFluencyGoalForSpeakingScreenContent = askFluencyGoal('speakingFluencyGoal', {
  translationPrefix: 'ASK_FLUENCY_GOAL_FOR_SPEAKING',
  headerBackgroundColor: palette.cream_can,
  selectedAnswerBackgroundColor: colorNames.cream_brulee,
});

export const AskFluencyGoalForWritingScreenContent = askFluencyGoal('writingFluencyGoal', {
  translationPrefix: 'ASK_FLUENCY_GOAL_FOR_WRITING',
  headerBackgroundColor: colorNames.magic_mint,
  selectedAnswerBackgroundColor: palette.green_100,
});
