/*
 * Puts the translation of a card's word under its pictures.
 */
import type { AnyNonMinimalPairPremadeFlashcard, Image } from '@tavrel/models';
import { CardImages } from '../face/CardImages';
import { ImageSubtitle } from '../face/ImageSubtitle';

type Props = {
  card: AnyNonMinimalPairPremadeFlashcard;
  images?: readonly Image[];
  onChangeImageSelected: (card: AnyNonMinimalPairPremadeFlashcard) => void;
};

/**
 * The default applies only when images is undefined, so a caller can pass another set, as
 * MissingLetter does for its back. The card itself is still what onChangeImageSelected reports.
 */
export const PicturesWithTranslation = ({
  card,
  images = card.images,
  onChangeImageSelected,
}: Props) => (
  <>
    <CardImages
      images={images}
      onChangeImageSelected={() => onChangeImageSelected(card)}
      useConstantHeight
    />
    <ImageSubtitle text={card.word_known_txt} />
  </>
);
