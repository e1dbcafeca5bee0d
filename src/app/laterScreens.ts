/** The screens that come behind the first ones, each under the name of its route. */

export { VocabGrammarCardSelector } from '#/features/flashcards/cardSelector/VocabGrammarCardSelector';
export { CustomSentenceScreen } from '#/features/flashcards/customSentence/CustomSentenceScreen';
export { DrawingToolScreen as DrawingTool } from '#/features/flashcards/drawing/DrawingToolScreen';
export { AdvancedImageSearchScreen as AdvancedImageSearch } from '#/features/flashcards/imageSearch/AdvancedImageSearchScreen';
export { FlashcardImagesSelectorScreen as FlashcardImagesSelector } from '#/features/flashcards/imageSelector/FlashcardImagesSelectorScreen';
export { FlashcardPreviewScreen as FlashcardPreview } from '#/features/flashcards/preview/FlashcardPreviewScreen';
export { SentenceListScreen as SentenceList } from '#/features/flashcards/sentenceList/SentenceListScreen';
export { SentencePickerBravoScreen as SentencePickerBravo } from '#/features/flashcards/sentencePicker/SentencePickerBravoScreen';
export { SentencePickerPickAnotherWordConfirmationScreen as SentencePickerPickAnotherWordConfirmation } from '#/features/flashcards/sentencePicker/SentencePickerPickAnotherWordConfirmationScreen';
export { SentencePickerPickAnotherWordScreen as SentencePickerPickAnotherWord } from '#/features/flashcards/sentencePicker/SentencePickerPickAnotherWordScreen';
export { SentencePickerPickSpecificWordInstanceScreen as SentencePickerPickSpecificWordInstance } from '#/features/flashcards/sentencePicker/SentencePickerPickSpecificWordInstanceScreen';
export { SentencePickerScreen as SentencePicker } from '#/features/flashcards/sentencePicker/SentencePickerScreen';
export { WordFlashcardCreationFlowScreen as WordFlashcardCreationFlow } from '#/features/flashcards/wordFlow/WordFlashcardCreationFlowScreen';
export { SelectLanguageWizardScreen as SelectLanguageWizard } from '#/features/onboarding/wizard/SelectLanguageWizardScreen';
export { ReviewOnboardingScreen as ReviewOnboarding } from '#/features/review/onboarding/ReviewOnboardingScreen';
export { ReviewSessionScreen as ReviewSession } from '#/features/review/session/ReviewSessionScreen';
export { ReviewScreen as Review } from '#/features/review/start/ReviewScreen';
export { AccountDeletionScreen as AccountDeletion } from '#/features/settings/accountDeletion/AccountDeletionScreen';
export { UserProfileScreen as UserProfile } from '#/features/settings/profile/UserProfileScreen';
export { SettingsScreen as Settings } from '#/features/settings/SettingsScreen';
export { ReviewText as Legal } from '#/features/settings/terms/ReviewText';
export { SingleBaseVocabSetViewer } from '#/features/vocabulary/sets/SingleBaseVocabSetViewer';
export { VocabAndGrammarScreen as VocabAndGrammar } from '#/features/vocabulary/sets/VocabAndGrammarScreen';
export { VocabScreen as Vocab } from '#/features/vocabulary/sets/VocabScreen';
export { VocabSetsScreen as VocabSets } from '#/features/vocabulary/sets/VocabSetsScreen';
