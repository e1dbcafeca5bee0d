/*
 * Describes quick chats as scenarios and the dialogue lines that belong to them, with a schema, an
 * inferred type and a guard for each, and lists the language pairs that have them. Scenarios and
 * lines are separate records, joined by the line's `scenarioId`.
 */
import { z } from 'zod';
import type { LanguagePairCode } from './languages';
import { getTypeValidationFunction } from './typeValidation';

/**
 * `readonly` stops changes at compile time only; the array isn't frozen at runtime.
 */
export const QuickChatsEnabledLanguages: readonly LanguagePairCode[] = [
  'en-US_es-MX',
  'en-US_fr-FR',
  'en-US_it-IT',
];

export const QuickChatsScenarioMessageGenderSchema = z.union([
  z.literal('male'),
  z.literal('female'),
]);
export type QuickChatsScenarioMessageGender = z.infer<typeof QuickChatsScenarioMessageGenderSchema>;
export const isQuickChatsScenarioMessageGender = getTypeValidationFunction(
  QuickChatsScenarioMessageGenderSchema,
);

/** One line of a dialogue. */
export const QuickChatsScenarioMessageSchema = z.object({
  audioGender: QuickChatsScenarioMessageGenderSchema,
  audioUrl: z.string(),
  id: z.number(),
  knownText: z.string(),
  learnText: z.string(),
  order: z.number(),
  scenarioId: z.number(),
  speaker: z.number(),
});
export type QuickChatsScenarioMessage = z.infer<typeof QuickChatsScenarioMessageSchema>;
export const isQuickChatsScenarioMessage = getTypeValidationFunction(
  QuickChatsScenarioMessageSchema,
);

/**
 * Doesn't contain its messages, so a scenario passes the guard whether or not it has any.
 */
export const QuickChatsScenarioSchema = z.object({
  icon: z.number(),
  id: z.number(),
  order: z.number(),
  summary: z.string(),
  title: z.string(),
});
export type QuickChatsScenario = z.infer<typeof QuickChatsScenarioSchema>;
export const isQuickChatsScenario = getTypeValidationFunction(QuickChatsScenarioSchema);
