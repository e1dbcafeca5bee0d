import type { GetYesterdayAndTodayWOTDData, LanguagePairCode } from '@tavrel/models';
import { DateTime } from 'luxon';
import { logFailure } from '#/services/logFailure';
import { invokeInServer } from '#/services/serviceClient';
import { currentDateTime } from '#/state/dateTimes';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { selectDebugDateOverwrite } from './wordOfTheDaySelectors';

/** Developers move this clock, to see tomorrow's results today. */
export const getNowDate = (): DateTime => {
  const overwrite = selectDebugDateOverwrite(store.getState());
  return overwrite ? DateTime.fromISO(overwrite) : DateTime.now();
};

/** Of one language pair at most: that of the last answer. */
export type WordsOfTheDay = Partial<Record<LanguagePairCode, GetYesterdayAndTodayWOTDData>>;

export type FetchedWords = {
  langPairCode: LanguagePairCode;
  /** Absent when the service had no answer: then there is nothing to show. */
  result?: GetYesterdayAndTodayWOTDData;
};

export const getYesterdayAndTodayWOTD = async (): Promise<FetchedWords> => {
  const state = store.getState();
  const langPairCode = selectExistingUserLanguageCode(state);
  const date = selectDebugDateOverwrite(state) ?? currentDateTime();
  try {
    const params = { date, langPairCode };
    return { langPairCode, result: await invokeInServer('getYesterdayAndTodayWOTD', { params }) };
  } catch (failure) {
    logFailure('There is no word of the day', failure);
    return { langPairCode };
  }
};
