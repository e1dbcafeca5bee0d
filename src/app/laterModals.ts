/** The modals that come behind the first screens, each under its own name. */
export { DeleteFlashcard } from '#/features/flashcards/modals/DeleteFlashcard';
export { ImageUploadModal } from '#/features/flashcards/modals/ImageUploadModal';
export { ReportError } from '#/features/flashcards/modals/ReportError';
export { DailyStreakBreakRepairTipModal as DailyStreakBreakRepairTip } from '#/features/progress/streak/DailyStreakBreakRepairTipModal';
export { SetStreakGoalModal } from '#/features/progress/streak/SetStreakGoalModal';
export { StreakAndTrialBonusModal } from '#/features/progress/streak/StreakAndTrialBonusModal';
export { StreakInfoModal } from '#/features/progress/streak/StreakInfoModal';
export { TaskProgressModal as TaskProgress } from '#/features/progress/taskProgress/TaskProgressModal';
export { AudioPermissionsModal } from '#/features/reminders/AudioPermissionsModal';
export { JoinMonthlyGameQuestContentModal as JoinMonthlyGameQuestModal } from '#/features/reminders/JoinMonthlyGameQuestContentModal';
export { RateAppModal } from '#/features/reminders/RateAppModal';
export { RemindersTimePickerModal } from '#/features/reminders/RemindersTimePickerModal';
export { InfoTextModal } from '#/modals/InfoTextModal';
