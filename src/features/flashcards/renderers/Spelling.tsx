/*
 * Asks the learner to write a word from its pictures and reveals the spelling on the back. Cards
 * for zh-CN differ in two ways: the front may say whether tones are to be typed, and the back
 * includes the notes. PremadeWordFace frames both sides.
 */
import type { SpellingFlashcard } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/utils/languages';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { CardHeader } from '../face/CardHeader';
import { CardImages } from '../face/CardImages';
import { TextSection } from '../face/TextSection';
import { CardNotes } from '../panels/CardNotes';
import { IpaLine } from './IpaLine';
import { PicturesWithTranslation } from './PicturesWithTranslation';
import { PremadeWordFace } from './PremadeWordFace';
import { WritingQuestion } from './WritingQuestion';

/**
 * Three outcomes: no value gives no instruction, 'yes' asks for the tones, and any other value
 * says that they can be ignored.
 */
const getToneInstruction = ({ include_tones_instruction: instruction }: SpellingFlashcard) => {
  if (!instruction) return undefined;
  return instruction === 'yes'
    ? t('MANDARIN_SPELLING_CARD_INCLUDE_TONE_TIP')
    : t('MANDARIN_SPELLING_CARD_IGNORE_TONE_TIP');
};

export const Spelling = (props: FlashcardRendererProps<SpellingFlashcard>) => {
  const { card } = props;
  const isMandarin = getLearnLanguage(props.langPairCode) === 'zh-CN';
  // Checked by language first, so a value on a card for another language has no effect.
  const toneInstruction = isMandarin ? getToneInstruction(card) : undefined;
  // The front uses CardImages directly, since PicturesWithTranslation would add the translation as
  // a subtitle. The tone instruction borrows IpaLine for its look, although it is no
  // pronunciation.
  return (
    <PremadeWordFace {...props}>
      {props.side === 'FRONT' ? (
        <>
          <TextSection>
            <WritingQuestion card={card} textKey="CARD_SPELLING_TIP" />
            {toneInstruction ? <IpaLine text={toneInstruction} /> : null}
          </TextSection>
          <CardImages
            images={card.images}
            onChangeImageSelected={() => props.onChangeImageSelected(card)}
            useConstantHeight
          />
        </>
      ) : (
        <>
          <TextSection>
            {isMandarin ? <CardNotes text={card.notes} /> : null}
            <CardHeader
              learnLanguageWordsIncluded
              texts={[{ text: card.word_learn_txt, style: { fontFamily: config.font_bold } }]}
            />
            <IpaLine text={card.word_ipa_txt} />
          </TextSection>
          <PicturesWithTranslation {...props} />
        </>
      )}
    </PremadeWordFace>
  );
};
