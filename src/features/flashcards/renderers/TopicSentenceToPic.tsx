/*
 * Shows a sentence to read and, on the back, repeats it with its translation and pictures. It
 * builds on FlashcardFace directly, as its texts and audio come from sentence fields instead of
 * the word fields that PremadeWordFace reads.
 */
import type { TopicSentenceToPicFlashcard } from '@tavrel/models';
import { t } from '#/texts/i18n';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { BigCardWord } from '../face/BigCardWord';
import { CardHeader, CardQuestion } from '../face/CardHeader';
import { CardImages } from '../face/CardImages';
import { FlashcardFace } from '../face/FlashcardFace';
import { TextSection } from '../face/TextSection';
import { CardNotes } from '../panels/CardNotes';

export const TopicSentenceToPic = (props: FlashcardRendererProps<TopicSentenceToPicFlashcard>) => {
  const { card, side } = props;
  // Serves as the large text of the front, the heading of the back and the practice phrase, so the
  // three cannot drift apart.
  const text = card.sentence_learn_txt;
  // CardNotes carries the translation here, not notes. It stays off the front together with the
  // pictures, as either would reveal the meaning.
  return (
    <FlashcardFace
      {...props}
      owner={card}
      menuOptions={['CHANGE_IMAGE', 'DELETE_FLASHCARD']}
      practicePhraseInfo={{ audio: card.sentence_audio_url, phrase: text }}
    >
      {side === 'FRONT' ? (
        <>
          <TextSection>
            <CardQuestion text={t('CARD_WORD_TO_ANY_TIP')} />
          </TextSection>
          <BigCardWord useConstantHeight word={text} />
        </>
      ) : (
        <>
          <TextSection>
            <CardHeader learnLanguageWordsIncluded texts={[{ text, style: {} }]} />
            <CardNotes text={card.sentence_known_txt} />
          </TextSection>
          <CardImages
            images={card.images}
            onChangeImageSelected={() => props.onChangeImageSelected(card)}
            useConstantHeight
          />
        </>
      )}
    </FlashcardFace>
  );
};
