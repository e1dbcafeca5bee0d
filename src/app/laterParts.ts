/**
 * What the first screens don't need: the browser fetches it as one file when they stand, and each
 * module runs when it is first shown. It has to stay the only file of its kind: whatever two of
 * them shared would load before the first screen.
 */
export { AdvancedImageSearchScreen } from '#/features/flashcards/imageSearch/AdvancedImageSearchScreen';
export { DeleteFlashcard } from '#/features/flashcards/modals/DeleteFlashcard';
export { ImageUploadModal } from '#/features/flashcards/modals/ImageUploadModal';
export { ReportError } from '#/features/flashcards/modals/ReportError';
export { FlashcardPreviewScreen } from '#/features/flashcards/preview/FlashcardPreviewScreen';
export { SelectLanguageWizardScreen } from '#/features/onboarding/wizard/SelectLanguageWizardScreen';
export { DailyStreakBreakRepairTipModal } from '#/features/progress/streak/DailyStreakBreakRepairTipModal';
export { SetStreakGoalModal } from '#/features/progress/streak/SetStreakGoalModal';
export { StreakAndTrialBonusModal } from '#/features/progress/streak/StreakAndTrialBonusModal';
export { StreakInfoModal } from '#/features/progress/streak/StreakInfoModal';
export { TaskProgressModal } from '#/features/progress/taskProgress/TaskProgressModal';
export { AudioPermissionsModal } from '#/features/reminders/AudioPermissionsModal';
export { JoinMonthlyGameQuestContentModal } from '#/features/reminders/JoinMonthlyGameQuestContentModal';
export { RateAppModal } from '#/features/reminders/RateAppModal';
export { RemindersTimePickerModal } from '#/features/reminders/RemindersTimePickerModal';
export { ReviewOnboardingScreen } from '#/features/review/onboarding/ReviewOnboardingScreen';
export { ReviewSessionScreen } from '#/features/review/session/ReviewSessionScreen';
export { ReviewScreen } from '#/features/review/start/ReviewScreen';
export { InfoTextModal } from '#/modals/InfoTextModal';
