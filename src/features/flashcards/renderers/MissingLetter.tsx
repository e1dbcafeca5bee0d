/*
 * Asks for the letter left out of a word and shows the complete word on the back. On either side
 * the word may come as a picture or as text, a choice made in one place by Word. Pictures and
 * translation follow on both sides, but the back takes its images from getBackImages.
 * PremadeWordFace supplies the surrounding face.
 */
import type { LanguagePairCode, MissingLetterFlashcard } from '@tavrel/models';
import { isLearnLanguageRTL } from '@tavrel/utils/languages';
import { useMemo } from 'react';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { getBackImages } from '../content/cardImages';
import { CardBody } from '../face/CardBody';
import { HeightAspectRatioImageSection } from '../face/HeightAspectRatioImageSection';
import { TextSection } from '../face/TextSection';
import { CardNotes } from '../panels/CardNotes';
import { type CardTextSegment, cardText } from '../texts/cardText';
import { markupToText } from '../texts/markupToText';
import { IpaLine } from './IpaLine';
import { PicturesWithTranslation } from './PicturesWithTranslation';
import { PremadeWordFace } from './PremadeWordFace';
import { WritingQuestion } from './WritingQuestion';

const PICTURE_HEIGHT = verticalScale(30);

/**
 * Marked-up text is preferred, with its bold parts in red so that they stand out from the rest.
 * Without it the whole word appears in a single plain segment.
 */
const getWholeWord = ({ word_learn_txt_bold, word_learn_txt }: MissingLetterFlashcard) =>
  word_learn_txt_bold
    ? markupToText(word_learn_txt_bold, { boldStyle: { color: config.color_red_text } })
    : [cardText(word_learn_txt)];

type WordProps = {
  /** Some scripts can show a gap in a word only as a picture. */
  picture?: string;
  /**
   * Used only when there is no picture; an empty list then draws nothing.
   */
  texts: readonly CardTextSegment[];
  langPairCode: LanguagePairCode;
};

/**
 * A picture wins over the text even if both are given. An empty picture string counts as none and
 * falls through to the text.
 */
const Word = ({ picture, texts, langPairCode }: WordProps) => {
  if (picture) return <HeightAspectRatioImageSection height={PICTURE_HEIGHT} uri={picture} />;
  return texts.length > 0 ? (
    <CardBody isRTL={isLearnLanguageRTL(langPairCode)} langPairCode={langPairCode} texts={texts} />
  ) : null;
};

export const MissingLetter = (props: FlashcardRendererProps<MissingLetterFlashcard>) => {
  const { card, langPairCode } = props;
  // May be absent: the front then passes an empty list, and without a picture only the question
  // and the images remain.
  const { word_learn_txt_missing } = card;
  const isFront = props.side === 'FRONT';
  // The memo calls getBackImages again only when the card or the side changes. The result is
  // passed after the props spread further down, so it replaces the card.images default of
  // PicturesWithTranslation; an undefined result would bring that default back.
  const images = useMemo(() => (isFront ? card.images : getBackImages(card)), [card, isFront]);
  return (
    <PremadeWordFace {...props}>
      {isFront ? (
        <TextSection>
          <WritingQuestion
            card={card}
            style={{ marginBottom: verticalScale(5) }}
            textKey="CARD_MISSINGLETTER_TIP"
          />
          <Word
            langPairCode={langPairCode}
            picture={card.word_learn_missing_letter_img}
            texts={word_learn_txt_missing ? [cardText(word_learn_txt_missing)] : []}
          />
        </TextSection>
      ) : (
        <TextSection>
          <CardNotes text={card.notes} />
          <Word
            langPairCode={langPairCode}
            picture={card.word_learn_txt_bold_img}
            texts={getWholeWord(card)}
          />
          <IpaLine text={card.word_ipa_txt} />
        </TextSection>
      )}
      <PicturesWithTranslation {...props} images={images} />
    </PremadeWordFace>
  );
};
