/*
 * Checks a record whose one field, completedReviews, may be missing but may not be null.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

export const FeatureUsageDataSchema = z.object({ completedReviews: z.number().optional() });
export type FeatureUsageData = z.infer<typeof FeatureUsageDataSchema>;
export const isFeatureUsageData = getTypeValidationFunction(FeatureUsageDataSchema);
