/*
 * Teaches how a letter is written. The front asks for it with a sample word, the card's pictures
 * and a translation; the back hands the letter to BackBody and adds the stroke order image. Each
 * side returns its own tree, and both use the same connector between letter and word.
 */
import type { StrokeOrderFlashcard } from '@tavrel/models';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/i18n';
import { verticalScale } from '#/ui-kit/scaling';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { getStrokeOrderFlashcardBackImage } from '../content/cardImages';
import { CardImages } from '../face/CardImages';
import { HeightAspectRatioImageSection } from '../face/HeightAspectRatioImageSection';
import { ImageSubtitle } from '../face/ImageSubtitle';
import { TextSection } from '../face/TextSection';
import { BackBody } from './BackBody';
import { LetterInWord } from './LetterInWord';
import { PremadeWordFace } from './PremadeWordFace';
import { WritingQuestion } from './WritingQuestion';

export const StrokeOrder = (props: FlashcardRendererProps<StrokeOrderFlashcard>) => {
  const { card, isShown, langPairCode } = props;
  const connector = t('CARD_STROKE_ORDER_AS_IN');
  // Looked up on both sides but used only on the back, where an empty or absent url means that no
  // image is drawn.
  const { url } = getStrokeOrderFlashcardBackImage(card);

  if (props.side === 'FRONT') {
    // The translation travels as footer instead of as a child: PremadeWordFace spreads its props,
    // so FlashcardFace receives it separately from the content.
    return (
      <PremadeWordFace
        {...props}
        footer={<ImageSubtitle style={styles.translation} text={card.word_known_txt} />}
      >
        <TextSection shouldDisablePointerEvents={false}>
          <WritingQuestion card={card} textKey="CARD_STROKE_ORDER_TIP" />
          <LetterInWord card={card} connector={connector} langPairCode={langPairCode} />
        </TextSection>
        <CardImages
          images={card.images}
          onChangeImageSelected={() => props.onChangeImageSelected(card)}
          useConstantHeight
        />
      </PremadeWordFace>
    );
  }
  // The image is mounted only while the card is shown, so it leaves the tree when isShown turns
  // false and mounts anew when the card returns.
  return (
    <PremadeWordFace {...props}>
      <TextSection shouldDisablePointerEvents={false}>
        <BackBody
          card={card}
          connector={connector}
          isShown={isShown}
          letter={card.letter_learn_txt}
        />
      </TextSection>
      {isShown && url ? (
        <HeightAspectRatioImageSection height={verticalScale(230)} uri={url} />
      ) : null}
    </PremadeWordFace>
  );
};

const styles = StyleSheet.create({ translation: { marginTop: 0, marginBottom: 10 } });
