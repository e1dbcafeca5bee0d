/*
 * Picks the random decoration of grammar topics: a drawing for each title and a pair of gradient
 * colors by level. Drawings are dealt over a whole list at once, so neighbors differ, while each
 * gradient is picked on its own and may repeat from one topic to the next. Both functions use
 * Math.random and remember nothing, so a caller that wants a steady look across renders has to
 * keep the results.
 */
import { GrammarGuidePuzzle1Svg } from '#/ui-kit/drawings/GrammarGuidePuzzle1Svg';
import { GrammarGuidePuzzle2Svg } from '#/ui-kit/drawings/GrammarGuidePuzzle2Svg';
import { GrammarGuidePuzzle3Svg } from '#/ui-kit/drawings/GrammarGuidePuzzle3Svg';
import { GrammarGuidePuzzle4Svg } from '#/ui-kit/drawings/GrammarGuidePuzzle4Svg';
import type { GrammarTopic } from './grammarTopic';

/**
 * The order here has no effect on the outcome, as dealDrawings shuffles it, but the length sets
 * how soon a drawing repeats. The list must not be empty, or the remainder taken in dealDrawings
 * would be NaN.
 */
const drawings = [
  GrammarGuidePuzzle1Svg,
  GrammarGuidePuzzle2Svg,
  GrammarGuidePuzzle3Svg,
  GrammarGuidePuzzle4Svg,
];
/**
 * Derived from the array, so a drawing added there is covered without a change here.
 */
type Drawing = (typeof drawings)[number];

/** The four drawings in a random order, in turn along the topics, by the titles of these. */
export const dealDrawings = (topics: readonly GrammarTopic[]): Map<string, Drawing> => {
  // Each drawing gets its random number before the sort, so the comparator sees fixed values;
  // drawing new numbers inside the comparator would give contradictory answers and a skewed order.
  // The map call also builds a new array, which leaves the shared drawings list unsorted.
  const order = drawings
    .map((drawing) => ({ drawing, place: Math.random() }))
    .sort((left, right) => left.place - right.place);
  // The remainder wraps around after the last drawing: with four of them, topics 0 and 4 get the
  // same one, and topics 3 and 4 get different ones. An empty list gives an empty map, and if two
  // topics share a title, the later one overwrites the earlier.
  return new Map(
    topics.map(({ title }, index) => [title, order[index % order.length]!.drawing] as const),
  );
};

/**
 * Using satisfies makes the compiler demand an entry for each level and reject unknown ones. It
 * checks only for lists of strings, so keeping two colors in each inner list is up to whoever
 * edits them.
 */
const gradients = {
  Beginner: [
    ['#ff5858', '#ffc8c8'],
    ['#595cff', '#c6f8ff'],
    ['#f492f0', '#a18dce'],
    ['#f9b16e', '#f68080'],
    ['#392d69', '#b57bee'],
  ],
  Intermediate: [
    ['#f40752', '#f9ab8f'],
    ['#1c3e35', '#99f2d1'],
    ['#fc4778', '#3952f5'],
    ['#3e196e', '#d46c76'],
    ['#f97d5b', '#f9a87b'],
  ],
  Advanced: [
    ['#f4d941', '#ec8235'],
    ['#2c6cbc', '#71c3f7'],
    ['#434343', '#000000'],
    ['#239eab', '#74deee'],
    ['#7277f1', '#ed71ad'],
  ],
} satisfies Record<GrammarTopic['level'], string[][]>;

/**
 * Returns the very array stored in the table, not a copy, so a caller that changed it would change
 * the gradient for later picks too.
 */
export const pickGradient = (level: GrammarTopic['level']): string[] => {
  const pairs = gradients[level];
  // Math.random stays below 1, so the index stays below the length: with five pairs, 0.5 gives
  // index 2 and 0.99 gives index 4. An empty level list would yield undefined in spite of the
  // assertion.
  return pairs[Math.floor(Math.random() * pairs.length)]!;
};
