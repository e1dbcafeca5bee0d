import type { DataGroup } from '@tavrel/models';

export type ActivityType = DataGroup['type'];

/** What every kind of activity is given. */
export type ActivityProps<Type extends ActivityType> = {
  dataGroup: Extract<DataGroup, { type: Type }>;
  /** Call it once, when the learner has finished the activity. */
  onComplete: () => void;
};
