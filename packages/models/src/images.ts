/*
 * Describes an image and where a personalized one came from, with a guard for each. The source
 * schema is built from a plain list of names and then used as an optional field of the image.
 */
import { z } from 'zod';
import { IsoDateStringSchema } from './isoDates';
import { mapArrayToLiteralTuple } from './mapArrayToLiteralTuple';
import { plainGuard } from './plainGuard';

const PersonalizedImageSourceSchema = z.union(
  mapArrayToLiteralTuple(['camera', 'library', 'drawing']),
);
export type PersonalizedImageSource = z.infer<typeof PersonalizedImageSourceSchema>;

/**
 * Only url is required, so code that reads the size or offsets must handle their absence. Optional
 * means undefined here; null is refused.
 */
export const ImageSchema = z.object({
  deleted_at: IsoDateStringSchema.optional(),
  hash: z.string().optional(),
  height: z.number().optional(),
  id: z.string().optional(),
  private: z.boolean().optional(),
  source: PersonalizedImageSourceSchema.optional(),
  thumbnailUrl: z.string().optional(),
  url: z.string(),
  width: z.number().optional(),
  x_offset: z.number().optional(),
  y_offset: z.number().optional(),
});
export type Image = z.infer<typeof ImageSchema>;

export const isImage = plainGuard(ImageSchema);
export const isPersonalizedImageSource = plainGuard(PersonalizedImageSourceSchema);
