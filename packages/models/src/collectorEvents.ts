/*
 * Describes events as received from the collector and narrows them by type, by the presence of a
 * user, or by both. The event type list is shared with the stored analytics events, so a type
 * added here is accepted there too.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

export const CollectorEventTypeSchema = z.union([
  z.literal('track'),
  z.literal('page'),
  z.literal('identify'),
  z.literal('group'),
  z.literal('alias'),
  z.literal('screen'),
]);
export type CollectorEventType = z.infer<typeof CollectorEventTypeSchema>;

/**
 * Takes an object with any keys and values, but not an array or `null`. The values are `unknown`,
 * so code must check them before use.
 */
const AnyValuesSchema = z.record(z.unknown());

/** An event as the outside collector hands it on. */
const CollectorEventSchema = z.object({
  _metadata: AnyValuesSchema.optional(),
  context: AnyValuesSchema.optional(),
  event: z.string().optional(),
  integrations: AnyValuesSchema.optional(),
  messageId: z.string(),
  originalTimestamp: z.string(),
  projectId: z.string(),
  properties: AnyValuesSchema.optional(),
  receivedAt: z.string(),
  sentAt: z.string(),
  timestamp: z.string(),
  traits: AnyValuesSchema.optional(),
  type: CollectorEventTypeSchema,
  userId: z.string().optional(),
  version: z.number(),
  writeKey: z.string(),
});
export type CollectorEvent = z.infer<typeof CollectorEventSchema>;
export const isCollectorEvent = getTypeValidationFunction(CollectorEventSchema);

const CollectorIdentifyEventSchema = CollectorEventSchema.extend({ type: z.literal('identify') });
export type CollectorIdentifyEvent = z.infer<typeof CollectorIdentifyEventSchema>;
export const isCollectorIdentifyEvent = getTypeValidationFunction(CollectorIdentifyEventSchema);

/**
 * Replaces two base fields: `event` becomes required and `type` is narrowed to one literal, so a
 * 'page' event fails even if it has a name.
 */
const CollectorTrackEventSchema = CollectorEventSchema.extend({
  event: z.string(),
  type: z.literal('track'),
});
export type CollectorTrackEvent = z.infer<typeof CollectorTrackEventSchema>;
export const isCollectorTrackEvent = getTypeValidationFunction(CollectorTrackEventSchema);

/**
 * Requires a user but keeps all the event types, unlike the user track event below, which also
 * needs `type` 'track' and an event name.
 */
const CollectorUserEventSchema = CollectorEventSchema.extend({ userId: z.string() });
export type CollectorUserEvent = z.infer<typeof CollectorUserEventSchema>;
export const isCollectorUserEvent = getTypeValidationFunction(CollectorUserEventSchema);

export const CollectorUserTrackEventSchema = CollectorTrackEventSchema.extend({
  userId: z.string(),
});
export type CollectorUserTrackEvent = z.infer<typeof CollectorUserTrackEventSchema>;
export const isCollectorUserTrackEvent = getTypeValidationFunction(CollectorUserTrackEventSchema);
