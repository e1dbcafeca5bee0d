/*
 * Asks how important the pronunciation of the language being learned is, and reports the outcome
 * through one of two callbacks. A press on an option sets the target, which enables the send
 * button; sending passes it to onAccept. Closing calls onDismiss instead and drops an option that
 * was chosen but not sent. Either callback runs before the modal closes.
 */
import type { LanguagePairCode, UserLanguagePreferences } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/utils/languages';
import { useState } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { CafeTalkSVG } from '#/ui-kit/drawings/CafeTalkSVG';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { BasicRadioButtonOption } from './BasicRadioButtonOption';
import { SurveyCard } from './SurveyCard';

/** A learner who closes the question has "dismissed" it, which the opener stores. */
type PronunciationTarget = Exclude<
  NonNullable<UserLanguagePreferences['pronunciationTarget']>,
  'dismissed'
>;

type Params = {
  langPairCode: LanguagePairCode;
  onAccept: (target: PronunciationTarget) => void;
  onDismiss: () => void;
};

/**
 * Both the values handed to onAccept and the last part of their text keys, in the order shown. A
 * new value needs a matching text and a place in the PronunciationTarget type.
 */
const TARGETS = ['soundNative', 'understand', 'unimportant'] as const;

export const PronunciationTargetModal = ({ modal }: ModalProps<Params>) => {
  const { langPairCode, onAccept, onDismiss } = modal.params!;
  const [target, setTarget] = useState<PronunciationTarget>();
  // For "en-US_de-DE" this is "German". A missing text leaves the name empty.
  const language = t(`LANGUAGES.${getLearnLanguage(langPairCode)}`) ?? '';

  return (
    <TavrelModalWrapper>
      {({ closeModal }) => (
        <SurveyCard
          picture={<CafeTalkSVG height={140} />}
          question={t('PRONUNCIATION_TARGET.intro', { language })}
          submitText={t('SEND_ANSWER')}
          canSubmit={target !== undefined}
          closeTestId="PronunciationTargetModalCloseButton"
          submitTestId="PronunciationTargetModalSendButton"
          onSubmit={() => {
            // Narrows the type for onAccept, besides the button being disabled until a target is
            // set.
            if (!target) return;
            onAccept(target);
            closeModal();
          }}
          onClose={() => {
            onDismiss();
            closeModal();
          }}
        >
          {TARGETS.map((value) => (
            <BasicRadioButtonOption
              key={value}
              title={t(`PRONUNCIATION_TARGET.${value}`)}
              isSelected={value === target}
              onSelect={() => setTarget(value)}
            />
          ))}
        </SurveyCard>
      )}
    </TavrelModalWrapper>
  );
};
