/*
 * Splits intervals into three ranges that leave no gap: 11 is short, 12 and 80 medium, 81 long.
 */
import type { SrsInfo } from '@tavrel/models';

type Interval = Pick<SrsInfo, 'interval'>;

export const isInShortTermMemory = ({ interval }: Interval): boolean => interval < 12;
export const isInMediumTermMemory = ({ interval }: Interval): boolean =>
  interval >= 12 && interval <= 80;
export const isInLongTermMemory = ({ interval }: Interval): boolean => interval > 80;
