/*
 * Asks an open question about the learner's biggest struggle and hands the typed text to the
 * opener with the language pair. Submit and the close button share one handler, so text typed
 * before closing is handed over too, and an empty field yields a call without an answer.
 */
import { useState } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { StruggleSurveySVG } from '#/ui-kit/drawings/StruggleSurveySVG';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import type { ProductMarketFitSurveyParams } from './ProductMarketFitSurveyModal';
import { SurveyCard } from './SurveyCard';
import { SurveyTextField } from './SurveyTextField';

const QUESTION = 'What is your biggest struggle in learning a new language?';

export const ProductMarketFitSurveyModalV2 = ({
  modal,
}: ModalProps<ProductMarketFitSurveyParams>) => {
  const { onClose } = modal.params!;
  // The initializer runs on the first render, which fixes the language pair for as long as the
  // question is open.
  const [langPairCode] = useState(() => selectExistingUserLanguageCode(store.getState()));
  const [text, setText] = useState('');

  return (
    <TavrelModalWrapper>
      {({ closeModal }) => {
        const close = () => {
          // The opener gets its answer before the modal starts to close.
          if (text) onClose({ langPairCode, whatIsYourBiggestStruggleLearningANewLanguage: text });
          else onClose();
          closeModal();
        };
        return (
          <SurveyCard
            picture={<StruggleSurveySVG height={140} />}
            question={QUESTION}
            submitText="Submit"
            canSubmit={text !== ''}
            onSubmit={close}
            onClose={close}
          >
            <SurveyTextField accessibilityLabel={QUESTION} value={text} onChangeText={setText} />
          </SurveyCard>
        );
      }}
    </TavrelModalWrapper>
  );
};
