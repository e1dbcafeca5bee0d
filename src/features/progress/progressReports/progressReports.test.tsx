/*
 * Checks the path from raw reports to the drawn card, and the logic that loads reports into the
 * store. Card tests group reports with the real function, render the result and search its JSON.
 * The loading test drives a store through language changes, a failed request and a reset, and
 * compares the whole progressReports state each time, so a change to the wrong language would
 * show.
 */
import type { ProgressReportData } from '@tavrel/models';
import { render, screen } from '@testing-library/react-native';
import { invokeInServer } from '#/services/serviceClient';
import { shownGuidedLearningInHome } from '#/state/guidedLearning';
import { updateUserLocalPreferences } from '#/state/preferences';
import { resetLanguageProgressReports } from '#/state/progressReports';
import { settle, startAppStore } from '#/state/testStore';
import { getCategorizedProgressReports } from './getCategorizedProgressReports';
import { ProgressReportCategory } from './ProgressReportCategory';
import { progressReportsLogic } from './progressReportsLogic';

jest.mock('#/services/serviceClient');

/**
 * Categories that are not given count as 0, so each report carries the full set.
 */
const report = (data: Partial<ProgressReportData>, reportedAt = '2024-05-06T00:00:00Z') => ({
  data: {
    pronunciationPatterns: 0,
    reviews: 0,
    spellingPatterns: 0,
    videosWatched: 0,
    wordPairs: 0,
    ...data,
  },
  reportedAt,
});

/**
 * The counts may come in any order, since grouping sorts them. In the JSON a text child keeps its
 * quotes, so '"2"' matches that exact label and not the 2 inside "12".
 */
const readCard = (categoryId: keyof ProgressReportData, ...counts: number[]) => {
  const category = getCategorizedProgressReports(
    counts.map((count) => report({ [categoryId]: count })),
  ).find((each) => each.categoryId === categoryId)!;
  const { toJSON } = render(<ProgressReportCategory {...category} />);
  return JSON.stringify(toJSON());
};

// For [12, 2, 30, 5] the labels are 5, 12 and 30 - 12 = +18, and the oldest count, 2, must be
// missing. A single report shows no total, and videos draw no graph.
test.each([
  ['reviews', [12], ['"0"', '"+12"'], 'Total'],
  ['reviews', [0], ['"0"', '"+0"'], 'Total'],
  ['reviews', [25, 10], ['"0"', '"10"', '"+15"', 'Total: 25'], '"25"'],
  ['reviews', [12, 2, 30, 5], ['"5"', '"12"', '"+18"', 'Total: 30'], '"2"'],
  ['videosWatched', [3, 5], ['Videos Watched', 'Total: 5'], 'RNSVG'],
] as const)('%s of %j show the latest gain', (categoryId, counts, shown, hidden) => {
  const card = readCard(categoryId, ...counts);
  for (const text of shown) expect(card).toContain(text);
  expect(card).not.toContain(hidden);
});

test('videos are shown only when more of them were watched', () => {
  // A component that renders null gives the JSON text "null".
  expect(readCard('videosWatched', 3, 3)).toBe('null');
  expect(readCard('videosWatched', 0)).toBe('null');
  expect(screen.queryByText('Videos Watched')).toBeNull();
});

test('reports are kept for each language, whatever the learner has gone on to', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const { store } = startAppStore(progressReportsLogic);
  // The answer is queued before the dispatch that triggers the request. Nothing waits for the
  // reply here, so the second language can be chosen while the first request is still open.
  const load = async (code: 'en-US_de-DE' | 'en-US_it-IT', answer: Promise<unknown>) => {
    jest.mocked(invokeInServer).mockReturnValueOnce(answer as never);
    store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: code }));
    store.dispatch(shownGuidedLearningInHome());
  };
  const [german, italian] = [report({ reviews: 1 }), report({ reviews: 2 })];
  await load('en-US_de-DE', Promise.resolve([german]));
  await load('en-US_it-IT', Promise.resolve([italian]));
  await settle();
  const both = { 'en-US_de-DE': [german], 'en-US_it-IT': [italian] };
  expect(store.getState().progressReports).toEqual(both);
  // A failed request must leave the reports loaded earlier in place.
  await load('en-US_it-IT', Promise.reject(new Error('offline')));
  await settle();
  expect(store.getState().progressReports).toEqual(both);
  store.dispatch(resetLanguageProgressReports({ langPairCode: 'en-US_it-IT' }));
  expect(store.getState().progressReports).toEqual({ ...both, 'en-US_it-IT': [] });
});
