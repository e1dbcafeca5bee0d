import { useEffect, useState } from 'react';
import { keepDeliveringReviewMessages } from '#/features/review/answerRequests';
import { onAppStateChange } from '#/platform/appLifecycle';
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { bug } from '#/services/debugTrace';
import { log } from '#/services/log';
import { getSanitizedState, persistor } from '#/state/store';
import { AppStatusBar } from '#/ui-kit/AppStatusBar';
import { AppNavigator } from './AppNavigator';
import { ManualModalsStackContainer } from './covers/ManualModalsStackContainer';
import { followLearnerInOtherTabs } from './followLearnerInOtherTabs';
import { loadLaterParts } from './laterPart';
import { listenToOpenedPushes } from './listenToOpenedPushes';
import { PreloadedPictures } from './PreloadedPictures';

const followAppState = () =>
  onAppStateChange((appState) => {
    if (appState !== 'active') persistor.flush();
    AppVisibilityApi.onVisibilityChange(appState);
  });

/** By then the first screen stands, and the browser may fetch what the next ones need. */
const FIRST_SCREEN_MS = 1000;

export const App = () => {
  const [isFirstScreenUp, setIsFirstScreenUp] = useState(false);
  useEffect(() => {
    log('debug', `App mounted state = ${JSON.stringify(getSanitizedState())}`, 'STARTUP');
  }, []);
  useEffect(() => {
    const timer = setTimeout(() => setIsFirstScreenUp(true), FIRST_SCREEN_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    // A part that fails here is fetched again, and missed aloud, when it is shown.
    if (isFirstScreenUp) loadLaterParts().catch(bug);
  }, [isFirstScreenUp]);
  useEffect(listenToOpenedPushes, []);
  useEffect(followAppState, []);
  useEffect(followLearnerInOtherTabs, []);
  useEffect(keepDeliveringReviewMessages, []);

  return (
    <>
      <AppStatusBar hidden />
      <AppNavigator />
      <ManualModalsStackContainer />
      {isFirstScreenUp ? <PreloadedPictures /> : null}
    </>
  );
};
