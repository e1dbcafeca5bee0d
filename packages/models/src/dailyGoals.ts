import { z } from 'zod';
import { IsoDateStringSchema } from './isoDates';
import { getTypeValidationFunction } from './typeValidation';

export enum DailyGoalType {
  CompleteOnboardingTutorial = 'COMPLETE_ONBOARDING_TUTORIAL',
  // One pronunciation lesson is also called a level.
  CompletePronunciationLesson = 'COMPLETE_PRONUNCIATION_LEVEL',
  CompleteReviewSession = 'COMPLETE_REVIEW_SESSION',
  CreateSimpleWordFlashcard = 'CREATE_SIMPLE_WORD_FLASHCARD',
  CreateSimpleWordOrGrammarFlashcard = 'CREATE_SIMPLE_WORD_OR_GRAMMAR_FLASHCARD',
  SetStudyReminderTime = 'SET_STUDY_REMINDER_TIME',
  UpdateProfilePicture = 'UPDATE_PROFILE_PICTURE',
}

/** A study day runs from 03:00 local time to 03:00 of the next day. */
const StudyDayWindowSchema = z.object({
  from: IsoDateStringSchema,
  isBeforeDailyWindowStart: z.boolean(),
  to: IsoDateStringSchema,
});
export type StudyDayWindow = z.infer<typeof StudyDayWindowSchema>;
export const isStudyDayWindow = getTypeValidationFunction(StudyDayWindowSchema);
