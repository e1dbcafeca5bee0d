/**
 * Names the language levels and ties them to vocabulary thresholds in ascending order. By the
 * table, 1300 active words reach B1, which needs 1200, but not B2, which needs 2500.
 */
export enum CEFRLevel {
  A0 = 'A0',
  A1 = 'A1',
  A2 = 'A2',
  B1 = 'B1',
  B2 = 'B2',
  C1 = 'C1',
  C2 = 'C2',
}

/** How many active words each level needs, lowest first. */
export const CEFRLevelsAndVocabCount = [
  { activeVocabCount: 0, level: CEFRLevel.A0 },
  { activeVocabCount: 300, level: CEFRLevel.A1 },
  { activeVocabCount: 600, level: CEFRLevel.A2 },
  { activeVocabCount: 1200, level: CEFRLevel.B1 },
  { activeVocabCount: 2500, level: CEFRLevel.B2 },
  { activeVocabCount: 5000, level: CEFRLevel.C1 },
  { activeVocabCount: 10000, level: CEFRLevel.C2 },
];
