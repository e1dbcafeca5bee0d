import { onOtherTabs, tellOtherTabs } from '#/platform/otherTabs';
import { restartApp } from '#/platform/updates';
import { logFailure } from '#/services/logFailure';
import { selectUserId } from '#/state/accountSelectors';
import { persistor, store } from '#/state/store';
import { takeOverSlices } from '#/state/takeOver';

const takeOver = (slices: readonly string[]) =>
  persistor.readAnew(slices, (written) => store.dispatch(takeOverSlices(written)));

/**
 * What one tab has written of the learner's progress, the others take over before they count on it.
 * When another learner signs in, or this one out, the app's other tabs start anew: they would go on
 * writing what they know of the first over what is kept of the second.
 */
export const followOtherTabs = (): (() => void) => {
  const getLearner = () => selectUserId(store.getState());
  let learner = getLearner();
  const stopTelling = store.subscribe(() => {
    if (getLearner() === learner) return;
    learner = getLearner();
    persistor.flush().then(
      () => tellOtherTabs({ learner }),
      (error) => logFailure('The other tabs were not told', error),
    );
  });
  const stopHearing = onOtherTabs(({ learner: other, slices }) => {
    const isSameLearner = other === getLearner();
    if (slices) {
      if (isSameLearner)
        takeOver(slices).catch((error) => logFailure('Another tab was not followed', error));
    } else if (!isSameLearner)
      restartApp().catch((error) => logFailure('The app did not restart', error));
  });
  return () => {
    stopTelling();
    stopHearing();
  };
};
