/*
 * Asks for the tone of a word without writing that word on the front. The back gives the notes,
 * the tones with the word, the pronunciation and the pictures with their translation.
 */
import type { ToneFlashcard } from '@tavrel/models';
import { t } from '#/texts/i18n';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { CardQuestion } from '../face/CardHeader';
import { TextSection } from '../face/TextSection';
import { CardNotes } from '../panels/CardNotes';
import { IpaLine } from './IpaLine';
import { PicturesWithTranslation } from './PicturesWithTranslation';
import { PremadeWordFace } from './PremadeWordFace';
import { ToneHeader } from './ToneHeader';

export const Tone = (props: FlashcardRendererProps<ToneFlashcard>) => {
  const { card } = props;
  // The front holds nothing but the question. The word still goes to FlashcardFace as the practice
  // phrase, because PremadeWordFace passes it for either side.
  return (
    <PremadeWordFace {...props}>
      {props.side === 'FRONT' ? (
        <TextSection>
          <CardQuestion text={t('CARD_TONE_FRONT_QUESTION')} />
        </TextSection>
      ) : (
        <>
          <TextSection>
            <CardNotes text={card.notes} />
            <ToneHeader card={card} asIn={t('CARD_TONE_AS_IN')} />
            <IpaLine text={card.word_ipa_txt} />
          </TextSection>
          <PicturesWithTranslation {...props} />
        </>
      )}
    </PremadeWordFace>
  );
};
