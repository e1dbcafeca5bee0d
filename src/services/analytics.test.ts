/*
 * Runs the real analytics object and its cloud mirror against mocked platform services. The tests
 * cover what each service receives for events, screens and identities, and what a session reported
 * by the attribution service sets off. Importing the module already subscribes to attribution, so
 * the callback is picked up from the mock at load time and called by hand later.
 */
import { type AttributionSession, attribution } from '#/platform/attribution';
import { cloudAnalytics } from '#/platform/cloudAnalytics';
import { createEventClient } from '#/platform/eventClient';
import { startAppStore } from '#/state/testStore';
import { analytics } from './analytics';

jest.mock('#/platform/attribution', () => ({
  attribution: {
    subscribe: jest.fn(),
    getFirstReferringParams: jest.fn(),
    setIdentity: jest.fn(),
    logout: jest.fn(),
  },
}));
jest.mock('#/platform/cloudAnalytics', () => ({
  cloudAnalytics: {
    logEvent: jest.fn(async () => undefined),
    logScreenView: jest.fn(async () => undefined),
    setUserId: jest.fn(async () => undefined),
    setUserProperty: jest.fn(async () => undefined),
  },
}));
jest.mock('#/platform/eventClient', () => {
  // One client is shared by all calls of the factory, so the call further down gets the same mocks
  // that the analytics module holds.
  const client = { track: jest.fn(), identify: jest.fn(), screen: jest.fn(), reset: jest.fn() };
  return { createEventClient: () => client };
});

const eventClient = jest.mocked(createEventClient({} as never));
const cloud = jest.mocked(cloudAnalytics);
/**
 * Must be read while the module loads: the subscription happens once, on import, and clearAllMocks
 * wipes the record of it before the first test.
 */
const reportSession = jest.mocked(attribution.subscribe).mock.calls[0]![0];
/**
 * A zero timeout fires after the pending promise callbacks, which lets chains that nobody awaits
 * finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => jest.clearAllMocks());

// Every run of other characters becomes one "_", so " -- __ ú" shrinks to a single one. The
// "Create Word-Only" name has 41 characters and loses its last; the digits are cut right after a
// "_", which is then dropped, leaving 39.
test.each([
  ['Card Review - Forgot', 'REV_Forgot'],
  ['Card Creation - Images Added', 'CRT_Images_Added'],
  ['Onboarding Tutorial Started', 'NBD_Tutorial_Started'],
  ['hsc_daily_task_tapped', 'hsc_daily_task_tapped'],
  ['Señal -- __ última', 'Se_al_ltima'],
  ['Create Word-Only Flashcard Button Pressed', 'Create_Word_Only_Flashcard_Button_Presse'],
  ['123456789 123456789 123456789 123456789 more', '123456789_123456789_123456789_123456789'],
])('"%s" reaches both services, the cloud as %s', (name, short) => {
  // The refusal must stay inside the mirror; track neither throws nor skips the other service.
  cloud.logEvent.mockRejectedValueOnce(new Error('offline'));
  analytics.track(name, { a: 1 });
  expect(eventClient.track).toHaveBeenCalledWith(name, { a: 1 });
  expect(cloud.logEvent).toHaveBeenCalledWith(short, { a: 1 });
});

test('screens are not tracked unless the build asks for it', () => {
  analytics.screen('Home');
  expect(eventClient.screen).not.toHaveBeenCalled();
  expect(cloud.logScreenView).not.toHaveBeenCalled();
});

test('an identity reaches all three services, its traits as JSON until one is refused', async () => {
  // The second of three traits is refused, which ends the loop, so 'more' is never sent.
  cloud.setUserProperty.mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('no'));
  analytics.identify('ana', { pair: 'en-US_es-ES', days: 3, more: true });
  await settle();
  expect(attribution.setIdentity).toHaveBeenCalledWith('ana');
  expect(eventClient.identify).toHaveBeenCalledWith('ana', expect.objectContaining({ days: 3 }));
  expect(cloud.setUserProperty.mock.calls).toEqual([
    ['pair', '"en-US_es-ES"'],
    ['days', '3'],
  ]);
});

describe('a session of the attribution service', () => {
  const LINK = 'tavrelombrin://log-in?username=ana&password=hush';
  // Starts a new store for each session and collects the dispatched actions and console output.
  // The spies have to be in place before the session is reported.
  const report = async (session: AttributionSession) => {
    const { store, seen } = startAppStore();
    const dispatch = jest.spyOn(store, 'dispatch');
    const print = jest.spyOn(console, 'log').mockImplementation();
    seen.length = 0;
    reportSession(session);
    await settle();
    return { payloads: dispatch.mock.calls.map(([action]) => action), printed: print.mock.calls };
  };

  test('records the install once, and opens the link; no secret is written down', async () => {
    // The link with the password is nested, encoded, in the referring address, so dropping it from
    // the deep link alone would not be enough.
    const referring = `https://go.test/?$deeplink_path=${encodeURIComponent(LINK)}`;
    jest
      .mocked(attribution.getFirstReferringParams)
      .mockResolvedValue({ '~channel': 'mail', '~referring_link': referring });
    const params = { $deeplink_path: LINK, '~referring_link': referring };

    const first = await report({ error: null, params: { ...params, '+is_first_session': true } });
    expect(eventClient.track).toHaveBeenCalledWith(
      'Install Attributed',
      expect.objectContaining({ campaign: '', channel: 'mail', url: 'https://go.test/' }),
    );
    expect(eventClient.identify).toHaveBeenCalledWith('', {
      'utm_campaign [last touch]': '',
      'utm_content [last touch]': '',
      'utm_medium [last touch]': '',
      'utm_source [last touch]': 'mail',
    });
    // The install event goes straight to the event client and does not pass through the mirror.
    expect(cloud.logEvent).not.toHaveBeenCalled();
    expect(first.payloads).toEqual([expect.objectContaining({ payload: LINK })]);
    expect(JSON.stringify(first.printed)).toContain('tavrelombrin://log-in');
    expect(JSON.stringify([first.printed, eventClient.track.mock.calls])).not.toMatch(
      /username|hush/,
    );

    // Forgets the install of the first session; without the first-session flag the second one may
    // only open the link.
    eventClient.track.mockClear();
    const second = await report({ error: null, params });
    expect(eventClient.track).not.toHaveBeenCalled();
    expect(second.payloads).toHaveLength(1);
  });

  test('opens nothing without a link or after an error', async () => {
    const empty = await report({ error: null, params: { $deeplink_path: '' } });
    const failed = await report({ error: 'offline', params: { $deeplink_path: LINK } });
    expect([...empty.payloads, ...failed.payloads]).toEqual([]);
  });
});
