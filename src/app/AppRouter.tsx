/*
 * Puts together the root of the app: the store, the crash boundary, the gate that waits for stored
 * state, the live configuration, the modals and the navigation container around App. Some work
 * starts on import, before anything is drawn, and beforeLift finishes the preparation while the
 * splash screen stands. Only then does PersistGate mount what is inside it, so navigationRef stays
 * empty until the gate has opened.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { initializeLocalPushNotifications } from '#/features/reminders/initializeLocalPushNotifications';
import { ModalProvider } from '#/modals/ModalProvider';
import { navigationRef } from '#/navigation/navigationApi';
import { loadFonts } from '#/platform/fonts';
import { GestureRoot } from '#/platform/GestureRoot';
import { getRunningPackage } from '#/platform/updates';
import { log } from '#/services/log';
import { logFailure } from '#/services/logFailure';
import { deepLinkDetected } from '#/state/deepLink';
import { getSanitizedState, persistor, store } from '#/state/store';
import { SnackbarProvider } from '#/ui-kit/Snackbar';
import { useBeforeFirstRender } from '#/ui-kit/useBeforeFirstRender';
import { App } from './App';
import { CrashBoundary } from './CrashBoundary';
import { DeepLinkDetector } from './DeepLinkDetector';
import { FocusedTabProvider } from './FocusedTabProvider';
import { initializeApp } from './initializeApp';
import { modalsStack } from './modalsStack';
import { PersistGate } from './PersistGate';
import { RealTimeConfigUpdaterContainer } from './RealTimeConfigUpdaterContainer';
import { SplashScreen } from './SplashScreen';

LogBox.ignoreAllLogs();
initializeLocalPushNotifications();
/**
 * Loading starts on import, to run alongside the restoring of state. The failure is caught here,
 * so awaiting this promise later doesn't fail for want of a font.
 */
const fontsLoaded = loadFonts().catch((failure) => logFailure('The fonts did not load', failure));

/**
 * Logs the state as it is before the first render, which may be before the stored state is back;
 * beforeLift logs it again around the initialization.
 */
const logStartUp = async () => {
  log('debug', `state = ${JSON.stringify(getSanitizedState())}`, 'STARTUP');
  const runningPackage = await getRunningPackage();
  const described = runningPackage ? JSON.stringify(runningPackage) : 'None';
  log('debug', `Code Push local package = ${described}`, 'STARTUP');
};

/**
 * PersistGate calls this once the stored state is restored, so initializeApp works on the
 * learner's own data.
 */
const beforeLift = async () => {
  const logStep = (step: string) =>
    log('debug', `${step}: ${JSON.stringify(getSanitizedState())}`, 'PERSISTENCE');
  logStep('before lift starts');
  // Fonts and initialization run side by side, and the slower one sets the wait. If initializeApp
  // rejects, the closing step isn't logged, and PersistGate logs the failure and opens all the
  // same.
  await Promise.all([store.dispatch(initializeApp()), fontsLoaded]);
  logStep('before lift ends');
};

// A screen that the present set of routes lacks is no fault: the learner stays where they are.
const ignoreUnknownRoute = () => undefined;

// A screen has no address of its own, nor does the navigator need to work one out for each.
const noAddresses = { enabled: false, prefixes: [] };

export const AppRouter = () => {
  useBeforeFirstRender(logStartUp);
  useEffect(() => log('debug', 'Router mounted', 'STARTUP'), []);

  // The nesting carries meaning. DeepLinkDetector stands outside the gate, so a link that arrives
  // during the splash screen still reaches the store. CrashBoundary stands outside both and so
  // catches drawing errors from either, but not those of GestureRoot or Provider above it. The
  // navigation container lies within ModalProvider, which lets modals outlive a change of screen.
  return (
    <GestureRoot>
      <Provider store={store as never}>
        <CrashBoundary>
          <DeepLinkDetector onDeepLinkDetected={(url) => store.dispatch(deepLinkDetected(url))}>
            <PersistGate
              persistor={persistor}
              placeholder={<SplashScreen />}
              onBeforeLift={beforeLift}
            >
              <RealTimeConfigUpdaterContainer>
                <SafeAreaProvider>
                  <SnackbarProvider>
                    <ModalProvider stack={modalsStack}>
                      <NavigationContainer
                        ref={navigationRef}
                        onUnhandledAction={ignoreUnknownRoute}
                        linking={noAddresses}
                        documentTitle={{ enabled: false }}
                      >
                        <FocusedTabProvider>
                          <App />
                        </FocusedTabProvider>
                      </NavigationContainer>
                    </ModalProvider>
                  </SnackbarProvider>
                </SafeAreaProvider>
              </RealTimeConfigUpdaterContainer>
            </PersistGate>
          </DeepLinkDetector>
        </CrashBoundary>
      </Provider>
    </GestureRoot>
  );
};
