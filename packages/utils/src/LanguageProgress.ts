/*
 * Converts between active vocabulary counts and CEFR levels with one threshold table.
 */
import { CEFRLevel, CEFRLevelsAndVocabCount } from '@tavrel/models/cefrLevels';

/**
 * Relies on ascending thresholds. The comparison is strict, so a count equal to a threshold has
 * reached that level.
 */
const getNextLevelIndex = (activeVocabCount: number) =>
  CEFRLevelsAndVocabCount.findIndex((entry) => entry.activeVocabCount > activeVocabCount);

export const getUserCEFRLevel = (activeVocabCount: number): CEFRLevel => {
  const next = getNextLevelIndex(activeVocabCount);
  // With no higher threshold left the level is C2; below the first one, index -1 finds nothing and
  // gives A0.
  return next === -1 ? CEFRLevel.C2 : (CEFRLevelsAndVocabCount[next - 1]?.level ?? CEFRLevel.A0);
};

export const getNumberOfWordsToNextLevel = (activeVocabCount: number): number => {
  const next = CEFRLevelsAndVocabCount[getNextLevelIndex(activeVocabCount)];
  return next ? next.activeVocabCount - activeVocabCount : 0;
};

export const getActiveVocabCountForCEFRLevel = (level: CEFRLevel): number =>
  CEFRLevelsAndVocabCount.find((entry) => entry.level === level)?.activeVocabCount ?? 0;
