/*
 * Opens the part of the app that a recognised link names. The link is tracked, a log-in link signs
 * in on development builds, and after a delay the feature is opened from the state as it is then.
 * Each feature checks whether the learner's language offers it, then navigates through a helper
 * that retries until there is a route to leave from. Start-up is thus awaited twice: first for the
 * navigator, then for a route other than Loading.
 */
import type { LanguageModule, LanguagePairCode } from '@tavrel/models';
import { QuickChatsEnabledLanguages } from '@tavrel/models/quickChats';
import { isEnglishLanguage } from '@tavrel/utils/languages';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { createTracker } from '#/services/createTracker';
import { logFailure } from '#/services/logFailure';
import { getAreCustomSentencesEnabled } from '#/services/remoteConfigFlags';
import { appLogIn, storeAuthCredentials } from '#/services/serverLogin';
import { getShouldShowTopics, getTopics } from '#/services/topics/topics';
import { selectIsUserLoggedIn } from '#/state/authSelectors';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { getAuthCredentials } from './getAuthCredentials';
import { type FeatureId, type IdentifiedDeepLink, isLogInDeepLink } from './identifyDeepLink';

const DELAY_MS = 200;
const COLD_START_DELAY_MS = 2000;
const RETRY_MS = 300;
const MAX_RETRIES = 15;

const PAIRS_WITHOUT_TOPICS: readonly LanguagePairCode[] = ['en-US_en-US', 'en-US_he-IL'];

/** The name and the password of a log-in link stay here. */
export const trackDeepLinkRecognized = createTracker(
  'dlink_recognized',
  (link: IdentifiedDeepLink) => ({
    id: link.id,
    ...('src' in link && link.src && { src: link.src }),
  }),
);

/** At a slow start the feature's route comes after the navigator. */
const canNavigate = () => {
  // Before initialization this is false and the route isn't asked for.
  const route = navigationApi.getIsInitialized() && navigationApi.getCurrentRoute();
  return Boolean(route && route.name !== 'Loading');
};

/**
 * Checks at once and then up to 15 times more, 300 ms apart, so it gives up after about 4.5
 * seconds. A navigation that throws is logged and not tried again.
 */
const handleDeepLinkDelayedNavigation = (navigate: () => void, retries = 0): void => {
  if (canNavigate()) {
    try {
      // A dialog would cover the screen that the learner has asked for.
      modalApi.closeAllModals();
      navigate();
    } catch (failure) {
      console.log('Error in handleDeepLinkDelayedNavigation: ', failure);
    }
  } else if (retries < MAX_RETRIES) {
    setTimeout(() => handleDeepLinkDelayedNavigation(navigate, retries + 1), RETRY_MS);
  } else {
    console.log('Navigation failed after maximum retry attempts');
  }
};

const showNotAvailable = ({ learn_lang }: LanguageModule) =>
  SnackbarAPI.showSnackbar(t('FEATURE_NOT_AVAILABLE', { language: learn_lang }));

/**
 * The Record type demands an entry for each FeatureId, so a new feature doesn't compile until it
 * is added here.
 */
const openFeature: Record<FeatureId, (language: LanguageModule) => void | Promise<void>> = {
  // Opening the app is all this link asks for.
  launch: () => undefined,
  quickChats: (language) => {
    const langPairCode = language.code;
    if (!QuickChatsEnabledLanguages.includes(langPairCode)) return showNotAvailable(language);
    handleDeepLinkDelayedNavigation(() => navigationApi.navigate('QuickChats', { langPairCode }));
  },
  everyDayTopics: async (language) => {
    const langPairCode = language.code;
    // The ids serve twice: they decide whether topics are shown, and they go along to the screen,
    // which needn't fetch them for its first display.
    const topicIds = await getTopics({ langPairCode });
    if (PAIRS_WITHOUT_TOPICS.includes(langPairCode) || !getShouldShowTopics({ topicIds })) {
      return showNotAvailable(language);
    }
    handleDeepLinkDelayedNavigation(() =>
      navigationApi.navigate('Topics', { langPairCode, topicIds }),
    );
  },
  grammar: (language) => {
    // Refused when `isEnglishLanguage` holds for the pair; the learner gets a message and stays
    // where they are.
    if (isEnglishLanguage(language.code)) return showNotAvailable(language);
    handleDeepLinkDelayedNavigation(() => navigationApi.navigate('Grammar'));
  },
  addYourOwnContent: ({ code }) => {
    // Unlike the other features, this one gives no message when it is switched off.
    if (!getAreCustomSentencesEnabled()) return;
    handleDeepLinkDelayedNavigation(() =>
      navigationApi.navigate('CustomSentenceScreen', { langPairCode: code }),
    );
  },
};

/** Opens the feature for a learner with a language; a link that comes too early is dropped. */
export const handleKnownDeepLinkThatRequiresStateLoading = async (
  link: IdentifiedDeepLink,
): Promise<void> => {
  const state = store.getState();
  const language = selectActiveLanguage(state);
  // A log-in link has no feature to open; ruling it out also narrows `link.id` to the keys of
  // `openFeature`.
  if (isLogInDeepLink(link) || !language || !selectIsUserLoggedIn(state)) return;
  await openFeature[link.id](language);
};

/** The link that opens the app comes before the stored session and the service are there. */
const waitForStart = async () => {
  // Polls every 300 ms and has no limit of its own, unlike the navigation retries.
  while (!navigationApi.getIsInitialized()) {
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
  }
};

const logIn = async (username: string, password: string) => {
  await waitForStart();
  const credentials = await getAuthCredentials({ username, password });
  if (!credentials) return;
  // The credentials must be stored before `appLogIn`, which isn't given them as an argument.
  storeAuthCredentials(credentials);
  await appLogIn();
};

export const handleKnownDeepLink = async (link: IdentifiedDeepLink): Promise<void> => {
  trackDeepLinkRecognized(link);
  // Awaited before the delay starts, so that the state read later can reflect the log-in. A
  // failure here rejects to the caller.
  if (isLogInDeepLink(link) && config.isDevMode) await logIn(link.username, link.password);
  // The returned promise doesn't wait for this timer, so later failures need their own catch. The
  // delay is chosen when the timer is set: 200 ms with the navigator ready, otherwise 2000 ms.
  setTimeout(
    () => {
      // A slow phone may still be starting.
      waitForStart()
        .then(() => handleKnownDeepLinkThatRequiresStateLoading(link))
        .catch((failure) => logFailure('The linked feature could not be opened', failure));
    },
    navigationApi.getIsInitialized() ? DELAY_MS : COLD_START_DELAY_MS,
  );
};
