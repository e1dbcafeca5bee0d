/*
 * Lists the answers for each fluency goal category. The satisfies check demands a list for each
 * category, while the const assertion keeps the exact strings as types.
 */
import type { FluencyGoalCategory } from '@tavrel/models';

/**
 * Closes each list. Like the other answers it is also part of a translation key, so renaming one
 * means renaming its text.
 */
const NO_GOAL = 'DONT_CARE_OR_NOT_A_GOAL';

/** From the least to the most, as the learner sees them. */
export const availableFluencyGoalAnswers = {
  watchingTvFluencyGoal: [
    'FOLLOW_SHORT_PHRASES_SPOKEN_SLOWLY',
    'IDENTIFY_MAIN_POINTS',
    'FOLLOW_TV_MEDIA_WITH_STRAIGHTFORWARD_LANGUAGE',
    NO_GOAL,
  ],
  listeningFluencyGoal: [
    'UNDERSTAND_SHORT_INSTRUCTIONS',
    'UNDERSTAND_MAIN_POINTS',
    'FOLLOW_DETAILED_INSTRUCTIONS',
    NO_GOAL,
  ],
  readingFluencyGoal: [
    'FOLLOW_SHORT_SIMPLE_DIRECTIONS',
    'UNDERSTAND_EVERYDAY_SIGNS',
    'UNDERSTAND_EVERYDAY_MEDIA',
    NO_GOAL,
  ],
  speakingFluencyGoal: [
    'MAKE_BASIC_INTRODUCTIONS',
    'PARTICIPATE_IN_SHORT_CONVERSATIONS',
    'HOLD_EVERYDAY_CONVERSATIONS',
    NO_GOAL,
  ],
  writingFluencyGoal: [
    'WRITE_SHORT_SIMPLE_MESSAGES',
    'WRITE_MESSAGES_ABOUT_NEWS',
    'WRITE_ABOUT_PERSONAL_THINGS',
    NO_GOAL,
  ],
} as const satisfies Record<FluencyGoalCategory, readonly string[]>;
