/*
 * Decides what a learner who isn't ready for the app sees: the login view, a loading screen, the
 * level picker, or nothing while the language wizard is opened on top. The choice is derived at
 * each render from store selectors, so signing in or saving a language moves the screen on by
 * itself. Sign-in calls share one wrapper that keeps the busy flag, and chosen levels are
 * dispatched to the store together with the refreshes that follow them.
 */
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { authService } from '#/services/authService';
import { log } from '#/services/log';
import { selectIsUserLoggedIn } from '#/state/authSelectors';
import { rescheduleLocalPushNotifications } from '#/state/commonActions';
import { refreshDailyGoals } from '#/state/dailyGoals';
import { initializeProgress } from '#/state/languageProgress';
import { fetchLessonsData } from '#/state/lessons';
import { updateLanguagePreferences } from '#/state/preferences';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import {
  selectShouldShowSelectLanguageLevel,
  selectShouldShowSelectLanguageWizard,
  selectShouldUserManuallyLogIn,
} from '#/state/sharedSelectors';
import { store } from '#/state/store';
import { config } from '#/ui-kit/config';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { palette } from '#/ui-kit/palette';
import { SelectLanguageLevel } from '../level/SelectLanguageLevel';
import { useIsSavingLanguage } from '../wizard/saveChosenLanguage';
import { LoginView } from './LoginView';

/**
 * Reads the store at the moment of the call, so a handler gets the current language and not that
 * of an earlier render.
 */
const getActiveLanguage = () => {
  const language = selectActiveLanguage(store.getState());
  if (!language) throw new Error('User language not set');
  return language;
};

const completeLevels = (userLevelPronunciation: PronunciationLevel, userLevel: Level) => {
  const { code } = getActiveLanguage();
  // The new levels are dispatched ahead of the refreshes below; none of these dispatches is
  // awaited.
  store.dispatch(
    updateLanguagePreferences({ code, preferences: { userLevel, userLevelPronunciation } }),
  );
  store.dispatch(refreshDailyGoals());
  store.dispatch(rescheduleLocalPushNotifications());
  store.dispatch(initializeProgress());
  store.dispatch(fetchLessonsData());
};

/** The other levels are complete once the learner has told how well they speak. */
const onLevelSelected = (level: Level) => {
  // Called for its check alone: without an active language this throws, even for a level that
  // isn't saved yet.
  getActiveLanguage();
  // Beginner is saved at once for both levels. Any other level changes nothing here and waits for
  // the picker's second callback, completeLevels.
  if (level === Level.Beginner) completeLevels(PronunciationLevel.Beginner, level);
};

/**
 * Finishing the wizard goes back to this screen, where the selectors decide what comes next.
 */
const openWizard = () =>
  navigationApi.navigate('SelectLanguageWizard', {
    isChangingDifficulty: false,
    onFinish: navigationApi.goBack,
  });

const useSignIn = () => {
  // One flag for all four ways to sign in, as the login view shows a single spinner for them.
  const [isLoading, setIsLoading] = useState(false);

  // There the system's sign-in sheet may be left without an answer.
  useEffect(
    () =>
      config.isIos ? AppVisibilityApi.addBackgroundCallback(() => setIsLoading(false)) : undefined,
    [],
  );

  // Wraps a sign-in so that the flag is up before it starts and down after it ends. A failure is
  // logged and goes no further, so the handlers don't reject and the last line is reached then
  // too.
  const during = (signIn: () => Promise<void>) => async () => {
    setIsLoading(true);
    try {
      await signIn();
    } catch (failure) {
      log('debug', `Not signed in: ${getErrorMessage(failure)}`, 'ONBOARDING');
    }
    setIsLoading(false);
  };

  return {
    isLoading,
    onLogin: during(() => authService.logIn('auth0')),
    onTryFree: during(() => authService.signUp('auth0')),
    onSecondaryLogin: during(() => authService.logIn('cognito')),
    onSecondaryTryFree: during(() => authService.signUp('cognito')),
  };
};

/** Where the app starts for whoever isn't signed in or has no language or level yet. */
export const GetStartedScreen = () => {
  const signIn = useSignIn();
  const isSavingLanguage = useIsSavingLanguage();
  const isLoggedIn = useSelector(selectIsUserLoggedIn);
  const isLanguageNeeded = useSelector(selectShouldShowSelectLanguageWizard);
  const isLevelNeeded = useSelector(selectShouldShowSelectLanguageLevel);
  const activeLanguage = useSelector(selectActiveLanguage);
  const mustLogIn = useSelector(selectShouldUserManuallyLogIn);

  // A signed-out learner who needn't log in by hand counts as loading and sees the spinner.
  const isLoading = !isLoggedIn || isSavingLanguage;
  // Stays undefined when a level is needed but there is no active language, so the picker is never
  // shown without one.
  const languageToLevel = isLevelNeeded ? activeLanguage : undefined;
  const showsNothing = !mustLogIn && !isLoading && !languageToLevel;

  // Has no dependency list and so runs after every render. The route check keeps it from
  // navigating again while the wizard lies on top of this screen.
  useEffect(() => {
    if (!showsNothing || !isLanguageNeeded) return;
    if (navigationApi.getCurrentRoute()?.name === 'GetStarted') openWizard();
  });

  // Must come before the loading check: a signed-out learner also makes isLoading true, and the
  // spinner would then hide the login view.
  if (mustLogIn) return <LoginView {...signIn} />;
  if (isLoading) {
    return <LoadingScreen backgroundColor={palette.white} spinnerColor={palette.pastel_green} />;
  }
  return languageToLevel ? (
    <SelectLanguageLevel
      userLanguage={languageToLevel}
      onUserLanguageLevelSelected={onLevelSelected}
      onUserPronunciationLevelSelected={completeLevels}
    />
  ) : null;
};
