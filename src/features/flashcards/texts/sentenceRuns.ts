/*
 * Lays out a sentence as runs for a card, with the asked word and its hint highlighted, masked or
 * removed. Each variant first builds a test that tells these words by their ids, then lets
 * rebuildSentence go through the sentence and join the runs of its words. Sentences that
 * isBootcampSentence accepts are cut further, so that their lines can end between signs.
 */
import type { AnySentence, SentenceWord } from '@tavrel/models';
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import { isAnySentenceFlashcardBack } from '@tavrel/models/flashcardBacks';
import { isAnySentenceWithSentenceWordFlashcard } from '@tavrel/models/sentenceFlashcards';
import type { CardOrBack } from '../content/cardRecords';
import { getHintSentenceWord } from '../content/cardWords';
import { type CardTextSegment, cardText, highlightedCardText } from './cardText';
import { cutBetweenSigns } from './cutBetweenSigns';
import { getMarksBehind } from './getWrittenWord';

type WordTest = (word: SentenceWord) => boolean;

/**
 * The ground marks a highlighted word, which must stay in one piece. Other runs are cut, and those
 * with an empty text disappear, since cutting them gives no pieces.
 */
const cutRun = (run: CardTextSegment): CardTextSegment[] =>
  run.style.backgroundColor ? [run] : cutBetweenSigns(run.text).map((text) => ({ ...run, text }));

/** Turns a sentence into runs, word by word; `toRuns` gives all runs of a word and its blanks. */
export const rebuildSentence = (
  sentence: AnySentence,
  toRuns: (word: SentenceWord, index: number) => CardTextSegment[],
  filter: WordTest = () => true,
): CardTextSegment[] => {
  const words: readonly SentenceWord[] = sentence.sentence_words;
  // The filter runs first, so the index given to toRuns counts the kept words, not the places in
  // the sentence.
  const runs = words.filter(filter).flatMap(toRuns);
  return isBootcampSentence(sentence) ? runs.flatMap(cutRun) : runs;
};

const plainRun = ({ learn_txt, reading }: SentenceWord) => cardText(learn_txt, {}, reading);

/**
 * What stands before and behind a word gets runs of its own, so the ground of a highlighted word
 * doesn't spread to its blanks and marks.
 */
const withSurroundings = (
  { pre_learn_txt, post_learn_txt }: SentenceWord,
  run: CardTextSegment,
) => [cardText(pre_learn_txt), run, cardText(post_learn_txt)];

/** Backs show their word openly, so only highlighting looks for it there. */
const createTargetTest = (
  card: CardOrBack,
  sentence: AnySentence,
  { includesBacks }: { includesBacks: boolean },
): WordTest => {
  const hasOwnWord =
    isAnySentenceWithSentenceWordFlashcard(card) ||
    (includesBacks && isAnySentenceFlashcardBack(card));
  // Either place may be undefined, when the card has no word of its own or the sentence no hint
  // for it.
  const targetIds = [
    hasOwnWord ? card.sentence_word.id : undefined,
    getHintSentenceWord(card, sentence)?.id,
  ];
  return ({ id }) => targetIds.includes(id);
};

export const getSentenceWithWordAndHintHighlighted = (
  card: CardOrBack,
  sentence: AnySentence,
): CardTextSegment[] => {
  // A back's own word is highlighted as well, unlike in the two variants below.
  const isTarget = createTargetTest(card, sentence, { includesBacks: true });
  return rebuildSentence(sentence, (word) => {
    const { learn_txt: text, reading, tags = [] } = word;
    const run = isTarget(word)
      ? highlightedCardText({ reading, style: {}, tags, text })
      : plainRun(word);
    return withSurroundings(word, run);
  });
};

export const getSentenceWithWordAndHintMasked = (
  card: CardOrBack,
  sentence: AnySentence,
): CardTextSegment[] => {
  const isTarget = createTargetTest(card, sentence, { includesBacks: false });
  // Just the word gives way to the blank line. The texts around it stay, so "l'" and a comma are
  // still seen beside the gap, while the reading is left out with the word.
  return rebuildSentence(sentence, (word) =>
    withSurroundings(word, isTarget(word) ? cardText('__') : plainRun(word)),
  );
};

export const getSentenceWithWordAndHintRemoved = (
  card: CardOrBack,
  sentence: AnySentence,
): CardTextSegment[] => {
  const isTarget = createTargetTest(card, sentence, { includesBacks: false });
  return rebuildSentence(sentence, (word) => {
    if (!isTarget(word)) return withSurroundings(word, cardText(word.learn_txt));
    // Letters written together with the word go with it: of "을 " just the blank is left, and of ",
    // " both signs.
    const marks = getMarksBehind(word);
    // The word before keeps its blank: a second one would betray the gap.
    return [cardText(''), cardText(marks === ' ' ? '' : marks)];
  });
};
