/*
 * Reports what the learner's activity adds up to: known words, streaks, progress reports and
 * pronunciation progress. Most of it is worked out by the learning modules when asked for; only
 * the known words are put together here. The one route that writes keeps the answers of the
 * progress survey.
 */
import {
  CEFRLevel,
  LanguageProgressTrackerSurveySchema,
  Level,
  PATH,
  type PronunciationFlashcardsProgress,
} from '@tavrel/models';
import { LanguageProgress } from '@tavrel/utils';
import { z } from 'zod';
import { getLearnedWordIds } from '../learning/deck';
import { getStreakBoard } from '../learning/streakBoard';
import { getProgressReports, getPronunciationFlashcardsProgress } from '../learning/studyCounts';
import { wordStatusesOf } from '../learning/wordStatuses';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

/** How far somebody has come who says this of themselves. */
const presetLevels: Record<number, CEFRLevel> = {
  [Level.Intermediate]: CEFRLevel.A2,
  [Level.Advanced]: CEFRLevel.B2,
};

/**
 * A request without a level gets Level.Unknown, which has no preset and so counts as A0 below.
 */
const LevelSchema = z.object({ user_level: z.coerce.number().default(Level.Unknown) });
const BoardSchema = z.object({ limit: z.coerce.number().int().min(1) });

/**
 * Words learned through cards and words marked as known are joined in a Set, so a word that is
 * both counts once: 40 learned and 10 marked, with 4 in both, make 46.
 */
const countKnownWords = (context: ServiceContext) => {
  const statuses = wordStatusesOf(context);
  const known = statuses.keys().filter((id) => statuses.get(id)?.known);
  return new Set([...getLearnedWordIds(context), ...known]).size;
};

const forPair = (
  method: ServiceRoute['method'],
  path: string,
  handler: ServiceRoute['handler'],
): ServiceRoute => ({ method, path: PATH.LANGUAGE_PREFIX + path, handler });

/** What becomes of all that a learner does. */
export const routes: ServiceRoute[] = [
  forPair('GET', PATH.FETCH_LANGUAGE_PROGRESS, (context) => {
    const { user_level } = LevelSchema.parse(context.query);
    // The count from the learner's own work is also returned without the preset, so the app can
    // tell the two apart.
    const knownWordsCount = countKnownWords(context);
    const preset = LanguageProgress.getActiveVocabCountForCEFRLevel(
      presetLevels[user_level] ?? CEFRLevel.A0,
    );
    return { knownWordsCount, knownWordsCountWithPresetLevel: knownWordsCount + preset };
  }),
  forPair('GET', PATH.STREAK_LEADERBOARD, (context) =>
    getStreakBoard(context).slice(0, BoardSchema.parse(context.query).limit),
  ),
  forPair('GET', PATH.PROGRESS_REPORT.PREFIX + PATH.PROGRESS_REPORT.ALL, getProgressReports),
  forPair(
    'GET',
    PATH.PRONUNCIATION_FLASHCARDS_PROGRESS,
    (context): PronunciationFlashcardsProgress => getPronunciationFlashcardsProgress(context),
  ),
  forPair('POST', PATH.LANGUAGE_PROGRESS_TRACKER, ({ body, now, store }) => {
    const entry = LanguageProgressTrackerSurveySchema.parse(body);
    // Each entry is kept under its time, so a later survey is added beside the earlier ones. A
    // body that fails the schema throws before this and stores nothing.
    store('progressTracker').set(now.toISO(), entry);
  }),
];
