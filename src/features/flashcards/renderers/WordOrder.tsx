import type { BootcampWordOrderFlashcard, WordOrderFlashcard } from '@tavrel/models';
import type { FlashcardRendererProps, WithSentence } from '../card/FlashcardRendererProps';
import {
  getSentenceWithWordAndHintHighlighted,
  getSentenceWithWordAndHintRemoved,
} from '../texts/sentenceRuns';
import { getGenderOfTags } from './getGenderOfTags';
import { SentenceFace } from './SentenceFace';
import { WordOrderTitle } from './WordOrderTitle';

type Card = WithSentence<WordOrderFlashcard | BootcampWordOrderFlashcard>;

export const WordOrder = (props: FlashcardRendererProps<Card>) => {
  const { card, side } = props;
  const { sentence, tags } = card;
  if (!sentence) return null;
  return side === 'FRONT' ? (
    <SentenceFace
      {...props}
      owner={card}
      sentence={sentence}
      header={<WordOrderTitle card={card} sentence={sentence} />}
      getBody={getSentenceWithWordAndHintRemoved}
    />
  ) : (
    <SentenceFace
      {...props}
      owner={card}
      sentence={sentence}
      getBody={getSentenceWithWordAndHintHighlighted}
      gender={getGenderOfTags(tags)}
      hasDictionaryForm
    />
  );
};
