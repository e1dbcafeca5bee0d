/*
 * Describes the videos about the learning method and the entries that record a first view, with
 * the static types inferred from the schemas.
 */
import { z } from 'zod';
import { plainGuard } from './plainGuard';

export const MethodVideosSectionSchema = z.union([
  z.literal('videos'),
  z.literal('learn_more_effectively'),
]);
export type MethodVideosSection = z.infer<typeof MethodVideosSectionSchema>;

/** A video about the learning method; `duration` is in minutes. */
export const TheMethodVideoSchema = z.object({
  duration: z.number(),
  first_view: z.string().optional(),
  id: z.string(),
  isGuidanceVideo: z.boolean().optional(),
  section: MethodVideosSectionSchema.optional(),
  title: z.string(),
  transcript: z.string().optional(),
  url: z.string(),
});
export type TheMethodVideo = z.infer<typeof TheMethodVideoSchema>;
export const isTheMethodVideo = plainGuard(TheMethodVideoSchema);

/**
 * A video may lack `first_view`, but an entry must have it: here its absence is an error, not a
 * sign of an unwatched video.
 */
export const TheMethodVideoWatchedEntrySchema = z.object({
  first_view: z.string(),
  id: z.string(),
});
export type TheMethodVideoWatchedEntry = z.infer<typeof TheMethodVideoWatchedEntrySchema>;
export const TheMethodVideoWatchedEntrySchemaList = z.array(TheMethodVideoWatchedEntrySchema);
