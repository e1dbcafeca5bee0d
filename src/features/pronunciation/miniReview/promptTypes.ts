/**
 * Numbers the prompts of two review kinds: 1 is OneTimeExplanation in one enum, Practice in the
 * other.
 */
export enum PronunciationInteractiveTaskReviewPromptType {
  Introduction = 0,
  OneTimeExplanation = 1,
  Review = 2,
}

export enum PronunciationEarTrainingInteractiveTaskReviewPromptType {
  Introduction = 0,
  Practice = 1,
}

export type MiniReviewPromptProps = {
  onConfirmation: () => void;
  promptType: number;
};
