/** The screens that come behind the first ones, each under the name of its route. */
export { AdvancedImageSearchScreen as AdvancedImageSearch } from '#/features/flashcards/imageSearch/AdvancedImageSearchScreen';
export { FlashcardImagesSelectorScreen as FlashcardImagesSelector } from '#/features/flashcards/imageSelector/FlashcardImagesSelectorScreen';
export { FlashcardPreviewScreen as FlashcardPreview } from '#/features/flashcards/preview/FlashcardPreviewScreen';
export { SelectLanguageWizardScreen as SelectLanguageWizard } from '#/features/onboarding/wizard/SelectLanguageWizardScreen';
export { ReviewOnboardingScreen as ReviewOnboarding } from '#/features/review/onboarding/ReviewOnboardingScreen';
export { ReviewSessionScreen as ReviewSession } from '#/features/review/session/ReviewSessionScreen';
export { ReviewScreen as Review } from '#/features/review/start/ReviewScreen';
