/*
 * Decides, after a word has got its pictures, whether a mini review opens, gathers the cards for
 * it and navigates there. The task id and the word's place yield a step with positions and a
 * prompt type; the positions pick words, and the words pick card definitions from the task. If any
 * cards result, the review screen takes over and reports through the callbacks, otherwise
 * onComplete runs at once with an empty outcome. No progress is kept here: the caller holds the
 * last reviewed position and passes it in again for the next word.
 */
import type {
  AlphabetWord,
  AnyNonMinimalPairPremadeFlashcard,
  BasicsOfSpellingTask,
  SpecialWord,
  SpecialWordWithImages,
} from '@tavrel/models';
import { isSpecialWord } from '@tavrel/models/words';
import { anyNonMinimalPairPremadeFlashcardDefinitionToFlashcard } from '#/features/flashcards/content/premadeDefinitionToFlashcard';
import { navigationApi } from '#/navigation/navigationApi';
import { selectReviewsDuringPronunciationLessonsEnabled } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import type { PronunciationReviewParams } from '../miniReview/PronunciationReviewScreen';
import { PronunciationInteractiveTaskReviewPromptType as PromptType } from '../miniReview/promptTypes';
import type { PronunciationReviewData } from '../miniReview/pronunciationReviewMachine';
import { isCurrentWordFirst, isCurrentWordLast } from '../tasks/wordPositions';

/** A word that the learner has worked on carries the pictures chosen for it. */
export type TaskWord = SpecialWord & Partial<Pick<SpecialWordWithImages, 'images'>>;

type Position = { currentItemIndex: number; currentItems: readonly TaskWord[] };

/**
 * Positions are zero-based indexes into currentItems. The span from fromWordPosition to
 * currentWordPosition includes both ends, and includeOnlyPositions narrows it further.
 */
type ReviewStep = {
  currentWordPosition: number;
  fromWordPosition: number;
  includeOnlyPositions: number[];
  hasInitialScreen: boolean;
  promptType: PromptType;
};
/**
 * An empty object means that no review is due at this word.
 */
type NextStep = { invokeReviewSession?: ReviewStep };

type StepOptions = Position & {
  areReviewsEnabled: boolean;
  /**
   * Index of the word at which the last review took place, or -1 before any; the next span starts
   * one after it.
   */
  lastReviewOccurredAtWordPosition: number;
};

const FIRST_TASK_ID = 1;
/** Where the learner is told once what all this is good for. */
const EXPLANATION_POSITION = { firstTask: 5, otherTasks: 4 };
const CARDS_PER_WORD = 2;

/**
 * Builds a step for a single position, by default the current word. With the current word at 5 and
 * the last review at 0, the span is 1 to 5 and includeOnlyPositions is [5]. A position given as
 * `of` has to lie within the span, or no word is found for it later.
 */
const review = (
  { currentItemIndex, lastReviewOccurredAtWordPosition }: StepOptions,
  promptType: PromptType,
  { hasInitialScreen = true, of = currentItemIndex } = {},
): NextStep => ({
  invokeReviewSession: {
    currentWordPosition: currentItemIndex,
    fromWordPosition: lastReviewOccurredAtWordPosition + 1,
    includeOnlyPositions: [of],
    hasInitialScreen,
    promptType,
  },
});

/** The first task always shows what reviews are, also to those who have turned them off in tasks. */
const getNextStepForFirstBasicsOfSpellingTask = (options: StepOptions): NextStep => {
  const { areReviewsEnabled, currentItemIndex } = options;
  // The order of these checks matters: if the last word happens to stand at position 5, it gets
  // the Review prompt and the explanation below is not reached.
  if (isCurrentWordFirst(options)) return review(options, PromptType.Introduction);
  if (isCurrentWordLast(options)) return review(options, PromptType.Review);
  // With reviews turned off, the words after the first have had none, so the last review was at 0,
  // the span is 1 to 5, and position 1 can be shown. With reviews on, the span has usually moved
  // past 1, so the current word is used instead.
  if (currentItemIndex === EXPLANATION_POSITION.firstTask) {
    return review(options, PromptType.OneTimeExplanation, {
      of: areReviewsEnabled ? currentItemIndex : 1,
    });
  }
  return areReviewsEnabled ? review(options, PromptType.Review, { hasInitialScreen: false }) : {};
};

const getNextStepForNonFirstBasicsOfSpellingTask = (options: StepOptions): NextStep => {
  // Unlike in the first task, the preference rules out the reviews of the first and last word too.
  if (!options.areReviewsEnabled) return {};
  if (isCurrentWordFirst(options)) return review(options, PromptType.Introduction);
  if (isCurrentWordLast(options)) return review(options, PromptType.Review);
  // The words between the first and the last all carry this prompt type, but the initial screen is
  // asked for at position 4 alone.
  return review(options, PromptType.OneTimeExplanation, {
    hasInitialScreen: options.currentItemIndex === EXPLANATION_POSITION.otherTasks,
  });
};

