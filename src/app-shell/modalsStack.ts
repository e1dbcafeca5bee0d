/*
 * Builds the table that gives each name in `modalNames` a component and a full set of options.
 * Both come from partial tables with the same keys: a name without a component gets
 * `UnbuiltModal`, and a name without options gets the defaults. The two are independent, so
 * `ProgressReportModal` has options here although it has no component. The loop runs over
 * `modalNames`, so a modal needs its name there to appear at all. Lazy entries also state which
 * export to take from the module, and it may differ from the key: `TaskProgress` loads
 * `TaskProgressModal`.
 */
import { Easing } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { type AnyComponent, lazyComponent } from './lazyComponent';
import type { ModalsStack } from './ModalProvider';
import { type ModalName, modalNames } from './modalNames';
import {
  animationlessModalConfig,
  defaultModalOptions,
  fullscreenModalConfig,
  instantModalConfig,
  type ModalOptions,
} from './modalOptions';
import { AlertToCriticalModal } from './modals/AlertToCriticalModal';
import { ConfirmationModal } from './modals/ConfirmationModal';
import { CustomModal } from './modals/CustomModal';
import { DismissibleInfoModal } from './modals/DismissibleInfoModal';
import { DismissibleModal } from './modals/DismissibleModal';
import { HighlightedComponent } from './modals/HighlightedComponent';
import { LoadingIndicatorModal } from './modals/LoadingIndicatorModal';
import { LoadingOverlay } from './modals/LoadingOverlay';
import { Popup } from './modals/Popup';
import { SwipeUpModal } from './modals/SwipeUpModal';
import { TwoOptionForm } from './modals/TwoOptionForm';
import { UnbuiltModal } from './unbuilt';

/**
 * The modals that everything opens come with the app: the alert about a lost connection can't be
 * fetched when it is needed. One line for every other, whose module loads when it is first shown.
 */
const components: Partial<Record<ModalName, AnyComponent>> = {
  AlertToCriticalModal,
  AudioPermissionsModal: lazyComponent(
    () => import('#/features/reminders/AudioPermissionsModal'),
    'AudioPermissionsModal',
  ),
  ConfirmationModal,
  Custom: CustomModal,
  DailyStreakBreakRepairTip: lazyComponent(
    () => import('#/features/progress/streak/DailyStreakBreakRepairTipModal'),
    'DailyStreakBreakRepairTipModal',
  ),
  DeleteFlashcard: lazyComponent(
    () => import('#/features/flashcards/modals/DeleteFlashcard'),
    'DeleteFlashcard',
  ),
  DismissibleInfoModal,
  DismissibleModal,
  HighlightedComponent,
  ImageUploadModal: lazyComponent(
    () => import('#/features/flashcards/modals/ImageUploadModal'),
    'ImageUploadModal',
  ),
  InfoTextModal: lazyComponent(() => import('./modals/InfoTextModal'), 'InfoTextModal'),
  JoinMonthlyGameQuestModal: lazyComponent(
    () => import('#/features/reminders/JoinMonthlyGameQuestContentModal'),
    'JoinMonthlyGameQuestContentModal',
  ),
  LoadingIndicatorModal,
  LoadingOverlay,
  Popup,
  RateAppModal: lazyComponent(() => import('#/features/reminders/RateAppModal'), 'RateAppModal'),
  RemindersTimePickerModal: lazyComponent(
    () => import('#/features/reminders/RemindersTimePickerModal'),
    'RemindersTimePickerModal',
  ),
  ReportError: lazyComponent(
    () => import('#/features/flashcards/modals/ReportError'),
    'ReportError',
  ),
  SetStreakGoalModal: lazyComponent(
    () => import('#/features/progress/streak/SetStreakGoalModal'),
    'SetStreakGoalModal',
  ),
  StreakAndTrialBonusModal: lazyComponent(
    () => import('#/features/progress/streak/StreakAndTrialBonusModal'),
    'StreakAndTrialBonusModal',
  ),
  StreakInfoModal: lazyComponent(
    () => import('#/features/progress/streak/StreakInfoModal'),
    'StreakInfoModal',
  ),
  SwipeUpModal,
  TaskProgress: lazyComponent(
    () => import('#/features/progress/taskProgress/TaskProgressModal'),
    'TaskProgressModal',
  ),
  TwoOptionForm,
};

/**
 * `HighlightedComponent` sets these two after spreading `animationlessModalConfig`, so the default
 * backdrop wins over one from that config. Order matters in the final merge too: defaults first,
 * then the modal's own entry. That merge is shallow. `RateAppModal` changes position and alignment
 * and keeps the other defaults, but `LessonsCompleteInfoModal` replaces `entry` as a whole, and
 * nothing of the default `entry` is mixed in. `ImageUploadModal` takes just the `exit` of the
 * instant config, so it still enters by default. An opacity of 0 counts as a value and replaces
 * the default.
 */
const { backdropColor, backdropOpacity } = defaultModalOptions;

/** What differs from the defaults. */
const options: Partial<Record<ModalName, Partial<ModalOptions>>> = {
  AchievementInfoModal: animationlessModalConfig,
  AchievementsEarnedCelebrationModal: animationlessModalConfig,
  ConfirmationModal: animationlessModalConfig,
  Custom: fullscreenModalConfig,
  DismissibleInfoModal: { backdropColor: palette.shark, backdropOpacity: 0.7 },
  HighlightedComponent: { ...animationlessModalConfig, backdropColor, backdropOpacity },
  ImageUploadModal: {
    exit: instantModalConfig.exit,
    position: 'top',
    alignment: 'stretch',
    // It dims the app itself.
    backdropOpacity: 0,
  },
  InfoTextModal: animationlessModalConfig,
  LessonsCompleteInfoModal: { entry: { duration: 100, easing: Easing.linear } },
  LoadingOverlay: instantModalConfig,
  // It dims the app itself.
  LoadingIndicatorModal: { backdropOpacity: 0 },
  NotificationTimePicker: animationlessModalConfig,
  OfferToHelpModal: animationlessModalConfig,
  OfferToHelpModalNewUser: animationlessModalConfig,
  Popup: fullscreenModalConfig,
  ProgressReportModal: animationlessModalConfig,
  RateAppModal: { position: 'bottom', alignment: 'end' },
  RemindersTimePickerModal: animationlessModalConfig,
  SwipeUpModal: animationlessModalConfig,
  TaskProgress: {
    entry: { duration: 500, easing: Easing.out(Easing.ease) },
    exit: { duration: 500, easing: Easing.in(Easing.ease) },
  },
  WeeklyStudyReportPromptModal: animationlessModalConfig,
};

/** No option closes a modal from outside: each closes by its own controls and handlers. */
export const modalsStack = Object.fromEntries(
  modalNames.map((name) => [
    name,
    {
      component: components[name] ?? UnbuiltModal,
      options: { ...defaultModalOptions, ...options[name] },
    },
  ]),
) as ModalsStack;
