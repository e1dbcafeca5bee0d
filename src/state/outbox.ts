import type { LanguagePairCode, PostLessonProgress } from '@tavrel/models';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';
import type { CredentialsState } from './credentials';
import type { ReviewAnswer } from './reviewSession';

/** Something that a learner did in a review or a lesson. The service must hear of it, and count it once. */
export type OutboxMessage = {
  /**
   * The learner's local time when it was done. It goes along with every attempt: by that the service
   * recognises what it has already.
   */
  at: string;
  langPairCode: LanguagePairCode;
} & (
  | { kind: 'answer'; cardId: string; answer: ReviewAnswer; shouldUpdate: boolean }
  | { kind: 'undo'; cardId: string }
  | { kind: 'completion' }
  | ({ kind: 'lessonProgress' } & PostLessonProgress)
);

type KeptMessage = OutboxMessage & { userID?: string };

/** Each run of the app has a list of its own: two browser tabs must not write over one another. */
export type OutboxState = Readonly<Record<string, readonly KeptMessage[]>>;

const thisRun = createGUIDv4();

/** Outlives a log-out: what waits for a connection then goes out when that learner is back. */
export const outboxReducer = createDynamicReducer<OutboxState>('OUTBOX', {});

export const keepMessage = outboxReducer.createAction<KeptMessage>(
  'KEEP_MESSAGE',
  (state, { payload }) => ({ ...state, [thisRun]: [...(state[thisRun] ?? []), payload] }),
);

export const messageDelivered = outboxReducer.createAction<KeptMessage>(
  'MESSAGE_DELIVERED',
  (state, { payload }) =>
    Object.fromEntries(
      Object.entries(state)
        .map(([run, messages]) => [run, messages.filter((message) => message !== payload)] as const)
        .filter(([, messages]) => messages.length > 0),
    ),
);

/** Of whoever is signed in, oldest first. */
export const selectWaitingMessages = ({
  reviewOutbox,
  secure,
}: StateWith<'reviewOutbox', OutboxState> & StateWith<'secure', CredentialsState>) =>
  Object.values(reviewOutbox)
    .flat()
    .filter(({ userID }) => userID === secure.userID)
    .sort((left, right) => Date.parse(left.at) - Date.parse(right.at));
