import type { Unsubscribe } from './listeners';

/** An app on a phone is open once; a browser may have it open in several tabs over one storage. */
export const tellOtherTabs = (_learner: string | undefined): void => undefined;

export const onLearnerInOtherTab =
  (_listener: (learner: string | undefined) => void): Unsubscribe =>
  () =>
    undefined;
