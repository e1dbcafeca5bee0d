/*
 * Writes votes and dismissals into the preferences of the current language pair. On a vote the
 * machine calls `submitVote` first and the dismissal second; the latter reads the store afresh, so
 * it also marks the vote just added.
 */
import type { WordOfTheDayUserVote } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';
import { updateLanguagePreferences } from '#/state/preferences';
import {
  selectExistingUserLanguageCode,
  selectExistingUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { verticalScale } from '#/ui-kit/scaling';
import { selectWordOfTheDayVotes } from './wordOfTheDaySelectors';
import { getNowDate, type WordsOfTheDay } from './wordOfTheDayService';

/** Hides the banner until the next day. */
export const dismissWordOfTheDayBanner = ({ data }: { data: WordsOfTheDay }): void => {
  const state = store.getState();
  const code = selectExistingUserLanguageCode(state);
  // Undefined when no words for this pair are loaded. Then no vote is marked, but the date is
  // still stored and hides the banner.
  const today = data[code]?.today;
  const { wordOfTheDayVotes } = selectExistingUserLanguagePreferences(state);
  // Only the calendar day is kept: 23:00 on 22 May 2024 becomes "2024-05-22".
  store.dispatch(
    updateLanguagePreferences({
      code,
      preferences: {
        lastWordOfTheDayDismissedDate: getNowDate().toISODate()!,
        wordOfTheDayVotes: wordOfTheDayVotes.map((vote) =>
          vote.wordId === today?.wordId ? { ...vote, dismissed: true } : vote,
        ),
      },
    }),
  );
};

/**
 * Appends without looking for an earlier vote on the same word; missing votes count as an empty
 * list.
 */
export const submitVote = (vote: WordOfTheDayUserVote): void => {
  const state = store.getState();
  store.dispatch(
    updateLanguagePreferences({
      code: selectExistingUserLanguageCode(state),
      preferences: { wordOfTheDayVotes: [...(selectWordOfTheDayVotes(state) ?? []), vote] },
    }),
  );
  navigationApi.goHomeAndResetRoot();
  SnackbarAPI.showSnackbar(t('WORD_OF_THE_DAY.screen.back_tomorrow'), {
    duration: 4000,
    marginBottom: verticalScale(40),
  });
};
