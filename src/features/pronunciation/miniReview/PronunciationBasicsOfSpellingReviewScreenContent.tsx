/*
 * Chooses the content and button text of a spelling review prompt by its type, and shows them on a
 * confirmation page. The button calls onConfirmation.
 */
import type { ComponentType } from 'react';
import { t } from '#/texts/i18n';
import {
  MiniReviewPronunciationEasierMemorization,
  MiniReviewPronunciationImprovement,
  MiniReviewPronunciationIntroduction,
} from './basicsOfSpellingPrompts';
import { FullScreenConfirmation } from './FullScreenConfirmation';
import {
  type MiniReviewPromptProps,
  PronunciationInteractiveTaskReviewPromptType,
} from './promptTypes';

type Prompt = { Content: ComponentType; buttonKey: 'IM_READY' | 'LETS_DO_IT' };

/**
 * The fallback for a type that has no entry in the table below.
 */
const lastPrompt: Prompt = {
  Content: MiniReviewPronunciationImprovement,
  buttonKey: 'LETS_DO_IT',
};
/**
 * Partial makes a lookup possibly undefined, so the compiler demands the fallback. A new type
 * without an entry here would silently show the last prompt.
 */
const prompts: Partial<Record<number, Prompt>> = {
  [PronunciationInteractiveTaskReviewPromptType.Introduction]: {
    Content: MiniReviewPronunciationIntroduction,
    buttonKey: 'IM_READY',
  },
  [PronunciationInteractiveTaskReviewPromptType.OneTimeExplanation]: {
    Content: MiniReviewPronunciationEasierMemorization,
    buttonKey: 'LETS_DO_IT',
  },
};

export const PronunciationBasicsOfSpellingReviewScreenContent = ({
  onConfirmation,
  promptType,
}: MiniReviewPromptProps) => {
  // Introduction gives the IM_READY button, OneTimeExplanation its own content with LETS_DO_IT,
  // and other numbers lastPrompt.
  const { Content, buttonKey } = prompts[promptType] ?? lastPrompt;
  return (
    <FullScreenConfirmation
      buttonAction={onConfirmation}
      buttonTestId="basicsOfSpellingMiniReviewConfirmationButton"
      buttonText={t(buttonKey)}
      renderContent={() => <Content />}
    />
  );
};