const getNextStepForBasicsOfSpellingTask = (taskId: number, options: StepOptions) =>
  taskId === FIRST_TASK_ID
    ? getNextStepForFirstBasicsOfSpellingTask(options)
    : getNextStepForNonFirstBasicsOfSpellingTask(options);

export const getPronunciationBasicsOfSpellingCurrentReviewData = ({
  currentItems,
  currentWordPosition,
  fromWordPosition,
  includeOnlyPositions,
  task,
}: Pick<ReviewStep, 'currentWordPosition' | 'fromWordPosition' | 'includeOnlyPositions'> & {
  currentItems: readonly TaskWord[];
  task: BasicsOfSpellingTask;
}): PronunciationReviewData => {
  const words = currentItems.filter(
    (_, position) =>
      position >= fromWordPosition &&
      position <= currentWordPosition &&
      includeOnlyPositions.includes(position),
  );
  // Takes at most two definitions for a word, in the order the task lists them. A word without
  // matching definitions adds no card and does not reach the image check either.
  const flashcards = words.flatMap(({ id, images }) =>
    task.data.flashcards
      .filter(({ word_learn_id }) => word_learn_id === id)
      .slice(0, CARDS_PER_WORD)
      .map((definition): AnyNonMinimalPairPremadeFlashcard => {
        // Pictures must have been stored on the word before its review is built. They come after
        // the spread, so they win over any images the definition brings along.
        if (!images?.length) throw new Error("Flashcard word not found or doesn't have images");
        return { ...anyNonMinimalPairPremadeFlashcardDefinitionToFlashcard(definition), images };
      }),
  );
  return { flashcards, sentences: [], tags: [] };
};

type ReviewOptions = Position & {
  lastReviewOccurredAtWordPosition: number;
  onAbort: () => void;
  onComplete: (outcome: { lastReviewOccurredAtPosition?: number }) => void;
  task: BasicsOfSpellingTask;
};

/** Lets the learner review the word that has just got its pictures, where its place calls for it. */
export const goToBasicsOfSpellingReviewSessionIfNeeded = ({
  currentItemIndex,
  currentItems,
  lastReviewOccurredAtWordPosition,
  onAbort,
  onComplete,
  task,
}: ReviewOptions): void => {
  // A preference that is null or undefined counts as turned on.
  const { invokeReviewSession } = getNextStepForBasicsOfSpellingTask(task.id, {
    areReviewsEnabled: selectReviewsDuringPronunciationLessonsEnabled(store.getState()) ?? true,
    currentItemIndex,
    currentItems,
    lastReviewOccurredAtWordPosition,
  });
  const data =
    invokeReviewSession &&
    getPronunciationBasicsOfSpellingCurrentReviewData({
      ...invokeReviewSession,
      currentItems,
      task,
    });
  // A session without cards could never end.
  if (!data?.flashcards.length) {
    // Runs before this function returns and carries no position, which tells the caller that no
    // review took place.
    onComplete({});
    return;
  }
  // There is data only if there was a step, but the compiler cannot follow that, hence the
  // assertion.
  const { currentWordPosition, hasInitialScreen, promptType } = invokeReviewSession!;
  const params: PronunciationReviewParams = {
    hasInitialScreen,
    onReviewAbandoned: onAbort,
    // Reports the current word's position even if an earlier word was shown: after the card for
    // position 1 at word 5 the outcome is 5, and the next span starts at 6.
    onReviewComplete: () => onComplete({ lastReviewOccurredAtPosition: currentWordPosition }),
    promptType,
    review: data,
  };
  navigationApi.navigate('PronunciationBasicsOfSpellingReview', params);
};

/** The word as the image selector shows it: where the task teaches a letter by it, with the letter. */
export const getSelectedItemAsAlphabetWordOrSpecialWord = ({
  selectedItem,
  task,
}: {
  selectedItem: unknown;
  task: BasicsOfSpellingTask;
}): SpecialWord | AlphabetWord => {
  if (!isSpecialWord(selectedItem)) throw new Error('selected item is not a word');
  // Compares the text exactly and not the id, so a difference in case already means no match.
  const card = task.data.flashcards.find(
    ({ type, word_learn_txt }) => type === 'ALPHABET' && word_learn_txt === selectedItem.learn_txt,
  );
  // Handles the case of no card found and also narrows the type, so that the letter fields can be
  // read below.
  if (card?.type !== 'ALPHABET') return selectedItem;
  return {
    ...selectedItem,
    letter_audio_url: card.letter_audio_url ?? '',
    letter_ipa_txt: card.letter_ipa_txt ?? '',
    letter_learn_txt: card.letter_learn_txt,
    notes: card.notes || undefined,
  };
};
