import type { AnyNonMinimalPairPremadeFlashcard } from '@tavrel/models';
import type { ReactNode } from 'react';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { FlashcardFace } from '../face/FlashcardFace';

type Props = FlashcardRendererProps<AnyNonMinimalPairPremadeFlashcard> & {
  children: ReactNode;
  footer?: ReactNode;
};

/** The face of the cards that teach how a word or letter sounds and is written. */
export const PremadeWordFace = (props: Props) => {
  const { word_audio_url, word_learn_txt } = props.card;
  return (
    <FlashcardFace
      {...props}
      owner={props.card}
      menuOptions={['CHANGE_IMAGE', 'REPORT_ERROR', 'DELETE_FLASHCARD']}
      practicePhraseInfo={{ audio: word_audio_url, phrase: word_learn_txt }}
    />
  );
};
