/*
 * Builds the settings section with the tools for developers, in which a press on a row dispatches
 * actions, opens a screen or modal, calls a service or copies a text. Handlers are put together
 * from small helpers: dispatching turns action creators into a click handler, and guarded drops
 * clicks while navigation is not possible. Selectors and the cloud texts feed the labels, so these
 * follow the state. Rows that start async work do not wait for it, so rejections are dealt with in
 * the handlers themselves.
 */
import { UserPreferencesDefaults } from '@tavrel/models/userPreferences';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getFCMToken } from '#/features/reminders/pushPermissions';
import { resetGamePlaysProcedure } from '#/features/word-game/game/wordGameRequests';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { copyText } from '#/platform/clipboard';
import { bug } from '#/services/debugTrace';
import { fetchAndUpdateFirebaseState } from '#/services/fetchAndUpdateFirebaseState';
import { firebaseApp } from '#/services/firebaseApp';
import { log } from '#/services/log';
import { getIsHotOnboardingEnabled } from '#/services/remoteConfigFlags';
import {
  cancelScheduledLocalPushNotifications,
  resetMinimalPairOnboarding,
} from '#/state/commonActions';
import { setCoverIndex } from '#/state/cover';
import type { Action } from '#/state/createDynamicReducer';
import { refreshDailyGoals } from '#/state/dailyGoals';
import { selectDailyGoalsForCurrentLanguageOrDefault } from '#/state/dailyGoalsSelectors';
import { simulateDeepLink, simulateInvalidDeepLink } from '#/state/deepLink';
import { resetUserDismissedFlashTips } from '#/state/flashTips';
import {
  resetBaseVocabOnboarding,
  resetHomeScreenTiles,
  resetOnboarding,
  resetReviewModals,
  resetSetStudyTimeDailyTask,
  updateIsQelBootcampParticipant,
  updateLanguagePreferences,
  updateQelBootcampLastViewed,
  updateUserGuidance,
} from '#/state/preferences';
import {
  selectIsBootcampParticipant,
  selectMinimalPairOnboardingCompleted,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import {
  injectTestMinimalPairModalsReviewSession,
  injectTestReviewSession,
} from '#/state/reviewSession';
import { store } from '#/state/store';
import { selectUserProgressForCurrentLanguageOrDefault } from '#/state/userProgressSelectors';
import { t } from '#/texts/i18n';
import { DescriptionTextStyle } from '#/ui-kit/globalStyles';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { MVS, scale } from '#/ui-kit/scaling';
import { TavrelToggle } from '#/ui-kit/TavrelToggle';
import { SettingsOptionView } from '../SettingsOptionView';
import { SettingsSection } from '../SettingsSection';
import { DeveloperActions } from './developerActions';
import { RefreshButton } from './RefreshButton';
import { toggleEnglishSpanish } from './toggleEnglishSpanish';

type Props = {
  /** No modal is open and the settings are in front. */
  canNavigate: boolean;
};

/**
 * Takes creators, not actions, so that an action is made at the moment of the press and not during
 * render. A creator that needs arguments is wrapped in an arrow function. The handler passes
 * nothing on from the click.
 */
const dispatching =
  (...createActions: (() => Action)[]) =>
  () => {
    // Keeps the given order: Show User Guidance first dispatches updateUserGuidance(true) and then
    // setCoverIndex(0).
    for (const createAction of createActions) store.dispatch(createAction());
  };

/**
 * Both outcomes end in a snackbar, so a failed request is already handled here and the row can
 * ignore the promise.
 */
const resetWordGamePlays = () =>
  resetGamePlaysProcedure().then(
    () => SnackbarAPI.showSnackbar('Game plays were reset'),
    () => SnackbarAPI.showSnackbar('Error occurred when resetting game plays'),
  );

/**
 * Clears the time at which the review quality warning was last shown, for the current language
 * pair alone.
 */
const expireReviewSessionQuality = () => {
  const code = selectUserLanguagePairCode(store.getState());
  // Without a pair there is no entry to update, so this stops before the dispatch. The check also
  // narrows the type of the code.
  if (!code) throw new Error('A selected user language was not available');
  // The key is present with the value undefined, not left out, so the update names the field that
  // it clears.
  const preferences = { reviewQualityWarningLastShownAt: undefined };
  store.dispatch(updateLanguagePreferences({ code, preferences }));
};

const copyPushToken = async () => {
  try {
    // An empty token counts as missing too. The message is then copied in its place, so whoever
    // pastes it sees what happened.
    await copyText((await getFCMToken()) || "Couldn't get FCM token");
  } catch (error) {
    // A failure of the fetch or of the copying ends here, in the log; the row shows nothing.
    log('debug', `Error occurred when fetching fcm token ${getErrorMessage(error)}`);
  }
};

/**
 * Throws synchronously in the click handler, and nothing in this section catches it.
 */
const triggerScriptError = () => {
  throw new Error('This script error was triggered by hand from the settings');
};

/** What the cloud knows about this device: its variant of the experiment, and its id. */
const useCloudTexts = () => {
  // Shown on the first render, until the effect has read the configured variant.
  const [variant, setVariant] = useState('UI DEFAULT');
  const [installationId, setInstallationId] = useState('');

  // With no dependencies it runs once per mount, so a variant that changes later is not picked up
  // while the section stays mounted.
  useEffect(() => {
    let isShown = true;
    firebaseApp.isExperimentEnabled('testExperiment').catch(bug);
    setVariant(firebaseApp.getRemoteConfigString('testExperimentVariant'));
    // The id comes asynchronously, and the label ends in an empty text until then. The flag keeps
    // a late answer from setting state after unmounting; a rejected request goes to bug.
    firebaseApp.instanceID().then((id) => isShown && setInstallationId(id), bug);
    return () => {
      isShown = false;
    };
  }, []);
  return { installationId, variant };
};

/** The door to all tools for developers and testers. */
export const SettingsDebugSection = ({ canNavigate }: Props) => {
  const { installationId, variant } = useCloudTexts();
  // Supplies the date shown beside Get Next Day Goals, together with the streak date, which reads
  // N/A when there is none.
  const goals = useSelector(selectDailyGoalsForCurrentLanguageOrDefault);
  const { dailyStreakDate } = useSelector(selectUserProgressForCurrentLanguageOrDefault);
  const isBootcampParticipant = useSelector(selectIsBootcampParticipant);
  // Decides both the label and the effect of one row: completed, it offers a reset by dispatch;
  // otherwise it opens the onboarding, if navigation is possible.
  const hasMinimalPairOnboarding = useSelector(selectMinimalPairOnboardingCompleted);
  // Read during render without a subscription, so a changed flag shows at the next render. Three
  // rows depend on it: the reset of the onboarding, the user guidance and the base vocabulary.
  const isHot = getIsHotOnboardingEnabled();

  // Checks canNavigate when the row is pressed, with the value of the latest render, and drops the
  // click silently if it is false. It applies to the handlers wrapped in it and no others. It also
  // takes the result of dispatching, as the onboarding reset does.
  const guarded = (act: () => void) => () => {
    if (canNavigate) act();
  };
  // For rows that consist of a text alone; those with a toggle or dates inside use
  // SettingsOptionView directly. The test id is separate from the text, because some labels change
  // with the state. Without a handler a row just informs, as the one with the variant does.
  const row = (optionText: string, testIdPrefix: string, onClick?: () => void) => (
    <SettingsOptionView optionText={optionText} testIdPrefix={testIdPrefix} onClick={onClick} />
  );

  // The last row asks for the Firebase id again when pressed instead of copying the one in its
  // label, so it also works before the label is filled.
  return (
    <SettingsSection headerText="DEBUGGING TOOLS">
      {row(`A/B Variant: ${variant}`, 'ABTestGroup')}
      {row(
        'Open the Component Catalogue',
        'ComponentCatalogue',
        guarded(() => navigationApi.navigate('ComponentCatalogue')),
      )}
      {row('Open Review Onboarding', 'ReviewOnboarding', () =>
        navigationApi.navigate('ReviewOnboarding'),
      )}
      {row(
        `${hasMinimalPairOnboarding ? 'Reset' : 'Open'} Minimal Pair Onboarding`,
        'MinimalPairOnboarding',
        hasMinimalPairOnboarding
          ? dispatching(resetMinimalPairOnboarding)
          : guarded(() => navigationApi.navigate('MinimalPairOnboarding')),
      )}
      {row('Toggle English/Spanish', 'ToggleEnglishSpanish', () => {
        // The braces discard the promise, so the row gets no return value; a rejection goes to
        // bug.
        toggleEnglishSpanish().catch(bug);
      })}
      {row(
        'Inject Test Review Session',
        'InjectTestReviewSession',
        dispatching(injectTestReviewSession),
      )}
      {row(
        'Inject Minimal Pair Modals Review Session',
        'InjectTestMinimalPairReviewSession',
        dispatching(injectTestMinimalPairModalsReviewSession),
      )}
      {row('Expire Daily Goals', 'ExpireDailyGoals', dispatching(refreshDailyGoals))}
      {row('Reset Word Game Plays', 'ResetWordGamePlays', () => void resetWordGamePlays())}
      {row(
        'Expire Review Session Quality',
        'ExpireReviewSessionQuality',
        expireReviewSessionQuality,
      )}
      {row(
        'Empty Out Ear Training Flashcard Progress',
        'EmptyOutEarTrainingFlashcardProgress',
        dispatching(() => DeveloperActions.emptyOutPronunciationProgress('EAR_TRAINING')),
      )}
      {row(
        'Empty Out Basics Of Spelling Flashcard Progress',
        'EmptyOutBasicsOfSpellingFlashcardProgress',
        dispatching(() => DeveloperActions.emptyOutPronunciationProgress('PRONOUNCE')),
      )}
      {row('Word of the Day Debugging Screen', 'WordOfTheDayDebuggingScreen', () =>
        navigationApi.navigate('WordOfTheDayDebugScreen'),
      )}
      {row(
        'Complete Next Daily Goal',
        'CompleteNextDayDailyGoal',
        dispatching(DeveloperActions.completeNextDailyGoal),
      )}
      <SettingsOptionView
        optionText="Get Next Day Goals"
        testIdPrefix="FetchNextDayDailyGoals"
        onClick={dispatching(DeveloperActions.fetchNextDayDailyGoals)}
      >
        <Text style={styles.dates}>
          {`Last Streak:${dailyStreakDate || 'N/A'} Daily Goals:${goals.date}`}
        </Text>
      </SettingsOptionView>
      {row(
        'Cancel Scheduled Notifications',
        'CancelScheduledNotifications',
        dispatching(cancelScheduledLocalPushNotifications),
      )}
      {isHot
        ? row(
            'Reset Onboarding and Reload Daily Tasks',
            'ResetOnboardingAndReloadDailyTasks',
            guarded(dispatching(resetOnboarding)),
          )
        : null}
      <SettingsOptionView
        optionText={t('ENABLE_QEL_BOOTCAMP_FEATURES')}
        testIdPrefix="EnableQELBootcampFeatures"
      >
        <TavrelToggle
          accessibilityLabel={t('ENABLE_QEL_BOOTCAMP_FEATURES')}
          value={isBootcampParticipant}
          onValueChange={(isOn) => store.dispatch(updateIsQelBootcampParticipant(isOn))}
        />
      </SettingsOptionView>
      {row(
        'Reset QEL Bootcamp Last Viewed',
        'ResetQELBootcampLastViewed',
        dispatching(() =>
          updateQelBootcampLastViewed(UserPreferencesDefaults.qelBootcampLastViewed),
        ),
      )}
      {isHot
        ? row(
            'Show User Guidance',
            'ShowUserGuidance',
            dispatching(
              () => updateUserGuidance(true),
              () => setCoverIndex(0),
            ),
          )
        : null}
      {isHot
        ? row(
            'Reset Base Vocab Onboarding',
            'ResetBasicVocabOnboarding',
            dispatching(resetBaseVocabOnboarding, () => setCoverIndex(0)),
          )
        : null}
      {row('Reset Review Modals', 'ResetReviewModals', dispatching(resetReviewModals))}
      {row(
        'Reset Set Study Time Daily Task',
        'ResetSetStudyTimeDailyTask',
        dispatching(resetSetStudyTimeDailyTask),
      )}
      {row('Simulate Deep Link', 'SimulateDeepLink', dispatching(simulateDeepLink))}
      {row(
        'Simulate Invalid Deep Link',
        'SimulateInvalidDeepLink',
        dispatching(simulateInvalidDeepLink),
      )}
      {row(
        'Reset User Dismissed Flash Tips',
        'ResetUserDismissedFlashTips',
        dispatching(resetUserDismissedFlashTips),
      )}
      {row('Reset Home Screen Tiles', 'ResetHomeScreenTiles', dispatching(resetHomeScreenTiles))}
      {row('Trigger a Script Error', 'TriggerScriptError', triggerScriptError)}
      {row('Set Application Flags', 'SetAppFlags', () => modalApi.openModal('AppFlags'))}
      <View>
        {row(
          'Set Firebase flags',
          'SetFirebaseFlags',
          guarded(() => modalApi.openModal('FirebaseFlags', {})),
        )}
        <RefreshButton
          accessibilityLabel="Refresh Firebase flags"
          onPress={fetchAndUpdateFirebaseState}
          stroke="#999999"
          strokeWidth={2}
          style={styles.refresh}
          svgStyle={{ width: MVS(30), height: MVS(30) }}
        />
      </View>
      {row('FCM token to clipboard', 'CopyFCMTokenToClipboard', () => void copyPushToken())}
      {row(
        `Firebase ID to clipboard: ${installationId}`,
        'CopyFirebaseIDToClipboard',
        () => void firebaseApp.instanceID().then(copyText).catch(bug),
      )}
    </SettingsSection>
  );
};

/**
 * The refresh button lies over the right fifth of the Firebase flags row. It is positioned against
 * the View that wraps both and comes after the row, so it is drawn on top and takes the presses
 * there, while the rest of the row still opens the modal. Its white background hides whatever the
 * row draws beneath it, and the left border marks where the one ends and the other begins.
 */
const styles = StyleSheet.create({
  dates: { ...DescriptionTextStyle, flex: 1, paddingLeft: scale(3) },
  refresh: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: '20%',
    borderLeftColor: '#F8F8F8',
    borderLeftWidth: 1.5,
    backgroundColor: 'white',
  },
});
