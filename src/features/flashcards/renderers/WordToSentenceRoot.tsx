/*
 * Draws a sentence back that passes no header and hands the gender to the face instead. The gender
 * comes from the tags of the sentence word that the back points to, looked up by its id.
 */
import type {
  BootcampWordToSentenceRootFlashcardBack,
  SentenceWord,
  WordToSentenceRootFlashcardBack,
} from '@tavrel/models';
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import type { SentenceBackRendererProps } from '../card/FlashcardRendererProps';
import { getSentenceWithWordAndHintHighlighted } from '../texts/sentenceRuns';
import { getGenderOfTags } from './getGenderOfTags';
import { SentenceFace } from './SentenceFace';

type Back = WordToSentenceRootFlashcardBack | BootcampWordToSentenceRootFlashcardBack;

export const WordToSentenceRoot = ({
  back,
  outOfFocus,
  ...props
}: SentenceBackRendererProps<Back>) => {
  const { sentence } = props;
  // A bootcamp sentence gets an empty list here, so no word is found and the gender is sought
  // among no tags.
  const words: readonly SentenceWord[] = isBootcampSentence(sentence)
    ? []
    : sentence.sentence_words;
  const word = words.find(({ id }) => id === back.sentence_word.id);
  return (
    <SentenceFace
      {...props}
      owner={back}
      getBody={getSentenceWithWordAndHintHighlighted}
      gender={getGenderOfTags(word?.tags)}
      hasDictionaryForm
      isShown={!outOfFocus}
      seenAnswer
      side="BACK"
    />
  );
};
