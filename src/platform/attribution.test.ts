/*
 * Opens the app with one campaign link, then passes a second one to the listener that
 * `attribution` gave to the mocked `onUrl`. It compares the reported sessions and checks that the
 * stored parameters are the first link's, without its log-in data.
 */
import { getInitialUrl, onUrl } from './appLifecycle';
import { type AttributionSession, attribution } from './attribution';

jest.mock('./appLifecycle', () => ({
  getInitialUrl: jest.fn(),
  onUrl: jest.fn(() => jest.fn()),
  onAppStateChange: jest.fn(),
}));

/**
 * The timeout fires after the waiting promise callbacks and those they queue in turn.
 */
const flush = () => new Promise((resolve) => setTimeout(resolve, 0));

it('reports the first session once, and keeps its campaign while later links come in', async () => {
  const path = 'tavrelombrin://log-in?username=ana&password=hush';
  // "%24" decodes to "$", so that parameter is kept, while `other` has neither prefix and is
  // dropped.
  const first = `tavrelombrin://?~campaign=spring&%24deeplink_path=${encodeURIComponent(path)}&other=1`;
  jest.mocked(getInitialUrl).mockResolvedValue(first);
  const sessions: AttributionSession[] = [];
  attribution.subscribe((session) => sessions.push(session));
  await flush();
  jest.mocked(onUrl).mock.calls[0]![0]('tavrelombrin://?~campaign=autumn');
  await flush();

  const firstParams = { '~campaign': 'spring', $deeplink_path: path, '~referring_link': first };
  expect(sessions).toEqual([
    { error: null, params: { ...firstParams, '+is_first_session': true } },
    { error: null, params: expect.objectContaining({ '+is_first_session': false }) },
  ]);
  // What stays on the phone holds no password.
  expect(await attribution.getFirstReferringParams()).toEqual({
    '~campaign': 'spring',
    $deeplink_path: 'tavrelombrin://log-in',
    '~referring_link': 'tavrelombrin://',
  });
});
