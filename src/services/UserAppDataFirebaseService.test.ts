/*
 * Checks how the learner's app data document is read and followed when the cloud module is
 * replaced by mocks. Both paths must give usable data whatever the document holds, and neither may
 * print the push token. Console output is gathered into one string so that each test can search
 * all of it.
 */
import { getDocument, onDocument } from '#/platform/cloudDocuments';
import { UserAppDataFirebaseService } from './UserAppDataFirebaseService';

jest.mock('#/platform/cloudDocuments', () => ({ getDocument: jest.fn(), onDocument: jest.fn() }));

const defaults = { hasSeenReviewSessionStatsFeature: false };
const newer = { fcmToken: 'PUSH-TOKEN', madeByNewerApp: 1 };
let lines: string;

beforeEach(() => {
  lines = '';
  // Serves both log and error, so a token printed through either of them fails the test.
  const note = (...values: unknown[]) => {
    lines += JSON.stringify(values);
  };
  jest.spyOn(console, 'log').mockImplementation(note);
  jest.spyOn(console, 'error').mockImplementation(note);
});
afterEach(() => jest.restoreAllMocks());

// Unknown extra fields pass through untouched, while a known field of the wrong type, such as the
// string '3' for a number of days, discards the whole document for the defaults.
test.each([
  ['with fields of a newer app', async () => newer, newer],
  [
    'with a faulty field',
    async () => ({ fcmToken: 'PUSH-TOKEN', streakGoalInDays: '3' }),
    defaults,
  ],
  ['that is missing', async () => undefined, defaults],
  ['that can’t be read', () => Promise.reject(new Error('offline')), defaults],
])('a document %s', async (_name, read, expected) => {
  jest.mocked(getDocument).mockImplementation(async () => {
    const data = await read();
    return { data, exists: Boolean(data), hasPendingWrites: false };
  });
  expect(await UserAppDataFirebaseService.getUserAppData('ana')).toEqual(expected);
  expect(lines).not.toContain('PUSH-TOKEN');
});

test('a followed document is reported without the push token', () => {
  const onData = jest.fn();
  UserAppDataFirebaseService.subscribe('ana', onData);
  // The first two arguments are the collection and the user id; the callbacks for data and errors
  // follow.
  const [, , next, fail] = jest.mocked(onDocument).mock.lastCall!;
  next({ data: newer, exists: true, hasPendingWrites: false });
  fail(new Error('refused'));
  expect(onData.mock.calls).toEqual([[newer], [defaults]]);
  expect(lines).toContain('madeByNewerApp');
  expect(lines).not.toContain('PUSH-TOKEN');
});
