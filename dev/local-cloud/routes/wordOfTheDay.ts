/*
 * Gives the word of the day with yesterday's result, and the rounds for debugging. The day is the
 * learner's own, taken from the date in the query.
 */
import { type GetRoundsWOTDData, type GetYesterdayAndTodayWOTDData, PATH } from '@tavrel/models';
import { DateTime } from 'luxon';
import { HttpError } from '../http';
import { getRounds, getWordOfTheDay } from '../learning/wordOfTheDay';
import type { ServiceRoute } from '../serviceApi';

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path:
      PATH.LANGUAGE_PREFIX + PATH.WORD_OF_THE_DAY.PREFIX + PATH.WORD_OF_THE_DAY.YESTERDAY_AND_TODAY,
    handler: (context): GetYesterdayAndTodayWOTDData => {
      // The offset in the date is kept; otherwise the day would be that of this machine's zone.
      const today = DateTime.fromISO(context.query.date ?? '', { setZone: true });
      if (!today.isValid) throw new HttpError(400, 'Which day is it?');
      // Luxon compares days by local time, so both dates need the same zone. An account made at
      // 23:30 UTC on 1 March belongs to 2 March for a learner at +02:00.
      const createdAt = DateTime.fromISO(context.learner.createdAt, { zone: today.zone });
      return {
        today: getWordOfTheDay(context, today, { isAnswered: false }),
        // Whoever wasn't here yesterday awaits no results.
        ...(!createdAt.hasSame(today, 'day') && {
          yesterday: getWordOfTheDay(context, today.minus({ days: 1 }), { isAnswered: true }),
        }),
      };
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.WOTD_DEBUG.PREFIX + PATH.WOTD_DEBUG.ROUNDS,
    handler: (context): GetRoundsWOTDData => getRounds(context, DateTime.now()),
  },
];
