/*
 * Sets up WordInSentence for a fill-in-the-blank card: the question is a fixed tip, and the
 * question body comes from the function that masks the word and its hint. The card props pass
 * through unchanged.
 */
import type { BootcampFillInTheBlankFlashcard, FillInTheBlankFlashcard } from '@tavrel/models';
import { t } from '#/texts/i18n';
import type { FlashcardRendererProps, WithSentence } from '../card/FlashcardRendererProps';
import { CardQuestion } from '../face/CardHeader';
import { getSentenceWithWordAndHintMasked } from '../texts/sentenceRuns';
import { WordInSentence } from './WordInSentence';

type Card = WithSentence<FillInTheBlankFlashcard | BootcampFillInTheBlankFlashcard>;

export const FillInTheBlank = (props: FlashcardRendererProps<Card>) => (
  <WordInSentence
    {...props}
    renderQuestion={() => <CardQuestion text={t('CARD_FILL_IN_THE_BLANK_TIP')} />}
    getQuestionBody={getSentenceWithWordAndHintMasked}
  />
);
