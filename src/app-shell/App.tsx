/*
 * Renders the root of the app and starts the listeners that live as long as it does. The effects
 * have empty dependency lists, so they run on mount, and a function that one returns is what React
 * calls on unmount.
 */
import { useEffect } from 'react';
import { keepDeliveringReviewMessages } from '#/features/review/answerRequests';
import { onAppStateChange } from '#/platform/appLifecycle';
import { log } from '#/services/log';
import { getSanitizedState, persistor } from '#/state/store';
import { AppStatusBar } from '#/ui-kit/AppStatusBar';
import { AppNavigator } from './AppNavigator';
import { AppVisibilityApi } from './AppVisibilityApi';
import { ManualModalsStackContainer } from './covers/ManualModalsStackContainer';
import { followLearnerInOtherTabs } from './followLearnerInOtherTabs';
import { listenToOpenedPushes } from './listenToOpenedPushes';
import { PreloadedPictures } from './PreloadedPictures';

/**
 * Passes on the result of `onAppStateChange`, so that React receives it as the effect's cleanup.
 */
const followAppState = () =>
  onAppStateChange((appState) => {
    // In the background the app can be ended without notice, so pending state is written out now.
    if (appState !== 'active') persistor.flush();
    AppVisibilityApi.onVisibilityChange(appState);
  });

export const App = () => {
  useEffect(() => {
    log('debug', `App mounted state = ${JSON.stringify(getSanitizedState())}`, 'STARTUP');
  }, []);
  useEffect(listenToOpenedPushes, []);
  useEffect(followAppState, []);
  useEffect(followLearnerInOtherTabs, []);
  useEffect(keepDeliveringReviewMessages, []);

  return (
    <>
      <AppStatusBar hidden />
      <AppNavigator />
      <ManualModalsStackContainer />
      <PreloadedPictures />
    </>
  );
};
