/*
 * Checks the numbers behind a learner's progress: how long daily goals take, where a study day
 * begins and ends, which level a word count reaches and how reports are sorted. Most cases sit
 * right on a boundary, since that is where an off-by-one would show.
 */
import { CEFRLevel, DailyGoalType } from '@tavrel/models';
import {
  DailyGoals,
  getCurrentWindowForDailyReset,
  LanguageProgress,
  sortProgressReportsByReportedDateDesc,
} from '@tavrel/utils';
import { Settings } from 'luxon';

/**
 * Only a part of the message; toThrow accepts an error whose message contains the text.
 */
const simpleWords = 'Unknown Simple word Flashcard creation Daily goal amount';

// The amount matters for some types only within set values: 20 simple words take 6, while 5 are
// refused with an error.
test.each([
  [DailyGoalType.CompleteReviewSession, 2, 14],
  [DailyGoalType.SetStudyReminderTime, 1, 1],
  [DailyGoalType.CreateSimpleWordOrGrammarFlashcard, 0, 1],
  [DailyGoalType.CreateSimpleWordOrGrammarFlashcard, 10, 4],
  [DailyGoalType.CreateSimpleWordFlashcard, 20, 6],
  [DailyGoalType.CreateSimpleWordFlashcard, 5, simpleWords],
  [
    DailyGoalType.CompletePronunciationLesson,
    1,
    'Unknown Daily goal type: COMPLETE_PRONUNCIATION_LEVEL',
  ],
])('%s of %d takes %s', (type, amount, expected) => {
  // Wrapped in a function so that toThrow can make the call itself and catch the error.
  const getDuration = () => DailyGoals.getFixedGoalDuration(type, amount);
  if (typeof expected === 'string') expect(getDuration).toThrow(expected);
  else expect(getDuration()).toBe(expected);
});

describe('the study day', () => {
  afterEach(() => {
    Settings.defaultZone = 'system';
  });

  // New York is at UTC-5 in January, so 08:00Z is 03:00 sharp: that instant still falls into the
  // old day, and one millisecond later the new one starts. In the March row the clocks go forward
  // overnight, so the offsets differ and the window lasts 23 hours.
  test.each([
    ['America/New_York', '2024-01-05T07:59:59.999Z', '01-04T03', '-05:00', '01-05T03', '-05:00'],
    ['America/New_York', '2024-01-05T08:00:00.000Z', '01-04T03', '-05:00', '01-05T03', '-05:00'],
    ['America/New_York', '2024-01-05T08:00:00.001Z', '01-05T03', '-05:00', '01-06T03', '-05:00'],
    ['America/New_York', '2024-03-09T20:00:00Z', '03-09T03', '-05:00', '03-10T03', '-04:00'],
    ['UTC', '2024-01-05T23:30:00Z', '01-05T03', '+00:00', '01-06T03', '+00:00'],
  ])('in %s at %s', (zone, now, from, fromOffset, to, toOffset) => {
    Settings.defaultZone = zone;
    // The flag is true for the first two rows alone, the ones whose window ends on January 5.
    expect(getCurrentWindowForDailyReset(now)).toEqual({
      from: `2024-${from}:00:00.000${fromOffset}`,
      isBeforeDailyWindowStart: to === '01-05T03',
      to: `2024-${to}:00:00.000${toOffset}`,
    });
  });

  test('a text that is no date fails', () => {
    // Keeps the expected complaint out of the test output and lets the calls be counted below.
    const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
    expect(() => getCurrentWindowForDailyReset('soon')).toThrow(
      'soon is not a valid ISO date string',
    );
    expect(log).toHaveBeenCalledTimes(1);
    log.mockRestore();
  });
});

// Each pair of rows around a limit shows the step: 299 words are one short of A1, and 300 are A1
// with another 300 to go. C2 has no level above it, so nothing is missing.
test.each([
  [0, CEFRLevel.A0, 300],
  [299, CEFRLevel.A0, 1],
  [300, CEFRLevel.A1, 300],
  [9999, CEFRLevel.C1, 1],
  [10000, CEFRLevel.C2, 0],
])('%d active words are %s, %d short of the next level', (count, level, missing) => {
  expect(LanguageProgress.getUserCEFRLevel(count)).toBe(level);
  expect(LanguageProgress.getNumberOfWordsToNextLevel(count)).toBe(missing);
  // The count at which a level starts can't exceed a count that has reached it.
  expect(LanguageProgress.getActiveVocabCountForCEFRLevel(level)).toBeLessThanOrEqual(count);
});

test('the newest progress report comes first, in the given list itself', () => {
  const data = {
    pronunciationPatterns: 0,
    reviews: 0,
    spellingPatterns: 0,
    videosWatched: 0,
    wordPairs: 0,
  };
  // This is 10:00 UTC, an hour before the other report, although its text would sort as the later
  // one. Only comparing real instants gives the right order.
  const old = { data, reportedAt: '2024-01-05T12:00:00+02:00' };
  const recent = { data, reportedAt: '2024-01-05T11:00:00Z' };
  const reports = [old, recent];
  // toBe compares identity: the list is sorted in place and returned, not copied.
  expect(sortProgressReportsByReportedDateDesc(reports)).toBe(reports);
  expect(reports).toEqual([recent, old]);
});
