import { DateTime } from 'luxon';

/** Months begin and end there, wherever the phone is. */
const LEADERBOARD_ZONE = 'America/Chicago';

type TimeLeft = { days: number; hours: number; minutes: number };

/** Until the month's end; nothing where the device doesn't know the zone. */
export const getTimeUntilReset = (zone = LEADERBOARD_ZONE): TimeLeft | undefined => {
  const now = DateTime.now().setZone(zone);
  if (!now.isValid) return undefined;
  const { days, hours, minutes } = now
    .endOf('month')
    .diff(now, ['days', 'hours', 'minutes', 'seconds']);
  return { days, hours, minutes };
};
