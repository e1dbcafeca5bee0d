import { getInitialUrl, onUrl } from './appLifecycle';
import { type AttributionSession, attribution } from './attribution';

jest.mock('./appLifecycle', () => ({
  getInitialUrl: jest.fn(),
  onUrl: jest.fn(() => jest.fn()),
  onAppStateChange: jest.fn(),
}));

const flush = () => new Promise((resolve) => setTimeout(resolve, 0));

it('reports the first session once, and keeps its campaign while later links come in', async () => {
  const first = 'tavrelombrin://?~campaign=spring&%24deeplink_path=home&other=1';
  jest.mocked(getInitialUrl).mockResolvedValue(first);
  const sessions: AttributionSession[] = [];
  attribution.subscribe((session) => sessions.push(session));
  await flush();
  jest.mocked(onUrl).mock.calls[0]![0]('tavrelombrin://?~campaign=autumn');
  await flush();

  const firstParams = {
    '~campaign': 'spring',
    $deeplink_path: 'home',
    '~referring_link': first,
  };
  expect(sessions).toEqual([
    { error: null, params: { ...firstParams, '+is_first_session': true } },
    { error: null, params: expect.objectContaining({ '+is_first_session': false }) },
  ]);
  expect(await attribution.getFirstReferringParams()).toEqual(firstParams);
});
