/*
 * Draws a sentence card that asks on the front and reveals on the back. Both sides use the same
 * SentenceFace with the same sentence; the side chooses the header and the function that turns the
 * sentence into text, masking on the front and highlighting on the back.
 */
import type {
  BootcampFillInTheBlankRootFlashcard,
  FillInTheBlankRootFlashcard,
} from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/i18n';
import type { FlashcardRendererProps, WithSentence } from '../card/FlashcardRendererProps';
import { getSentenceWord } from '../content/cardWords';
import { CardQuestion } from '../face/CardHeader';
import { CardSubHeader } from '../face/CardSubHeader';
import { WordGenderTagComponent } from '../face/WordGenderTagComponent';
import {
  getSentenceWithWordAndHintHighlighted,
  getSentenceWithWordAndHintMasked,
} from '../texts/sentenceRuns';
import { getGenderOfTags } from './getGenderOfTags';
import { SentenceFace } from './SentenceFace';

type Card = WithSentence<FillInTheBlankRootFlashcard | BootcampFillInTheBlankRootFlashcard>;

/**
 * The explanation is drawn even when no form is known; only the form itself is left out.
 */
const DictionaryFormHeader = ({ form, gender }: { form?: string; gender?: string }) => (
  <View style={styles.row}>
    {form ? <CardQuestion text={form} /> : null}
    <CardSubHeader text={t('CARD_FILL_IN_THE_BLANK_ROOT_SUBHEADER')} style={styles.explanation} />
    <WordGenderTagComponent gender={gender} />
  </View>
);

export const FillInTheBlankRoot = (props: FlashcardRendererProps<Card>) => {
  const { card, side } = props;
  const { sentence, tags } = card;
  // The sentence may be absent from the card, and without it there is nothing to ask, so the whole
  // card draws nothing.
  if (!sentence) return null;
  const isFront = side === 'FRONT';
  return (
    <SentenceFace
      {...props}
      owner={card}
      sentence={sentence}
      header={
        isFront ? (
          <CardQuestion text={t('CARD_FILL_IN_THE_BLANK_ROOT_TIP')} />
        ) : (
          <DictionaryFormHeader
            form={getSentenceWord(card, sentence)?.root_txt}
            gender={getGenderOfTags(tags)}
          />
        )
      }
      getBody={isFront ? getSentenceWithWordAndHintMasked : getSentenceWithWordAndHintHighlighted}
    />
  );
};

/**
 * The explanation's width is set to auto so that it can stand beside the form in the wrapping row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  explanation: { width: 'auto', marginLeft: 6 },
});
