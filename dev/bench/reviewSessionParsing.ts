/*
 * Compares parsing a long session through the whole schema with a plain pass that hands each
 * flashcard and sentence straight to the schema of its type. Both are timed in the same process
 * and only their ratio is judged, so the speed of the machine largely cancels out.
 */
import { FlashcardsForReviewSessionDataSchema } from '@tavrel/models';
import { flashcards, sentences, tag } from '@tavrel/models/samples/flashcards';
import { measure } from './measure';

const MAX_RATIO = 3;

const repeat = <Item>(items: Item[], length: number) =>
  Array.from({ length }, (_, index) => items[index % items.length]!);

/** Parsing a long session against judging each of its records once by the one schema that fits it. */
export const reviewSessionParsing = () => {
  const session = {
    flashcards: repeat(Object.values(flashcards), 1000),
    sentences: repeat(Object.values(sentences), 1000),
    tags: repeat([tag], 50),
  };
  const { shape } = FlashcardsForReviewSessionDataSchema;
  const formsByType = shape.flashcards.element.optionsMap;
  // Taken by position: if the options were reordered in the schema, the names below would point to
  // the wrong forms.
  const [curated, bootcamp] = shape.sentences.element.options;
  const [nonSpecial, special] = curated.options;
  const sentenceForms = { bootcamp, non_special: nonSpecial, special };

  const plain = measure(() => {
    // Looking the form up by type spares this pass from trying several forms on one record.
    for (const flashcard of session.flashcards) formsByType.get(flashcard.type)!.parse(flashcard);
    for (const sentence of session.sentences) {
      sentenceForms[sentence.sentence_type as keyof typeof sentenceForms].parse(sentence);
    }
    shape.tags.parse(session.tags);
  });
  const whole = measure(() => FlashcardsForReviewSessionDataSchema.parse(session));
  const ratio = whole / plain;

  return {
    isGood: ratio <= MAX_RATIO,
    result: `1,000 flashcards and sentences in ${whole.toFixed(1)} ms, one plain pass ${plain.toFixed(1)} ms: ${ratio.toFixed(2)} times (at most ${MAX_RATIO})`,
  };
};
