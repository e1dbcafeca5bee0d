/*
 * Gives the stored form of collected events, narrowed step by step: any event type, then identify
 * or track events, then track events with a known user. That last schema is the base on which the
 * app event guards are built.
 */
import { z } from 'zod';
import { CollectorEventTypeSchema } from './collectorEvents';
import { plainGuard } from './plainGuard';
import { getTypeValidationFunction, getVerboseTypeValidationFunction } from './typeValidation';

/** A collected event as it is stored: every property has a field `properties_<key>` of its own. */
const AnalyticsEventSchema = z.object({
  tavrel_time: z.string(),
  message_id: z.string(),
  original_timestamp: z.string(),
  received_at: z.string(),
  sent_at: z.string(),
  timestamp: z.string(),
  type: CollectorEventTypeSchema,
  user_id: z.string().optional(),
});
/**
 * Keys that the schema does not list, such as the `properties_` fields, do not make an event fail,
 * but their types are not checked at this level either.
 */
export type AnalyticsEvent = z.infer<typeof AnalyticsEventSchema>;
export const isAnalyticsEvent = getVerboseTypeValidationFunction(AnalyticsEventSchema);

const AnalyticsIdentifyEventSchema = AnalyticsEventSchema.extend({ type: z.literal('identify') });
export type AnalyticsIdentifyEvent = z.infer<typeof AnalyticsIdentifyEventSchema>;
export const isAnalyticsIdentifyEvent = getTypeValidationFunction(AnalyticsIdentifyEventSchema);

const AnalyticsTrackEventSchema = AnalyticsEventSchema.extend({
  event: z.string(),
  type: z.literal('track'),
});
export type AnalyticsTrackEvent = z.infer<typeof AnalyticsTrackEventSchema>;
export const isAnalyticsTrackEvent = getTypeValidationFunction(AnalyticsTrackEventSchema);

/**
 * Overrides the optional `user_id` with a required one, so a track event without a user fails here
 * though it passes as a plain track event.
 */
export const AnalyticsUserTrackEventSchema = AnalyticsTrackEventSchema.extend({
  user_id: z.string(),
});
export type AnalyticsUserTrackEvent = z.infer<typeof AnalyticsUserTrackEventSchema>;
export const isAnalyticsUserTrackEvent = plainGuard(AnalyticsUserTrackEventSchema);
