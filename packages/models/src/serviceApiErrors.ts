import { z } from 'zod';
import { LanguagePairCodeSchema } from './languages';
import { getTypeValidationFunction } from './typeValidation';

/** Why the service answers 403. */
export enum AuthFailureReasonEnum {
  Blocked = 'BLOCKED',
  ForceUpgrade = 'FORCE_UPGRADE',
  MissingEmail = 'MISSING_EMAIL',
  UnverifiedEmail = 'UNVERIFIED_EMAIL',
}

export const AuthFailureReasonSchema = z.nativeEnum(AuthFailureReasonEnum);

export const ServiceApiErrorSchema = z
  .object({
    correlationId: z.string().uuid(),
    endpoint: z.string(),
    isInvalidResponse: z.boolean(),
    isServiceApiError: z.literal(true),
    langPairCode: LanguagePairCodeSchema.optional(),
    message: z.string(),
    payload: z.record(z.unknown()).optional(),
    reason: AuthFailureReasonSchema.optional(),
    status: z.number().optional(),
  })
  .strict();
export type ServiceApiError = z.infer<typeof ServiceApiErrorSchema>;

/** False for a failure that the service did not answer in its own words, a lost connection say. */
export const isServiceApiError = getTypeValidationFunction(ServiceApiErrorSchema);
