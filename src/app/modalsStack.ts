/*
 * Builds the table from which `ModalProvider` draws: a component and full options for each name in
 * `modalNames`. A name in `firstModals`, such as `ConfirmationModal`, gets its component directly;
 * another, such as `Popup`, gets a wrapper from `laterModal` that loads the real one when it is
 * drawn. Options are the defaults overlaid by the entry of that name, so `RateAppModal` changes
 * position and alignment and keeps the rest. The overlay is shallow: an `entry` or `exit` given
 * there replaces the default one whole.
 */
import { Easing } from 'react-native';
import { AlertToCriticalModal } from '#/modals/AlertToCriticalModal';
import { ConfirmationModal } from '#/modals/ConfirmationModal';
import { DismissibleInfoModal } from '#/modals/DismissibleInfoModal';
import { HighlightedComponent } from '#/modals/HighlightedComponent';
import { LoadingIndicatorModal } from '#/modals/LoadingIndicatorModal';
import { LoadingOverlay } from '#/modals/LoadingOverlay';
import type { AnyComponent, ModalsStack } from '#/modals/ModalProvider';
import {
  animationlessModalConfig,
  defaultModalOptions,
  fullscreenModalConfig,
  instantModalConfig,
  type ModalOptions,
} from '#/modals/modalOptions';
import { type ModalName, modalNames } from '#/navigation/modalNames';
import { palette } from '#/ui-kit/palette';
import { laterModal } from './laterPart';

/**
 * What the first screens open comes with them: the alert about a lost connection can't be fetched
 * when it is needed. Every other has its line in `laterModals.ts`.
 */
export const firstModals = {
  AlertToCriticalModal,
  ConfirmationModal,
  DismissibleInfoModal,
  HighlightedComponent,
  LoadingIndicatorModal,
  LoadingOverlay,
} satisfies Partial<Record<ModalName, AnyComponent>>;

/**
 * Narrows the name for the compiler as well: only after this check may it index `firstModals`.
 */
const isFirstModal = (name: ModalName): name is keyof typeof firstModals => name in firstModals;

/**
 * `HighlightedComponent` spreads these after `animationlessModalConfig`, so that it keeps the
 * default backdrop whatever that config says of it. Placed before the spread, they could be
 * overwritten.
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
  ProductMarketFitSurvey: animationlessModalConfig,
  ProductMarketFitSurveyV2: animationlessModalConfig,
  ProgressReportModal: animationlessModalConfig,
  PronunciationTarget: animationlessModalConfig,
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
      component: isFirstModal(name) ? firstModals[name] : laterModal(name),
      options: { ...defaultModalOptions, ...options[name] },
    },
  ]),
) as ModalsStack;
