import type { BootcampFillInTheBlankFlashcard, FillInTheBlankFlashcard } from '@tavrel/models';
import { t } from '#/app-shell/i18n';
import type { FlashcardRendererProps, WithSentence } from '../card/FlashcardRendererProps';
import { CardQuestion } from '../face/CardHeader';
import {
  getSentenceWithWordAndHintHighlighted,
  getSentenceWithWordAndHintMasked,
} from '../texts/sentenceRuns';
import { getGenderOfTags } from './getGenderOfTags';
import { SentenceFace } from './SentenceFace';

type Card = WithSentence<FillInTheBlankFlashcard | BootcampFillInTheBlankFlashcard>;

export const FillInTheBlank = (props: FlashcardRendererProps<Card>) => {
  const { card, side } = props;
  const { sentence, tags } = card;
  if (!sentence) return null;
  return side === 'FRONT' ? (
    <SentenceFace
      {...props}
      owner={card}
      sentence={sentence}
      header={<CardQuestion text={t('CARD_FILL_IN_THE_BLANK_TIP')} />}
      getBody={getSentenceWithWordAndHintMasked}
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
