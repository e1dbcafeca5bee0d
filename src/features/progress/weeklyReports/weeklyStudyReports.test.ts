/*
 * Runs the search for a report to offer over a table of stored documents, from well-formed to
 * unreadable. Only the document access is mocked, so parsing, sorting and the age limit are the
 * real ones.
 */
import { DateTime } from 'luxon';
import { getDocument } from '#/platform/cloudDocuments';
import { fetchAvailableAndUnseenRecentWeeklyReport } from './weeklyStudyReports';

jest.mock('#/platform/cloudDocuments', () => ({
  getDocument: jest.fn(),
  appendToDocumentList: jest.fn(),
}));

const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate()!;
/**
 * The minutes equal the age in days, so each report can be told by its content.
 */
const reportsOf = (...days: number[]) =>
  Object.fromEntries(days.map((day) => [daysAgo(day), [{ day: 'S', minutes: day }]]));

test('offers the newest report of the last week that was not answered', async () => {
  // Unreadable documents and the failed read are logged on purpose; this keeps them out of the
  // test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The second case shows that the milestone counts answered reports too: the newest was seen, so
  // the other is offered as 2. Seven days old is still offered, eight is not.
  const cases: [unknown, { date: string; milestone: number } | undefined][] = [
    [{ reports: reportsOf(6, 2) }, { date: daysAgo(2), milestone: 1 }],
    [
      { reports: reportsOf(6, 2), seenReports: [daysAgo(2)] },
      { date: daysAgo(6), milestone: 2 },
    ],
    [{ reports: reportsOf(7), declinedToSeeReports: [daysAgo(7)] }, undefined],
    [{ reports: reportsOf(7) }, { date: daysAgo(7), milestone: 1 }],
    [{ reports: reportsOf(8) }, undefined],
    [{ reports: { someday: [] } }, undefined],
    [{ reports: 'none' }, undefined],
    [
      { reports: { ...reportsOf(2), [daysAgo(1)]: 'none' }, seenReports: 1 },
      { date: daysAgo(2), milestone: 1 },
    ],
    [undefined, undefined],
  ];
  for (const [data, expected] of cases) {
    // Holds for one call, so each case must read the document exactly once or the next one would
    // get the wrong data.
    jest.mocked(getDocument).mockResolvedValueOnce({ data } as never);
    const found = await fetchAvailableAndUnseenRecentWeeklyReport('ada');
    if (expected) expect(found).toMatchObject(expected);
    else expect(found).toBeUndefined();
  }
  // A failed read must look like nothing to offer, not like an error.
  jest.mocked(getDocument).mockRejectedValueOnce(new Error('offline'));
  expect(await fetchAvailableAndUnseenRecentWeeklyReport('ada')).toBeUndefined();
});
