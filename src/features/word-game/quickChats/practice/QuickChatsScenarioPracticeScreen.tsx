/*
 * Leads through a scenario: reading it, three questions, and the closing view. A state machine
 * holds the step, the score and the positions already used; the screen draws the view named after
 * the current state and turns what happens in it into events. The callbacks from the route are
 * handed to the machine and not called here, so leaving and counting a practice are decided there
 * as well.
 */
import { useMachine } from '@xstate/react';
import { StyleSheet, View } from 'react-native';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { FillInTheBlankQuestionView } from './FillInTheBlankQuestionView';
import { ListenToTheAudioAndPick } from './ListenToTheAudioAndPick';
import { PracticeCompletedView } from './PracticeCompletedView';
import type { QuickChatsScenarioInfo } from './quickChatsScenarioInfo';
import { quickChatsScenarioPracticeMachine } from './quickChatsScenarioPracticeMachine';
import { ScenarioIntro } from './ScenarioIntro';
import { SlideIn } from './SlideIn';
import { TapTheOptionsInCorrectOrderQuestionView } from './TapTheOptionsInCorrectOrderQuestionView';

const LONGEST_TITLE = 16;
const SHOWN_OF_LONGER_TITLE = 17;

/**
 * A title of 16 characters stays whole. A longer one keeps its first 17 and gets the dots, so 20
 * characters become 17 and " ...".
 */
const shortenTitle = (title: string) =>
  title.length > LONGEST_TITLE ? `${title.slice(0, SHOWN_OF_LONGER_TITLE)} ...` : title;

export type QuickChatsScenarioPracticeParams = {
  scenario: QuickChatsScenarioInfo;
  onBack: () => void;
  onBackToQuickChats: () => void;
  /**
   * The opener binds the scenario's id into this, so nothing has to be passed.
   */
  onPracticeCompletion: () => void;
};

type Props = { route: { params: QuickChatsScenarioPracticeParams } };

/** A dialogue to read and hear, and then three questions about it. */
export const QuickChatsScenarioPracticeScreen = ({
  route: {
    params: { scenario, ...callbacks },
  },
}: Props) => {
  const { messages, title } = scenario;
  // The input is taken when the machine starts, so callbacks that change in a later render don't
  // reach it.
  const [state, send] = useMachine(quickChatsScenarioPracticeMachine, { input: callbacks });
  const { correctlyAnswered, currentFlowPracticeStartingPositionsUsed } = state.context;
  // The header shows a back button in the intro and a cross during the questions. The closing view
  // has neither, as its own two buttons lead on.
  const isIntro = state.matches('intro');
  const isComplete = state.matches('practiceComplete');

  // It mounts after the header, so it is asked first.
  useBackButton(() => true);

  const questionProps = {
    messages,
    usedPositions: currentFlowPracticeStartingPositionsUsed,
    onContinue: (isRight: boolean, messageStartingPositionUsed: number) => {
      // Sent before CONTINUE, so that the score is complete when the practice moves on and the
      // closing view reads it. A wrong answer sends CONTINUE alone.
      if (isRight) send({ type: 'INCREMENT_CORRECT_ANSWER_COUNT' });
      send({ type: 'CONTINUE', messageStartingPositionUsed });
    },
  };
  // Serves both the intro's button and another round from the closing view.
  const startPractice = () => send({ type: 'START_PRACTICE' });
  // The keys must be the machine's state names, because the view is looked up by state.value; a
  // new state needs its entry here. They are functions so that just the current view is built. The
  // same value is the key of SlideIn, so each change of state mounts a fresh view and no answer is
  // carried over.
  const views = {
    intro: () => <ScenarioIntro messages={messages} onPractice={startPractice} />,
    fillInTheBlankQuestion: () => <FillInTheBlankQuestionView {...questionProps} />,
    listenToTheAudioAndPickCorrectResponse: () => <ListenToTheAudioAndPick {...questionProps} />,
    tapOptionsInCorrectToMatchWhatYouHear: () => (
      <TapTheOptionsInCorrectOrderQuestionView
        {...questionProps}
        onFirstWrongPlacement={() => send({ type: 'SHOW_INCORRECTLY_PLACED_WORD_TIP' })}
      />
    ),
    // The closing view reports its mount, and as it is mounted anew after every round, each
    // completed practice is reported once.
    practiceComplete: () => (
      <PracticeCompletedView
        correctlyAnswered={correctlyAnswered}
        messages={messages}
        onShown={() => send({ type: 'ON_PRACTICE_COMPLETE' })}
        onPracticeAgain={startPractice}
        onBackToQuickChats={() => send({ type: 'ON_BACK_TO_QUICK_CHATS' })}
      />
    ),
  };

  return (
    <NotchAwareFullView topNotchBackgroundColor={palette.white}>
      <MainHeader
        shouldCenterText
        backgroundColor={palette.white}
        routeName="QuickChatsScenarioPractice"
        showBackButton={isIntro}
        showCrossButton={!isIntro && !isComplete}
        text={shortenTitle(title)}
        useInsets={false}
        onBackOrCrossButtonPressed={() => send({ type: 'GO_BACK' })}
      />
      <View style={styles.view}>
        <SlideIn key={state.value}>{views[state.value]()}</SlideIn>
      </View>
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
