/*
 * Wraps the server calls that fetch the next tasks and complete one, and offers a way to start a
 * fetch from outside the logic.
 */
import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { invokeInServer } from '#/services/serviceClient';
import { fetchGuidedLearningData } from '#/state/guidedLearning';
import { store } from '#/state/store';

export const fetchGuidedLearningTasks = (params: {
  langPairCode: LanguagePairCode;
  userLevel: Level;
  userLevelPronunciation: PronunciationLevel;
}) => invokeInServer('getNextGuidedLearningTasks', { params });

export const markCompletedGuidedLearningTask = (params: {
  langPairCode: LanguagePairCode;
  id: string;
}) => invokeInServer('updateCompletedGuidedLearningTask', { params });

/**
 * Goes through the store, so the fetch logic applies its own checks before asking the server.
 */
export const triggerFetchingGuidedLearningTasks = () => store.dispatch(fetchGuidedLearningData());
