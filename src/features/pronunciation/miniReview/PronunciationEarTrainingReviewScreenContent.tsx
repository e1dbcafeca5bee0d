/*
 * Shows the ear training prompt on a confirmation page whose button calls onConfirmation.
 */
import { t } from '#/texts/i18n';
import {
  MiniReviewEarTrainingIntroduction,
  MiniReviewEarTrainingPractice,
} from './earTrainingPrompts';
import { FullScreenConfirmation } from './FullScreenConfirmation';
import {
  type MiniReviewPromptProps,
  PronunciationEarTrainingInteractiveTaskReviewPromptType,
} from './promptTypes';

export const PronunciationEarTrainingReviewScreenContent = ({
  onConfirmation,
  promptType,
}: MiniReviewPromptProps) => {
  // One flag picks both the button text and the content, so they cannot disagree. Each type other
  // than Introduction gets the practice prompt with LETS_PRACTICE_AGAIN.
  const isIntroduction =
    promptType === PronunciationEarTrainingInteractiveTaskReviewPromptType.Introduction;
  return (
    <FullScreenConfirmation
      buttonAction={onConfirmation}
      buttonTestId="earTrainingMiniReviewConfirmationButton"
      buttonText={t(isIntroduction ? 'LETS_DO_IT' : 'LETS_PRACTICE_AGAIN')}
      renderContent={() =>
        isIntroduction ? <MiniReviewEarTrainingIntroduction /> : <MiniReviewEarTrainingPractice />
      }
    />
  );
};
