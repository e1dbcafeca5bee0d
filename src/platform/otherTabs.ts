import type { Unsubscribe } from './listeners';

export type TabMessage = {
  /** Who is signed in there. */
  learner?: string;
  /** What was written there of the state that all tabs share. */
  slices?: readonly string[];
};

/** An app on a phone is open once; a browser may have it open in several tabs over one storage. */
export const tellOtherTabs = (_message: TabMessage): void => undefined;

export const onOtherTabs =
  (_listener: (message: TabMessage) => void): Unsubscribe =>
  () =>
    undefined;
