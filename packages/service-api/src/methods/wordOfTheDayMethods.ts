/*
 * Fetches word-of-the-day data through two GET requests: one for yesterday and today, the other
 * for rounds under the debug path. Each response has its own schema, which parseWith turns into a
 * parser.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import {
  GetRoundsWOTDDataSchema,
  GetYesterdayAndTodayWOTDDataSchema,
} from '@tavrel/models/wordOfTheDayPayloads';
import { makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

export const wordOfTheDayMethods = {
  // Here langPairCode travels inside the payload together with date, not as a separate request
  // option.
  getYesterdayAndTodayWOTD: (payload: { date: string; langPairCode: LanguagePairCode }) =>
    makeRequestWithResponse(
      {
        endpoint:
          PATH.LANGUAGE_PREFIX +
          PATH.WORD_OF_THE_DAY.PREFIX +
          PATH.WORD_OF_THE_DAY.YESTERDAY_AND_TODAY,
        method: 'GET',
        payload,
      },
      parseWith(GetYesterdayAndTodayWOTDDataSchema),
    ),

  getRoundsWOTD: (payload: { langPairCode: LanguagePairCode }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.WOTD_DEBUG.PREFIX + PATH.WOTD_DEBUG.ROUNDS,
        method: 'GET',
        payload,
      },
      parseWith(GetRoundsWOTDDataSchema),
    ),
};
