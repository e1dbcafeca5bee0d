/*
 * Leads through a practice: intro, three questions in a fixed order, then the end, from where it
 * can start again. The views send the events. CONTINUE moves on and records the position just
 * used, so that later questions can avoid it, while right answers are counted by an event of their
 * own. What happens outside the practice goes through the callbacks given as input.
 */
import { assign, setup } from 'xstate';
import { openIncorrectlyPlaceWordUserGuidance } from '../openIncorrectlyPlaceWordUserGuidance';

type Callbacks = {
  onBack?: () => void;
  onBackToQuickChats?: () => void;
  onPracticeCompletion?: () => void;
};

/**
 * The callbacks live in the context because the actions reach them from there.
 */
type Context = Callbacks & {
  correctlyAnswered: number;
  /** Where in the dialogue the questions of this practice began. */
  currentFlowPracticeStartingPositionsUsed: number[];
};

/**
 * CONTINUE alone carries data, which is why recordPosition checks the type before it reads the
 * position.
 */
type Events =
  | { type: 'CONTINUE'; messageStartingPositionUsed: number }
  | {
      type:
        | 'START_PRACTICE'
        | 'INCREMENT_CORRECT_ANSWER_COUNT'
        | 'SHOW_INCORRECTLY_PLACED_WORD_TIP'
        | 'ON_PRACTICE_COMPLETE'
        | 'ON_BACK_TO_QUICK_CHATS'
        | 'GO_BACK';
    };

/**
 * Serves both the first context and each restart. The array in it is shared, so it must not be
 * changed in place; recordPosition builds a new one.
 */
const NEW_PRACTICE = { correctlyAnswered: 0, currentFlowPracticeStartingPositionsUsed: [] };

/**
 * Used from the intro and from the end, so both ways in clear the count and the positions.
 */
const START_PRACTICE = {
  target: 'fillInTheBlankQuestion',
  actions: 'assignStartPracticeContext',
} as const;
/**
 * Has no target: counting leaves the question on the screen until CONTINUE.
 */
const INCREMENT_CORRECT_ANSWER_COUNT = { actions: 'countRightAnswer' } as const;

/** Three questions about a dialogue, as often as the learner likes. */
export const quickChatsScenarioPracticeMachine = setup({
  types: { context: {} as Context, events: {} as Events, input: {} as Callbacks },
  actions: {
    assignStartPracticeContext: assign(NEW_PRACTICE),
    countRightAnswer: assign({
      correctlyAnswered: ({ context }) => context.correctlyAnswered + 1,
    }),
    recordPosition: assign(({ context, event }) =>
      event.type === 'CONTINUE'
        ? {
            currentFlowPracticeStartingPositionsUsed: [
              ...context.currentFlowPracticeStartingPositionsUsed,
              event.messageStartingPositionUsed,
            ],
          }
        : {},
    ),
    showIncorrectlyPlacedWordGuidance: openIncorrectlyPlaceWordUserGuidance,
    // Any callback may be left out; then the event simply has no effect.
    markPracticeCompletion: ({ context }) => context.onPracticeCompletion?.(),
    backToQuickChats: ({ context }) => context.onBackToQuickChats?.(),
    leaveFlowOnBackPress: ({ context }) => context.onBack?.(),
  },
}).createMachine({
  id: 'quickChatsScenarioPracticeMachine',
  // Input is read once, when the actor is created, so callbacks passed later are not seen.
  context: ({ input }) => ({ ...input, ...NEW_PRACTICE }),
  initial: 'intro',
  on: { GO_BACK: { actions: 'leaveFlowOnBackPress' } },
  states: {
    intro: { on: { START_PRACTICE } },
    fillInTheBlankQuestion: {
      on: {
        INCREMENT_CORRECT_ANSWER_COUNT,
        CONTINUE: {
          target: 'listenToTheAudioAndPickCorrectResponse',
          actions: 'recordPosition',
        },
      },
    },
    listenToTheAudioAndPickCorrectResponse: {
      on: {
        INCREMENT_CORRECT_ANSWER_COUNT,
        CONTINUE: {
          target: 'tapOptionsInCorrectToMatchWhatYouHear',
          actions: 'recordPosition',
        },
      },
    },
    tapOptionsInCorrectToMatchWhatYouHear: {
      on: {
        INCREMENT_CORRECT_ANSWER_COUNT,
        SHOW_INCORRECTLY_PLACED_WORD_TIP: { actions: 'showIncorrectlyPlacedWordGuidance' },
        CONTINUE: { target: 'practiceComplete', actions: 'recordPosition' },
      },
    },
    practiceComplete: {
      on: {
        START_PRACTICE,
        ON_PRACTICE_COMPLETE: { actions: 'markPracticeCompletion' },
        ON_BACK_TO_QUICK_CHATS: { actions: 'backToQuickChats' },
      },
    },
  },
});
