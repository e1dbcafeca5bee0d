/*
 * Draws the navigator under the modals and ties the app's long-running work to its own mounting.
 * Most of that work is effects with no dependencies, which start once: app state, window size,
 * opened pushes, other tabs and the two deliveries. One timer holds back the later parts and the
 * preloaded pictures until the first screen has had its time, and the font follows the language
 * pair.
 */
import { getLearnLanguage } from '@tavrel/models/languages';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { keepDeliveringProgress } from '#/features/progress/streak/keepDeliveringProgress';
import { onAppStateChange } from '#/platform/appLifecycle';
import { loadLearnFont } from '#/platform/learnFont';
import { restartApp } from '#/platform/updates';
import { onWindowOutgrown } from '#/platform/windowSize';
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { log } from '#/services/log';
import { logFailure } from '#/services/logFailure';
import { keepDeliveringOutbox } from '#/services/outbox';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { getSanitizedState, persistor } from '#/state/store';
import { AppStatusBar } from '#/ui-kit/AppStatusBar';
import { AppNavigator } from './AppNavigator';
import { ManualModalsStackContainer } from './covers/ManualModalsStackContainer';
import { followOtherTabs } from './followOtherTabs';
import { loadLaterParts } from './laterPart';
import { listenToOpenedPushes } from './listenToOpenedPushes';
import { PreloadedPictures } from './PreloadedPictures';

const followAppState = () =>
  onAppStateChange((appState) => {
    // Leaving the foreground may be the last chance to write, so the stored state is flushed on
    // every state other than active.
    if (appState !== 'active') persistor.flush();
    AppVisibilityApi.onVisibilityChange(appState);
  });

/** Screens are laid out for the window in which the app started. */
const startAnewForNewSize = () =>
  onWindowOutgrown(() => {
    // The restart waits for the flush, since changes not yet written would be lost with the
    // running app. If the flush fails, there is no restart, only a log entry.
    persistor
      .flush()
      .then(() => restartApp())
      .catch((error) => logFailure('The app did not start anew', error));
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
  // Runs twice: on mount, when the flag is still false and nothing happens, and again once the
  // timer has set it.
  useEffect(() => {
    // A part that fails here is fetched again, and missed aloud, when it is shown.
    if (isFirstScreenUp)
      loadLaterParts().catch((error) => logFailure('The later parts did not load', error));
  }, [isFirstScreenUp]);
  const pair = useSelector(selectUserLanguagePairCode);
  // Runs again on each change of pair. Without a pair, loadLearnFont is handed that empty value
  // instead of a language.
  useEffect(() => {
    loadLearnFont(pair && getLearnLanguage(pair)).catch((error) =>
      logFailure('The font did not load', error),
    );
  }, [pair]);
  // These functions are given to useEffect as they are, so whatever they return is taken for the
  // clean-up: it must be a function or undefined, never a promise.
  useEffect(listenToOpenedPushes, []);
  useEffect(followAppState, []);
  useEffect(startAnewForNewSize, []);
  useEffect(followOtherTabs, []);
  useEffect(keepDeliveringOutbox, []);
  useEffect(keepDeliveringProgress, []);

  return (
    <>
      <AppStatusBar hidden />
      <ManualModalsStackContainer>
        <AppNavigator />
      </ManualModalsStackContainer>
      {isFirstScreenUp ? <PreloadedPictures /> : null}
    </>
  );
};
