/*
 * Checks date strings by letting luxon parse them; the strings themselves stay unchanged.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

export const IsoDateStringSchema = z
  .string()
  .refine((text) => DateTime.fromISO(text).isValid, 'Not an ISO 8601 date');

/**
 * Both checks count: '2024-02-30' has the right form but is no real day, and '20240302' is a real
 * day in the wrong form.
 */
export const IsoDateOnlyStringSchema = IsoDateStringSchema.refine(
  (text) => /^\d{4}-\d{2}-\d{2}$/.test(text),
  'Not a date without a time',
);

export const isIsoDateString = getTypeValidationFunction(IsoDateStringSchema);
export const isIsoDateOnlyString = getTypeValidationFunction(IsoDateOnlyStringSchema);
