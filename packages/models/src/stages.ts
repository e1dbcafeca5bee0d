/**
 * Keeps the names in one frozen list, from which the type and the guard both follow.
 */
export const stages = Object.freeze([
  'local',
  'ninja',
  'dev',
  'test',
  'staging',
  'production',
] as const);
export type Stage = (typeof stages)[number];

export const isStage = (value: unknown): value is Stage => stages.some((stage) => stage === value);
export const isEnvironment = isStage;
