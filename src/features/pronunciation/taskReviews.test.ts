/*
 * Checks after which items of a lesson a mini review opens, with which cards and which prompt.
 * Each table row lists the expected outcome for every item in turn, written as a short string by
 * describeReview. A spy on navigation catches the review's parameters in the shared variable
 * opened, so no screen is rendered. setUp must run first in each test, as it starts the store and
 * installs that spy.
 */
import type { BasicsOfSpellingTask, MinimalPairFlashcard, MinimalPairTask } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import {
  goToBasicsOfSpellingReviewSessionIfNeeded,
  type TaskWord,
} from './basicsOfSpelling/basicsOfSpellingReview';
import { goToEarTrainingReviewSessionIfNeeded } from './earTraining/earTrainingReview';
import type { PronunciationReviewParams } from './miniReview/PronunciationReviewScreen';

const image = { url: 'https://pictures.test/1.svg' };
/**
 * Ids follow the position, so createWords(2) gives w0 and w1, each with one image.
 */
const createWords = (count: number): TaskWord[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `w${index}`,
    images: [image],
    known_txt: 'known',
    learn_txt: `word ${index}`,
  }));

/**
 * Card ids tell which word they belong to: word 2 gets cards 20, 21 and 22. The expected reviews
 * below show just two of the three, such as "20 21". The cast lets the task leave out fields that
 * these tests don't need.
 */
const createSpellingTask = (id: number, words: TaskWord[], cardsPerWord = 3) =>
  ({
    id,
    name: 'Task',
    type: 'PRONOUNCE',
    data: {
      flashcards: words.flatMap((word, index) =>
        Array.from({ length: cardsPerWord }, (_, card) => ({
          id: index * 10 + card,
          type: 'SPELLING',
          word_learn_id: word.id,
        })),
      ),
      words,
    },
  }) as unknown as BasicsOfSpellingTask;

/**
 * Parameters of the last review opened, or undefined if none was opened since describeReview last
 * cleared it.
 */
let opened: PronunciationReviewParams | undefined;
const setUp = (areReviewsEnabled: boolean) => {
  const { store } = startAppStore();
  store.dispatch(
    updateUserLocalPreferences({ reviewsDuringPronunciationLessonsEnabled: areReviewsEnabled }),
  );
  // Records the parameters in place of navigating; the route name is ignored.
  jest.spyOn(navigationApi, 'navigate').mockImplementation((_, ...[params]: unknown[]) => {
    opened = params as PronunciationReviewParams;
  });
};

/** What comes after an item: the prompt's type, "-" for cards without a prompt, "" for no review. */
const describeReview = (go: (onComplete: () => void) => void) => {
  // Cleared first, or the review of an earlier item would be taken for this one's.
  opened = undefined;
  const onComplete = jest.fn();
  go(onComplete);
  // The lesson must go on exactly once: at once when there is no review, and not yet when one has
  // been opened, since the review then has to finish first.
  expect(onComplete).toHaveBeenCalledTimes(opened ? 0 : 1);
  if (!opened) return '';
  // The cast is needed because TypeScript still takes opened for undefined: it doesn't see that go
  // has set it through the spy.
  const { hasInitialScreen, promptType, review } = opened as PronunciationReviewParams;
  const ids = review.flashcards.map(({ id }) => id);
  return `${hasInitialScreen ? promptType : '-'}: ${ids.join(' ')}`;
};

// Columns: name, task id, whether reviews are enabled, number of words, and the outcome after each
// word. With reviews off, the first task of eight words still stops three times: after word 0,
// after word 5, and after word 7. The stop after word 5 shows cards 10 and 11, those of the first
// word since the last review. With one word the prompt is 0, so being first counts before being
// last.
test.each([
  [
    'the first task',
    1,
    true,
    8,
    ['0: 0 1', '-: 10 11', '-: 20 21', '-: 30 31', '-: 40 41', '1: 50 51', '-: 60 61', '2: 70 71'],
  ],
  [
    'the first task without reviews',
    1,
    false,
    8,
    ['0: 0 1', '', '', '', '', '1: 10 11', '', '2: 70 71'],
  ],
  ['a first task of six words', 1, false, 6, ['0: 0 1', '', '', '', '', '2: 50 51']],
  ['a first task of one word', 1, false, 1, ['0: 0 1']],
  [
    'another task',
    3,
    true,
    6,
    ['0: 0 1', '-: 10 11', '-: 20 21', '-: 30 31', '1: 40 41', '2: 50 51'],
  ],
  ['another task without reviews', 3, false, 3, ['', '', '']],
])('spelling, %s', (_, taskId, areReviewsEnabled, count, expected) => {
  setUp(areReviewsEnabled);
  const currentItems = createWords(count);
  const task = createSpellingTask(taskId, currentItems);
  // No review yet; -1 lies just before the first word.
  let lastReviewed = -1;
  // Words must be visited in order, since each call depends on where the last review took place.
  const reviews = currentItems.map((_word, currentItemIndex) => {
    const result = describeReview((onComplete) =>
      goToBasicsOfSpellingReviewSessionIfNeeded({
        currentItemIndex,
        currentItems,
        lastReviewOccurredAtWordPosition: lastReviewed,
        onAbort: jest.fn(),
        onComplete,
        task,
      }),
    );
    // Moves only when a review was opened. With reviews off it stays at 0 through words 1 to 4,
    // which is why word 5 goes back to cards 10 and 11.
    if (result) lastReviewed = currentItemIndex;
    return result;
  });
  expect(reviews).toEqual(expected);
});

test('a word without cards is not reviewed, since such a review could never end', () => {
  setUp(true);
  const currentItems = createWords(1);
  // The same first word with cards would be reviewed, as the table above shows, so the missing
  // cards alone make the difference here.
  const task = createSpellingTask(1, currentItems, 0);
  const go = (onComplete: () => void) =>
    goToBasicsOfSpellingReviewSessionIfNeeded({
      currentItemIndex: 0,
      currentItems,
      lastReviewOccurredAtWordPosition: -1,
      onAbort: jest.fn(),
      onComplete,
      task,
    });
  expect(describeReview(go)).toBe('');
});

// Here each pair has a single card, whose id is its position. With reviews off, task 2 still stops
// after the first and the last pair, while task 4 doesn't stop at all.
test.each([
  ['the first task', 2, true, ['0: 0', '-: 1', '1: 2']],
  ['the first task without reviews', 2, false, ['0: 0', '', '1: 2']],
  ['a first task of one pair', 2, false, ['0: 0']],
  ['another task', 4, true, ['0: 0', '-: 1', '1: 2']],
  ['another task without reviews', 4, false, ['', '', '']],
])('ear training, %s', (_, id, areReviewsEnabled, expected) => {
  setUp(areReviewsEnabled);
  // The expected list also sets the number of pairs: three outcomes make cards 0, 1 and 2.
  const currentItems = expected.map(
    (_review, index) => ({ id: String(index) }) as MinimalPairFlashcard,
  );
  // Unlike the spelling review, this one isn't told where the last review took place, so each call
  // stands alone.
  const reviews = currentItems.map((_card, currentItemIndex) =>
    describeReview((onComplete) =>
      goToEarTrainingReviewSessionIfNeeded({
        currentItemIndex,
        currentItems,
        onAbort: jest.fn(),
        onComplete,
        task: { id } as MinimalPairTask,
      }),
    ),
  );
  expect(reviews).toEqual(expected);
});
