/*
 * Picks the view for a plain wizard step from the state's name and passes the learner's answers up
 * through callbacks. It keeps no state and sends no events itself; from the snapshot it reads the
 * state's name and the selected language, and the rest comes as props. It also handles the back
 * button, which has an effect in the steps listed in stepsWithBack and is swallowed in the others.
 */
import type { LanguageModule, LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import type { SnapshotFrom } from 'xstate';
import type { NotificationPermissionStatus } from '#/features/reminders/localPushNotifications';
import { NotificationPermissionsRequester } from '#/features/reminders/NotificationPermissionsRequester';
import { LoadingScreenModal } from '#/ui-kit/LoadingScreenModal';
import { useBackButton } from '#/ui-kit/useBackButton';
import { SelectLanguage } from '../languages/SelectLanguage';
import { SelectLanguageLevel } from '../level/SelectLanguageLevel';
import { CollectTimeToStudyPerDayScreenContent } from '../steps/CollectTimeToStudyPerDayScreenContent';
import { OnboardingNotificationsConfirmation } from '../steps/OnboardingNotificationsConfirmation';
import type { languageSelectionMachine } from './languageSelectionMachine';

type Props = {
  state: SnapshotFrom<typeof languageSelectionMachine>;
  enabledLanguages: readonly LanguageModule[];
  disabledLanguages: readonly LanguageModule[];
  /** The pair that was current when the wizard started. */
  langPairCode?: LanguagePairCode;
  progressPercentage: number;
  selectedMinutesToStudyPerDay?: number;
  /** "HH:mm" */
  selectedRemindersTime: string;
  onLanguageSelected: (language: LanguageModule) => void;
  /** Given while the learner may leave. */
  onSelectLanguageBack?: () => void;
  onUserLanguageLevelSelected: (level: Level) => void;
  /**
   * Brings the level along with the pronunciation level, so the receiver needn't rely on an
   * earlier call.
   */
  onUserPronunciationLevelSelected: (pronunciationLevel: PronunciationLevel, level: Level) => void;
  /**
   * Reports the choice only; going on is a call of its own, onTimeToStudyPerDayNext.
   */
  onMinutesToStudyPerDaySelected: (minutes: number) => void;
  onTimeToStudyPerDayNext: () => void;
  /**
   * Saving a time is likewise separate from going on, which is onSetRemindersContinue.
   */
  onSetReminders: (time: string) => void;
  onSetRemindersContinue: () => void;
  onSkipSettingReminders: () => void;
  onPermissionsRetrieved: (permissions: NotificationPermissionStatus) => void;
};

/**
 * Compared with the state's name as text, so these must be kept equal to the names in the machine;
 * otherwise back would do nothing in that step.
 */
const stepsWithBack = ['selectLanguage', 'selectUserLanguageLevel'];

/** The plain steps of the wizard; a loading cover stands in while there is none. */
export const SelectLanguageWizardScreenContent = ({
  state,
  enabledLanguages,
  disabledLanguages,
  langPairCode,
  progressPercentage,
  selectedMinutesToStudyPerDay,
  selectedRemindersTime,
  onLanguageSelected,
  onSelectLanguageBack,
  onUserLanguageLevelSelected,
  onUserPronunciationLevelSelected,
  onMinutesToStudyPerDaySelected,
  onTimeToStudyPerDayNext,
  onSetReminders,
  onSetRemindersContinue,
  onSkipSettingReminders,
  onPermissionsRetrieved,
}: Props) => {
  // Gives true whether or not anything was called. In setRemindersToLearn, for example, a press
  // changes nothing and isn't passed on. The optional call covers a learner who may not leave, for
  // whom there is no handler.
  useBackButton(() => {
    if (stepsWithBack.includes(state.value)) onSelectLanguageBack?.();
    return true;
  });

  switch (state.value) {
    // The view's own back button gets the same handler as the device's, so the two agree on
    // whether the learner may leave.
    case 'selectLanguage':
      return (
        <SelectLanguage
          enabledLanguages={enabledLanguages}
          disabledLanguages={disabledLanguages}
          langPairCode={langPairCode}
          onBackButtonPressed={onSelectLanguageBack}
          onLanguageSelected={onLanguageSelected}
        />
      );
    // One view for both: it turns its own page.
    case 'selectUserLanguageLevel':
    case 'selectUserPronunciationLevel':
      // As both states return the same component in the same place, React keeps it mounted when
      // the machine goes from one to the other, and the page it has reached isn't lost. Giving
      // each state its own wrapper would reset it. The cover stands in when no language is
      // selected, as the view can't do without one.
      return state.context.selectedLanguage ? (
        <SelectLanguageLevel
          userLanguage={state.context.selectedLanguage}
          onUserLanguageLevelSelected={onUserLanguageLevelSelected}
          onUserPronunciationLevelSelected={onUserPronunciationLevelSelected}
        />
      ) : (
        <LoadingScreenModal />
      );
    case 'selectMinutesToStudyPerDay':
      return (
        <CollectTimeToStudyPerDayScreenContent
          selectedMinutesToStudyPerDay={selectedMinutesToStudyPerDay}
          progressPercentage={progressPercentage}
          onMinutesToStudyPerDaySelected={onMinutesToStudyPerDaySelected}
          onNext={onTimeToStudyPerDayNext}
        />
      );
    // The time is passed as a default for the view; a changed one comes back through onSave.
    case 'setRemindersToLearn':
      return (
        <OnboardingNotificationsConfirmation
          defaultRemindersTime={selectedRemindersTime}
          onSave={onSetReminders}
          onSetRemindersContinue={onSetRemindersContinue}
          onSkip={onSkipSettingReminders}
        />
      );
    // The requester is mounted beside the cover and reports through onPermissionsRetrieved. Both
    // go away when the machine leaves this state.
    case 'requestNotificationPermissions':
      return (
        <>
          <LoadingScreenModal />
          <NotificationPermissionsRequester onPermissionsRetrieved={onPermissionsRetrieved} />
        </>
      );
    // Takes every state not named above, including those that WizardStep passes on because they
    // need a pair and no language is selected. Without it the component would return undefined and
    // the screen would be blank.
    default:
      return <LoadingScreenModal />;
  }
};
