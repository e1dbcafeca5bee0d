/*
 * Draws a sentence back of a word card: the card's word as the header, with the gender found in
 * the tags, and the sentence as the body with the word highlighted. Card and tags are used up by
 * the header and don't reach SentenceFace, while the back becomes its owner.
 */
import type {
  BootcampWordToSentenceFlashcardBack,
  WordToSentenceFlashcardBack,
} from '@tavrel/models';
import type { SentenceBackRendererProps } from '../card/FlashcardRendererProps';
import { CardHeader } from '../face/CardHeader';
import { getLearnTextFromWordCard } from '../texts/cardText';
import { getSentenceWithWordAndHintHighlighted } from '../texts/sentenceRuns';
import { getGenderOfTags } from './getGenderOfTags';
import { SentenceFace } from './SentenceFace';

type Back = WordToSentenceFlashcardBack | BootcampWordToSentenceFlashcardBack;

export const WordToSentence = ({
  back,
  card,
  outOfFocus,
  tags,
  ...props
}: SentenceBackRendererProps<Back>) => (
  <SentenceFace
    {...props}
    owner={back}
    header={
      <CardHeader
        gender={getGenderOfTags(tags)}
        learnLanguageWordsIncluded
        texts={[{ text: getLearnTextFromWordCard(card), style: {} }]}
      />
    }
    getBody={getSentenceWithWordAndHintHighlighted}
    hasDictionaryForm
    isShown={!outOfFocus}
    seenAnswer
    side="BACK"
  />
);
