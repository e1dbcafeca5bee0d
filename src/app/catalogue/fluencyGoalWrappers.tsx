/*
 * Makes the fluency goal questions usable by themselves: each is wrapped in a component that keeps
 * the selected answer and hands it back as a prop. The remaining props are fixed, with no progress
 * and a next step that does nothing.
 */
import { type ComponentType, useState } from 'react';
import type { AskFluencyGoalProps } from '#/features/onboarding/fluencyGoals/AskFluencyGoalGenericScreenContent';
import {
  AskFluencyGoalForListentingScreenContent,
  AskFluencyGoalForReadingScreenContent,
  AskFluencyGoalForSpeakingScreenContent,
  AskFluencyGoalForWatchingTvScreenContent,
  AskFluencyGoalForWritingScreenContent,
} from '#/features/onboarding/fluencyGoals/fluencyGoalQuestions';
import { noop } from '#/ui-kit/noop';

/** Remembers the answer, as the screens around the questions do. */
const fluencyGoalWrapper = (Question: ComponentType<AskFluencyGoalProps>) => () => {
  const [selectedAnswer, setSelectedAnswer] = useState<string>();
  return (
    <Question
      langPairCode="en-US_ja-JP"
      progressPercentage={0}
      selectedAnswer={selectedAnswer}
      onNext={noop}
      onAnswerSelected={(answer) => {
        console.log(`[onAnswerSelected] answer = ${answer}`);
        // The question gets its selection only through the prop, so without this it would still be
        // given the old answer.
        setSelectedAnswer(answer);
      }}
    />
  );
};
/**
 * The wrapper is applied at module level because each call makes a new component type; a call
 * during rendering would remount the question and lose its answer.
 */
export const AskFluencyGoalForWatchingTvScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForWatchingTvScreenContent,
);
export const AskFluencyGoalForListentingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForListentingScreenContent,
);
export const AskFluencyGoalForReadingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForReadingScreenContent,
);
export const AskFluencyGoalForSpeakingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForSpeakingScreenContent,
);
export const AskFluencyGoalForWritingScreenContentWrapper = fluencyGoalWrapper(
  AskFluencyGoalForWritingScreenContent,
);
