/*
 * Asks how the learner would like to improve their pronunciation and hands the choice to the
 * opener through onClose. Choice and typed words live here, while SurveyCard draws the frame and
 * reports presses. Submit and the close button end in the same close step, which hands over first,
 * then closes the modal and puts the keyboard away. Submit alone insists on words for the free
 * answer.
 */
import type { ProductMarketFitSurvey } from '@tavrel/models';
import { useState } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { dismissKeyboard, isKeyboardVisible } from '#/platform/keyboard';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { SurveySVG } from '#/ui-kit/drawings/SurveySVG';
import { showNativeInfoAlert } from '#/ui-kit/showNativeInfoAlert';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { BasicRadioButtonOption } from './BasicRadioButtonOption';
import { SurveyCard } from './SurveyCard';
import { SurveyTextField } from './SurveyTextField';

export type ProductMarketFitSurveyParams = {
  /** Called once, without an answer when the learner gave none. */
  onClose: (answer?: ProductMarketFitSurvey) => void;
};

/**
 * Serves as the option's title, as the value that reveals the text field and as the prefix of the
 * answer handed over.
 */
const OTHER = 'Other';
const ANSWERS = [
  'Record yourself and receive audio feedback from a native speaker',
  'Short, live sessions with a native speaker',
  'Both answers above',
  'Record yourself and receive written feedback from a native speaker',
  OTHER,
];

export const ProductMarketFitSurveyModal = ({
  modal,
}: ModalProps<ProductMarketFitSurveyParams>) => {
  const { onClose } = modal.params!;
  // Read from the store once, on the first render, so the answer carries the language pair that
  // was current when the question opened.
  const [langPairCode] = useState(() => selectExistingUserLanguageCode(store.getState()));
  const [selected, setSelected] = useState<string>();
  const [text, setText] = useState('');
  const isOther = selected === OTHER;

  // Runs for the close button as well, so a choice made before closing still counts as an answer.
  const handOver = () => {
    if (!selected) {
      onClose();
      return;
    }
    // "Other" with "Songs" becomes "Other - Songs", and closing without words leaves plain
    // "Other". Words typed before switching to another option stay in state but are left out here.
    const answer = isOther && text ? `${OTHER} - ${text}` : selected;
    onClose({ howWouldYouLikeToImprovePronunciation: answer, langPairCode });
  };

  return (
    <TavrelModalWrapper>
      {({ closeModal }) => {
        const close = () => {
          handOver();
          closeModal();
          if (isKeyboardVisible()) dismissKeyboard();
        };
        const submit = () => {
          // A fixed option needs no words, so leftover or empty text does not matter for it.
          if (!isOther || text) close();
          else {
            void showNativeInfoAlert({
              title: 'Error',
              message: 'Please enter your feedback.',
              buttonText: 'Ok',
            });
          }
        };
        return (
          <SurveyCard
            picture={<SurveySVG height={64} />}
            question="How would you like to improve your pronunciation?"
            submitText="Submit"
            canSubmit={selected !== undefined}
            onSubmit={submit}
            onClose={close}
          >
            {ANSWERS.map((answer) => (
              <BasicRadioButtonOption
                key={answer}
                title={answer}
                isSelected={answer === selected}
                onSelect={() => setSelected(answer)}
              />
            ))}
            {isOther ? (
              <SurveyTextField
                accessibilityLabel={OTHER}
                autoCorrect={false}
                spellCheck={false}
                value={text}
                onChangeText={setText}
              />
            ) : null}
          </SurveyCard>
        );
      }}
    </TavrelModalWrapper>
  );
};
