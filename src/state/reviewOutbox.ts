import type { LanguagePairCode } from '@tavrel/models';
import { createDynamicReducer } from './createDynamicReducer';
import type { ReviewAnswer } from './reviewSession';

/** Something that a learner did in a review. The service must hear of it, and count it once. */
export type ReviewMessage = {
  /** When it was done: sent twice, the service knows it by that. */
  at: string;
  langPairCode: LanguagePairCode;
} & (
  | { kind: 'answer'; cardId: string; answer: ReviewAnswer; shouldUpdate: boolean }
  | { kind: 'undo'; cardId: string }
  | { kind: 'completion' }
);

type KeptMessage = ReviewMessage & { userID?: string };

export interface ReviewOutboxState {
  /** Oldest first. */
  messages: readonly KeptMessage[];
}

/** Outlives a log-out: what waits for a connection then goes out when that learner is back. */
export const reviewOutboxReducer = createDynamicReducer<ReviewOutboxState>('RO', { messages: [] });

export const keepReviewMessage = reviewOutboxReducer.createAction<KeptMessage>(
  'KEEP_REVIEW_MESSAGE',
  ({ messages }, { payload }) => ({ messages: [...messages, payload] }),
);

export const reviewMessageDelivered = reviewOutboxReducer.createAction<KeptMessage>(
  'REVIEW_MESSAGE_DELIVERED',
  ({ messages }, { payload }) => ({ messages: messages.filter((message) => message !== payload) }),
);
