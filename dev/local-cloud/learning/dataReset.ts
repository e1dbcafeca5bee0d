import { DateTime } from 'luxon';
import type { ServiceContext } from '../serviceApi';

const resetsOf = ({ store }: Pick<ServiceContext, 'store'>) => store<string>('reset');
const LAST = 'last';

/** When the learner last reset all data of the language, in universal time; empty if never. */
export const getResetAt = (context: Pick<ServiceContext, 'store'>): string =>
  resetsOf(context).get(LAST) ?? '';

/** Forgets all that was learned in the language, also what other devices have yet to tell of it. */
export const resetData = (context: ServiceContext): void => {
  const { cloud, langPairCode, learner, now } = context;
  const before = DateTime.fromISO(getResetAt(context));
  cloud.records.removeAll('learners', learner.id, langPairCode);
  // Whose clock is ahead would have nothing counted until then. Each reset is later than the one before.
  const at = Math.min(now.toMillis(), Date.now());
  const resetAt = before.isValid ? Math.max(at, before.toMillis() + 1) : at;
  resetsOf(context).set(LAST, new Date(resetAt).toISOString());
};

/** Whether this was done before the learner reset all data, and reaches the service only now. */
export const wasReset = (context: ServiceContext, at: DateTime = context.now): boolean => {
  const resetAt = getResetAt(context);
  return resetAt !== '' && at <= DateTime.fromISO(resetAt);
};
