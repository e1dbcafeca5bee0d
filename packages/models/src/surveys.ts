/*
 * Describes surveys and the answers to them as zod schemas, with the static types inferred from
 * those schemas so that the two cannot drift apart. The list validator hands back zod's whole
 * result, data or error, while the guards reduce a check to true or false. Answers that belong to
 * one language carry a `langPairCode`.
 */
import { z } from 'zod';
import { LanguagePairCodeSchema } from './languages';
import { getTypeValidationFunction } from './typeValidation';

const SurveyDataSchema = z.object({
  answers: z.array(z.string()),
  createdAt: z.string(),
  id: z.string(),
  question: z.string(),
});
export type SurveyData = z.infer<typeof SurveyDataSchema>;

const SurveyDataListSchema = z.array(SurveyDataSchema);
/**
 * Does not throw on bad input. One faulty entry makes the whole list fail, and an empty list
 * passes.
 */
export const validateSurveyDataList = (value: unknown) => SurveyDataListSchema.safeParse(value);

/**
 * `answer` is a number although `answers` holds strings, so the text of the chosen answer is
 * refused here.
 */
const AnsweredSurveyDataSchema = SurveyDataSchema.extend({
  answer: z.number(),
  langPairCode: LanguagePairCodeSchema,
  userId: z.string(),
});
export type AnsweredSurveyData = z.infer<typeof AnsweredSurveyDataSchema>;

/**
 * Only the language pair is required: `{ langPairCode: 'en-US_fr-FR' }` passes with no question
 * answered, while `{}` fails.
 */
export const ProductMarketFitSurveySchema = z.object({
  commonConversationalWordsToMeMeans: z.string().optional(),
  howWouldYouFeelIfYouCanNoLongerUseTheApp: z.string().optional(),
  howWouldYouLikeToImprovePronunciation: z.string().optional(),
  langPairCode: LanguagePairCodeSchema,
  whatIsTheMainBenefitYouGetUsingTheApp: z.string().optional(),
  whatIsYourBiggestStruggleLearningANewLanguage: z.string().optional(),
  whatShouldBeTheNextFeature: z.string().optional(),
  whatTypeOfPeopleWouldBenefitUsingTheApp: z.string().optional(),
});
export type ProductMarketFitSurvey = z.infer<typeof ProductMarketFitSurveySchema>;
export const isProductMarketFitSurvey = getTypeValidationFunction(ProductMarketFitSurveySchema);

/**
 * The match is exact, capitals and punctuation included, so 'read something' is refused.
 */
export const LanguageProgressTrackerSurveyActivitySchema = z.union([
  z.literal('Learned a new word/phrase'),
  z.literal('Listened to something'),
  z.literal('Read something'),
  z.literal('Spoke out loud'),
  z.literal('Tutor session'),
  z.literal('Used another app'),
  z.literal('Watched something'),
]);
export type LanguageProgressTrackerSurveyActivity = z.infer<
  typeof LanguageProgressTrackerSurveyActivitySchema
>;
export const isLanguageProgressTrackerSurveyActivity = getTypeValidationFunction(
  LanguageProgressTrackerSurveyActivitySchema,
);

/** `time` is in minutes. */
export const LanguageProgressTrackerSurveySchema = z.object({
  activity: LanguageProgressTrackerSurveyActivitySchema,
  time: z.number(),
  topic: z.string(),
});
export type LanguageProgressTrackerSurvey = z.infer<typeof LanguageProgressTrackerSurveySchema>;
export const isLanguageProgressTrackerSurvey = getTypeValidationFunction(
  LanguageProgressTrackerSurveySchema,
);
