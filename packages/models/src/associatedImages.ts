import { z } from 'zod';
import { ImageSchema } from './images';

/** The pictures that the service recommends for a word. */
export const AssociatedImagesResponseSchema = z.array(ImageSchema);
export type AssociatedImagesResponse = z.infer<typeof AssociatedImagesResponseSchema>;
