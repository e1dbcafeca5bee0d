/*
 * Draws the word order card as a sentence with the asked word and its hint taken out, while the
 * question names those words, built from the same card and sentence.
 */
import type { BootcampWordOrderFlashcard, WordOrderFlashcard } from '@tavrel/models';
import type { FlashcardRendererProps, WithSentence } from '../card/FlashcardRendererProps';
import { getSentenceWithWordAndHintRemoved } from '../texts/sentenceRuns';
import { WordInSentence } from './WordInSentence';
import { WordOrderTitle } from './WordOrderTitle';

type Card = WithSentence<WordOrderFlashcard | BootcampWordOrderFlashcard>;

export const WordOrder = (props: FlashcardRendererProps<Card>) => (
  <WordInSentence
    {...props}
    renderQuestion={(sentence) => <WordOrderTitle card={props.card} sentence={sentence} />}
    getQuestionBody={getSentenceWithWordAndHintRemoved}
  />
);
