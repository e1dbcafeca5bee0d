/*
 * Renders both sides of an alphabet card inside the same word face. The front asks the question
 * and shows the letter within its word; the back hands letter, word and connector to BackBody,
 * with notes above when the language learnt is zh-CN. The pictures are drawn on either side, from
 * a list chosen by side.
 */
import type { AlphabetFlashcard } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/utils/languages';
import { useMemo } from 'react';
import { t } from '#/texts/i18n';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { getBackImages } from '../content/cardImages';
import { TextSection } from '../face/TextSection';
import { CardNotes } from '../panels/CardNotes';
import { BackBody } from './BackBody';
import { LetterInWord } from './LetterInWord';
import { PicturesWithTranslation } from './PicturesWithTranslation';
import { PremadeWordFace } from './PremadeWordFace';
import { WritingQuestion } from './WritingQuestion';

export const Alphabet = (props: FlashcardRendererProps<AlphabetFlashcard>) => {
  const { card, isShown, langPairCode } = props;
  const isFront = props.side === 'FRONT';
  // Memoised so that the list keeps its identity between renders until the card or the side
  // changes.
  const images = useMemo(() => (isFront ? card.images : getBackImages(card)), [card, isFront]);
  const connector = t('CARD_ALPHABET_AS_IN');
  // On the back the letter's own back text wins; when that is missing or empty, the front text
  // stands in.
  return (
    <PremadeWordFace {...props}>
      <TextSection shouldDisablePointerEvents={false}>
        {isFront ? (
          <>
            <WritingQuestion card={card} textKey="CARD_ALPHABET_TIP" />
            <LetterInWord card={card} connector={connector} langPairCode={langPairCode} />
          </>
        ) : (
          <>
            {getLearnLanguage(langPairCode) === 'zh-CN' ? <CardNotes text={card.notes} /> : null}
            <BackBody
              card={card}
              connector={connector}
              isShown={isShown}
              letter={card.letter_learn_txt_back || card.letter_learn_txt}
            />
          </>
        )}
      </TextSection>
      <PicturesWithTranslation {...props} images={images} />
    </PremadeWordFace>
  );
};
