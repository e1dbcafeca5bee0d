/*
 * Recognises particular app events among the stored track events by their exact event code. One
 * factory builds the guards from the user track event schema, so they share its demands, a
 * `user_id` and the type `track` among them. A guard adds property checks just for the fields it
 * lists.
 */
import { z } from 'zod';
import { AnalyticsUserTrackEventSchema } from './analyticsEvents';
import { LanguagePairCodeSchema } from './languages';
import { plainGuard } from './plainGuard';

/**
 * `Code` is inferred as the literal string, so a guard's type carries its exact event code.
 * `properties` is merged last and would therefore replace a base field of the same name. When it
 * is left out, the empty shape adds no demands beyond the code.
 */
const appEventGuard = <
  Code extends string,
  Properties extends z.ZodRawShape = Record<never, never>,
>(
  code: Code,
  properties = {} as Properties,
) =>
  plainGuard(
    AnalyticsUserTrackEventSchema.extend({ event: z.literal(code) }).merge(z.object(properties)),
  );

export const isFirstLanguageSelectedEvent = appEventGuard('onb_language_selected_v05');
export const isHowToDoReviewCompletedEvent = appEventGuard('nug_review_onboarding_completed_v05');
/**
 * An event with `properties_language` 'en-US_es-MX' and `properties_set` 4 passes; with
 * `properties_set` '4' it fails, because zod's number check does not convert text.
 */
export const isVocabSetCompletedEvent = appEventGuard('gen_vocab_set_complete_v05', {
  properties_language: LanguagePairCodeSchema,
  properties_set: z.number(),
});
/**
 * One code serves the chapters, so the guard accepts any number and the caller must read
 * `properties_chapter` to tell which was completed.
 */
export const isCompletedGuidedLearningChapterEvent = appEventGuard(
  'pss_user_completed_guided_learning_chapter_v05',
  { properties_chapter: z.number() },
);
/**
 * The language is under `properties_language_code` here, not `properties_language` as in the vocab
 * set event, so code handling both must read different keys.
 */
export const isCompletedReviewEvent = appEventGuard('rev_session_completed_v05', {
  properties_language_code: LanguagePairCodeSchema,
  properties_percentage_of_correct_flashcards: z.number(),
});
export const isCompletedGuidedLearningEvent = appEventGuard(
  'pss_user_completed_all_guided_learning_chapters_v05',
);
export const isCompletedGuidedLearningWeekEvent = appEventGuard(
  'pss_user_completed_guided_learning_week_v05',
  { properties_week: z.number() },
);
export const isResetLanguageDataEvent = appEventGuard('set_reset_all_data_v05', {
  properties_language: LanguagePairCodeSchema,
});
export const isUserWithoutLanguageLearnerEvent = appEventGuard(
  'ach_user_wo_language_learner_achievement_v05',
);
export const isMinimalPairOnboardingAnsweredEvent = appEventGuard(
  'nug_minimal_pair_onboarding_answered_v05',
);
export const isCompletedPronunciationLessonEvent = appEventGuard('pro_lesson_completed_v05', {
  properties_language: LanguagePairCodeSchema,
});
export const isReadFlashtipEvent = appEventGuard('nug_read_flashtip_v05');
export const isWordFlashcardsCreatedEvent = appEventGuard('wrd_flashcards_created_v05', {
  properties_language: LanguagePairCodeSchema,
});
export const isMarkedWordAsSkippedEvent = appEventGuard('gen_word_skipped_v05');
export const isMarkedWordAsKnownEvent = appEventGuard('gen_word_known_v05');
export const isPersonalImageUploadedEvent = appEventGuard('gen_personal_image_uploaded_v05', {
  properties_source: z.string(),
});
export const isSeeTranslationEvent = appEventGuard('rev_see_translation_v05');
export const isFlashcardDeletedEvent = appEventGuard('rev_flashcard_deleted_v05');
export const isReviewImageUpdatedEvent = appEventGuard('rev_image_updated_v05');
export const isAdvancedImageSearchEvent = appEventGuard('gen_advanced_image_search_v05');
export const isUndoReviewAnswerEvent = appEventGuard('rev_answer_undone_v05');
