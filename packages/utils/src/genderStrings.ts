/**
 * The texts that isGenderString accepts, by exact match; the GenderString type is derived from
 * them.
 */
export const genderStrings = [
  'masculine',
  'neuter',
  'feminine',
  'het - neuter',
  'de - masculine/feminine',
] as const;
export type GenderString = (typeof genderStrings)[number];

export const isGenderString = (value: unknown): value is GenderString =>
  genderStrings.some((gender) => gender === value);
