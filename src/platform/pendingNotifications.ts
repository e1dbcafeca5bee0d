export type PendingNotification = {
  id: string;
  title: string;
  message: string;
  /** Milliseconds since 1970. */
  time: number;
  repeat?: 'day';
  userData: Record<string, unknown>;
};

/** The next time after `now`, at the same time by the wall clock, also where a day has 23 hours. */
export const getNextTime = ({ time, repeat }: PendingNotification, now: number) => {
  if (time > now) return time;
  if (repeat !== 'day') return undefined;
  const first = new Date(time);
  const next = new Date(now);
  next.setHours(first.getHours(), first.getMinutes(), first.getSeconds(), 0);
  if (next.getTime() <= now) next.setDate(next.getDate() + 1);
  return next.getTime();
};
