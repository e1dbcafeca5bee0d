/*
 * Checks the messages the portal sends to the server: analytics events, with or without an
 * anonymous id, and a message that carries that id alone.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Property values are flat: a boolean, null or nested object fails the whole event.
 */
const PortalToServerAnalyticsEventSchema = z.object({
  properties: z.record(z.union([z.string(), z.number()])),
  title: z.string(),
});
export type PortalToServerAnalyticsEvent = z.infer<typeof PortalToServerAnalyticsEventSchema>;
export const isPortalToServerAnalyticsEvent = getTypeValidationFunction(
  PortalToServerAnalyticsEventSchema,
);

/**
 * An anonymous event also fits the plain event schema, which ignores the extra id, so telling the
 * two apart takes this stricter one.
 */
const PortalToServerAnalyticsAnonymousEventSchema = PortalToServerAnalyticsEventSchema.extend({
  anonymousId: z.string(),
});
export type PortalToServerAnalyticsAnonymousEvent = z.infer<
  typeof PortalToServerAnalyticsAnonymousEventSchema
>;
export const isPortalToServerAnalyticsAnonymousEvent = getTypeValidationFunction(
  PortalToServerAnalyticsAnonymousEventSchema,
);

const PortalToServerLinkUserSchema = z.object({ anonymousId: z.string() });
export type PortalToServerLinkUser = z.infer<typeof PortalToServerLinkUserSchema>;
export const isPortalToServerLinkUser = getTypeValidationFunction(PortalToServerLinkUserSchema);
