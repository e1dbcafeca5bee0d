import type { AnySentence, AnySentenceWithSentenceWordFlashcard } from '@tavrel/models';
import type { ComponentProps, ReactNode } from 'react';
import type { FlashcardRendererProps, WithSentence } from '../card/FlashcardRendererProps';
import { getSentenceWithWordAndHintHighlighted } from '../texts/sentenceRuns';
import { getGenderOfTags } from './getGenderOfTags';
import { SentenceFace } from './SentenceFace';

type Props = FlashcardRendererProps<WithSentence<AnySentenceWithSentenceWordFlashcard>> & {
  renderQuestion: (sentence: AnySentence) => ReactNode;
  /** Turns the sentence into that of the front, without its word. */
  getQuestionBody: ComponentProps<typeof SentenceFace>['getBody'];
};

/** Asks for a word in its sentence; the answer is the whole sentence, the word marked. */
export const WordInSentence = ({ renderQuestion, getQuestionBody, ...props }: Props) => {
  const { card } = props;
  const { sentence, tags } = card;
  if (!sentence) return null;
  const face = { ...props, owner: card, sentence };
  return props.side === 'FRONT' ? (
    <SentenceFace {...face} header={renderQuestion(sentence)} getBody={getQuestionBody} />
  ) : (
    <SentenceFace
      {...face}
      getBody={getSentenceWithWordAndHintHighlighted}
      gender={getGenderOfTags(tags)}
      hasDictionaryForm
    />
  );
};
