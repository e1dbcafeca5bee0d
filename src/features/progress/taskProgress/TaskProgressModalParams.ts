import type { ReactNode } from 'react';

export type TaskProgressModalParams = {
  heading?: string;
  subheading?: string;
  content: ReactNode;
  primaryActionButtonText: string;
  onPrimaryActionButtonPress: () => void;
  secondaryButtons?: { text: string; onPress: () => void }[];
  /** Keeps the learner from closing the page before having seen it. */
  enableActionButtonsAfterDelay?: boolean;
  /** Runs before any button closes the modal. */
  onClose?: () => void;
};
