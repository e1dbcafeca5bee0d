/** The screens that come behind the first ones, each under the name of its route. */

export { DrawingToolScreen as DrawingTool } from '#/features/flashcards/drawing/DrawingToolScreen';
export { AdvancedImageSearchScreen as AdvancedImageSearch } from '#/features/flashcards/imageSearch/AdvancedImageSearchScreen';
export { FlashcardImagesSelectorScreen as FlashcardImagesSelector } from '#/features/flashcards/imageSelector/FlashcardImagesSelectorScreen';
export { FlashcardPreviewScreen as FlashcardPreview } from '#/features/flashcards/preview/FlashcardPreviewScreen';
export { SelectLanguageWizardScreen as SelectLanguageWizard } from '#/features/onboarding/wizard/SelectLanguageWizardScreen';
export { ReviewOnboardingScreen as ReviewOnboarding } from '#/features/review/onboarding/ReviewOnboardingScreen';
export { ReviewSessionScreen as ReviewSession } from '#/features/review/session/ReviewSessionScreen';
export { ReviewScreen as Review } from '#/features/review/start/ReviewScreen';
export { AccountDeletionScreen as AccountDeletion } from '#/features/settings/accountDeletion/AccountDeletionScreen';
export { UserProfileScreen as UserProfile } from '#/features/settings/profile/UserProfileScreen';
export { SettingsScreen as Settings } from '#/features/settings/SettingsScreen';
export { ReviewText as Legal } from '#/features/settings/terms/ReviewText';
