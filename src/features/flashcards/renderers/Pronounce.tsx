/*
 * Asks the learner to say a written word aloud. The front shows the word large, with neither
 * pictures nor translation; the back adds the tones, the pronunciation, the pictures and the
 * meaning, all within PremadeWordFace.
 */
import type { PronounceFlashcard } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/utils/languages';
import { t } from '#/texts/i18n';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { BigCardWord } from '../face/BigCardWord';
import { CardQuestion } from '../face/CardHeader';
import { TextSection } from '../face/TextSection';
import { CardNotes } from '../panels/CardNotes';
import { IpaLine } from './IpaLine';
import { PicturesWithTranslation } from './PicturesWithTranslation';
import { PremadeWordFace } from './PremadeWordFace';
import { ToneHeader } from './ToneHeader';

export const Pronounce = (props: FlashcardRendererProps<PronounceFlashcard>) => {
  const { card, langPairCode } = props;
  // Notes appear only for learners of zh-CN, whereas Tone hands them to CardNotes for every
  // language. ToneHeader needs no such check, since it leaves out the tone parts when the card has
  // none.
  return (
    <PremadeWordFace {...props}>
      {props.side === 'FRONT' ? (
        <>
          <TextSection>
            <CardQuestion text={t('CARD_PRONUNCIATION_TIP')} />
          </TextSection>
          <BigCardWord useConstantHeight word={card.word_learn_txt} />
        </>
      ) : (
        <>
          <TextSection>
            {getLearnLanguage(langPairCode) === 'zh-CN' ? <CardNotes text={card.notes} /> : null}
            <ToneHeader card={card} asIn={t('CARD_PRONOUNCE_AS_IN')} />
            <IpaLine text={card.word_ipa_txt} />
          </TextSection>
          <PicturesWithTranslation {...props} />
        </>
      )}
    </PremadeWordFace>
  );
};
