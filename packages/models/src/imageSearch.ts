/*
 * Describes image search results and the cached form that keeps them together with the language,
 * page, query and source they belong to. Sources form a closed list, so a new one must be added to
 * the union before its cached results pass.
 */
import { z } from 'zod';
import { LanguageCodeSchema } from './languages';
import { getTypeValidationFunction } from './typeValidation';

export const ImageSearchSourceSchema = z.union([
  z.literal('bing'),
  z.literal('google'),
  z.literal('brave'),
]);
export type ImageSearchSource = z.infer<typeof ImageSearchSourceSchema>;
export const isImageSearchSource = getTypeValidationFunction(ImageSearchSourceSchema);

export const ImageSearchResultSchema = z.object({
  height: z.number(),
  thumbnailUrl: z.string().optional(),
  url: z.string(),
  width: z.number(),
});
export type ImageSearchResult = z.infer<typeof ImageSearchResultSchema>;
/**
 * Checks a whole list at once: an empty list passes, and one result without a width or height
 * fails it.
 */
export const isImageSearchResults = getTypeValidationFunction(z.array(ImageSearchResultSchema));

export const CachedImageSearchResultSchema = z.object({
  languageCode: LanguageCodeSchema,
  page: z.number(),
  query: z.string(),
  results: z.array(ImageSearchResultSchema),
  source: ImageSearchSourceSchema,
});
export type CachedImageSearchResult = z.infer<typeof CachedImageSearchResultSchema>;
