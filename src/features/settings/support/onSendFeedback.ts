/*
 * Sends a star rating with optional feedback to the server, then stores the rating locally. Both
 * steps after a wait ask the errand whether the result is still wanted.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { invokeInServer } from '#/services/serviceClient';
import { beginErrand } from '#/state/errand';
import { updateUserRating } from '#/state/main';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { config, deviceCompleteModel } from '#/ui-kit/config';
import { osNameAndVersion } from './supportLinks';

type Rating = {
  feedback: string;
  starAmount: number;
};

const HIGHEST_LOW_RATING = 3;

export const trackInAppRatingEventIfNeeded = ({ feedback, starAmount }: Rating): void => {
  // An event is sent only for 3 stars or fewer with empty feedback: 3 with no text counts, 4 with
  // no text doesn't, nor does 2 with a comment.
  if (feedback || starAmount > HIGHEST_LOW_RATING) return;
  analytics.track('Low star rating without comment', {
    language: selectExistingUserLanguageCode(store.getState()),
    starAmount,
  });
};

/** Sends what the learner thinks of the app. */
export const onSendFeedback = async ({
  feedback,
  langPairCode,
  starAmount,
}: Rating & { langPairCode?: LanguagePairCode }): Promise<void> => {
  if (!langPairCode) throw new Error('Tried to send feedback without a selected user language');
  // Begun before the first await, so the check covers the device lookup too.
  const isWanted = beginErrand();
  const deviceModel = await deviceCompleteModel();
  if (!isWanted()) return;
  trackInAppRatingEventIfNeeded({ feedback, starAmount });
  await invokeInServer('createAppReview', {
    params: {
      appVersion: config.app_version,
      deviceModel,
      feedback,
      languageCode: langPairCode,
      os: osNameAndVersion,
      rating: starAmount,
    },
  });
  // Reached only if the request succeeded; a rejected call leaves the stored rating as it was.
  if (isWanted()) store.dispatch(updateUserRating(starAmount));
};
