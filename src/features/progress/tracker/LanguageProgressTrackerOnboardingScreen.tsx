/*
 * Leads the learner through an introduction and a series of questions on fluency goals, one at a
 * time. A state machine decides the order and holds the answers; the component maps the machine's
 * current state to the content to show and sends button presses and answers back as events. The
 * callbacks from the route go into the machine as input, so the component itself never calls them.
 */
import type { FluencyGoalCategory, LanguagePairCode } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { AskFluencyGoalProps } from '#/features/onboarding/fluencyGoals/AskFluencyGoalGenericScreenContent';
import { FluencyGoalsIntroScreenContent } from '#/features/onboarding/fluencyGoals/FluencyGoalsIntroScreenContent';
import {
  AskFluencyGoalForListentingScreenContent,
  AskFluencyGoalForReadingScreenContent,
  AskFluencyGoalForSpeakingScreenContent,
  AskFluencyGoalForWatchingTvScreenContent,
  AskFluencyGoalForWritingScreenContent,
} from '#/features/onboarding/fluencyGoals/fluencyGoalQuestions';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { Spinner } from '#/ui-kit/Spinner';
import { scale } from '#/ui-kit/scaling';
import { useBackButton } from '#/ui-kit/useBackButton';
import {
  languageProgressTrackerOnboardingMachine,
  type TrackerOnboardingInput,
} from './languageProgressTrackerOnboardingMachine';

/**
 * The percentage must not be 0: the rendering tests it for truth, and a question with 0 would show
 * the spinner instead.
 */
type Question = [
  goal: FluencyGoalCategory,
  Content: ComponentType<AskFluencyGoalProps>,
  progressPercentage: number,
];

/**
 * The keys must equal the machine's state names, and the goal in each entry is also the key under
 * which the machine's context holds the answer. A renamed state would not fail to compile here but
 * end in the spinner.
 */
const questions: Record<string, Question> = {
  selectWatchingTvFluencyGoal: [
    'watchingTvFluencyGoal',
    AskFluencyGoalForWatchingTvScreenContent,
    10,
  ],
  selectListeningFluencyGoal: [
    'listeningFluencyGoal',
    AskFluencyGoalForListentingScreenContent,
    30,
  ],
  selectReadingFluencyGoal: ['readingFluencyGoal', AskFluencyGoalForReadingScreenContent, 50],
  selectSpeakingFluencyGoal: ['speakingFluencyGoal', AskFluencyGoalForSpeakingScreenContent, 75],
  selectWritingFluencyGoal: ['writingFluencyGoal', AskFluencyGoalForWritingScreenContent, 90],
};

type Callbacks = Pick<TrackerOnboardingInput, 'onDismiss' | 'onFinish'>;

const Onboarding = ({
  langPairCode,
  ...callbacks
}: Callbacks & { langPairCode: LanguagePairCode }) => {
  // A device without a top inset reports 0, so the cross's position uses || to fall back to
  // scale(20); ?? would keep the 0.
  const { top } = useSafeAreaInsets();
  // The input is read when the machine is created; later changes to these props do not reach a
  // machine already running.
  const [{ context, value }, send] = useMachine(languageProgressTrackerOnboardingMachine, {
    input: { langPairCode, ...callbacks },
  });
  const goNext = () => send({ type: 'NEXT' });
  // Sent once after mounting, since send keeps its identity. A state that is neither a question
  // nor the introduction shows the spinner.
  useEffect(() => send({ type: 'INIT' }), [send]);

  // States without a question give an empty array and so three undefined values. In the rendering,
  // the goal as React key makes each question mount afresh, so no local state is carried over from
  // the one before.
  const [goal, Content, progressPercentage] = questions[value] ?? [];
  return (
    <View style={styles.screen}>
      <RoundCloseButton
        style={[styles.close, { top: top || scale(20) }]}
        onPress={() => send({ type: 'CANCEL' })}
      />
      {goal && Content && progressPercentage ? (
        <Content
          key={goal}
          langPairCode={langPairCode}
          selectedAnswer={context[goal]}
          progressPercentage={progressPercentage}
          onAnswerSelected={(answer) => send({ type: 'FLUENCY_GOAL_SELECTED', answer })}
          onNext={goNext}
        />
      ) : value === 'fluencyGoalsIntro' ? (
        <FluencyGoalsIntroScreenContent langPairCode={langPairCode} onNext={goNext} />
      ) : (
        <Spinner style={styles.spinner} />
      )}
    </View>
  );
};

/** Comes before the first visit to the progress tracker. The cross is the only way out. */
export const LanguageProgressTrackerOnboardingScreen = ({
  route,
}: {
  /**
   * Params may be absent; spreading undefined adds no props, and the machine then starts without
   * callbacks.
   */
  route: { params?: Callbacks };
}) => {
  // The machine needs a pair as input, so it is not mounted before one is set. The pair from the
  // store comes after the spread and wins over anything in the params.
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Returning true marks the back press as handled, so it does not leave the screen.
  useBackButton(() => true);
  return langPairCode ? <Onboarding {...route.params} langPairCode={langPairCode} /> : null;
};

/**
 * The cross is rendered before the content, so it needs the zIndex to stay above it and be
 * pressable.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  close: { position: 'absolute', right: 14, zIndex: 1 },
  spinner: { flex: 1, alignSelf: 'center', justifyContent: 'center' },
});
