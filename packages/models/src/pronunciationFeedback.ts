/*
 * Lists the language pairs that have pronunciation feedback and describes the payloads around it:
 * feedback on a recording, spoken feedback and an example phrase. Each payload has a schema, an
 * inferred type and a guard, so both ends of an exchange can rely on the same shape.
 */
import { z } from 'zod';
import type { LanguagePairCode } from './languages';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Wider than the list for lessons, so support for one feature doesn't imply the other.
 */
export const PronunciationFeedbackEnabledLanguages: readonly LanguagePairCode[] = [
  'en-US_es-MX',
  'en-US_es-ES',
  'en-US_fr-FR',
  'en-US_it-IT',
  'en-US_de-DE',
  'en-US_ja-JP',
];

/** `duration` is in milliseconds, `recording` the storage path of the uploaded recording. */
export const FeedbackRequestPayloadSchema = z.object({
  duration: z.number(),
  local_time: z.string(),
  model: z.string().optional(),
  phrase: z.string().optional(),
  recording: z.string(),
  transcription: z.string().optional(),
  workflow: z.string().optional(),
});
export type FeedbackRequestPayload = z.infer<typeof FeedbackRequestPayloadSchema>;
export const isFeedbackRequestPayload = getTypeValidationFunction(FeedbackRequestPayloadSchema);

/** `wordsAccuracy` has one map for each word of the phrase: the word and its score in percent. */
export const FeedbackResponsePayloadSchema = z.object({
  errorMessage: z.string().optional(),
  feedbackText: z.string(),
  id: z.string(),
  transcription: z.string(),
  wordsAccuracy: z.array(z.record(z.number())),
});
export type FeedbackResponsePayload = z.infer<typeof FeedbackResponsePayloadSchema>;
/**
 * An `errorMessage` doesn't excuse the other fields: such a response still needs its text, id,
 * transcription and scores. Separate maps keep repeated words apart, as in `[{ no: 90 }, { no: 60
 * }]`, where a single map would keep one score.
 */
export const isFeedbackResponsePayloadSchema = getTypeValidationFunction(
  FeedbackResponsePayloadSchema,
);

/**
 * Carries only an id, so the text to be spoken isn't part of the request.
 */
export const FeedbackAudioRequestPayloadSchema = z.object({ id: z.string() });
export type FeedbackAudioRequestPayload = z.infer<typeof FeedbackAudioRequestPayloadSchema>;
export const isFeedbackAudioRequestPayload = getTypeValidationFunction(
  FeedbackAudioRequestPayloadSchema,
);

export const FeedbackAudioResponsePayloadSchema = z.object({ feedbackAudio: z.string() });
export type FeedbackAudioResponsePayload = z.infer<typeof FeedbackAudioResponsePayloadSchema>;
export const isFeedbackAudioResponsePayload = getTypeValidationFunction(
  FeedbackAudioResponsePayloadSchema,
);

/**
 * Brings its audio along with both texts and has no id, unlike the feedback response.
 */
export const FeedbackExampleResponsePayloadSchema = z.object({
  audio: z.string(),
  knownText: z.string(),
  learnText: z.string(),
});
export type FeedbackExampleResponsePayload = z.infer<typeof FeedbackExampleResponsePayloadSchema>;
export const isFeedbackExampleResponsePayload = getTypeValidationFunction(
  FeedbackExampleResponsePayloadSchema,
);
