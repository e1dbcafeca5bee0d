import { onLearnerInOtherTab, tellOtherTabs } from '#/platform/otherTabs';
import { restartApp } from '#/platform/updates';
import { logFailure } from '#/services/logFailure';
import { selectUserId } from '#/state/accountSelectors';
import { persistor, store } from '#/state/store';

/**
 * When another learner signs in, or this one out, the app's other tabs start anew: they would go on
 * writing what they know of the first over what is kept of the second.
 */
export const followLearnerInOtherTabs = (): (() => void) => {
  const getLearner = () => selectUserId(store.getState());
  let learner = getLearner();
  const stopTelling = store.subscribe(() => {
    if (getLearner() === learner) return;
    learner = getLearner();
    persistor.flush().then(
      () => tellOtherTabs(learner),
      (error) => logFailure('The other tabs were not told', error),
    );
  });
  const stopHearing = onLearnerInOtherTab((other) => {
    if (other !== getLearner())
      restartApp().catch((error) => logFailure('The app did not restart', error));
  });
  return () => {
    stopTelling();
    stopHearing();
  };
};
