/*
 * Reports which campaign parameters came with each opening of the app, and queues identity and
 * logout events. `subscribe` takes the link that started the app and then those that arrive later;
 * each goes through `openSession`, which extracts the parameters and stores the set of the very
 * first session. `getFirstReferringParams` answers with that stored set, through the `firstParams`
 * promise that both share.
 */
import { getInitialUrl, onUrl } from './appLifecycle';
import { createEventQueue } from './eventQueue';
import { keyValueStorage } from './keyValueStorage';
import { toJsonWithoutLogInSecrets } from './withoutLogInSecrets';

/** Campaign facts are named "~campaign", "~channel"…, link data "$deeplink_path"…. */
export type AttributionParams = Record<string, string | boolean>;

export type AttributionSession = {
  error: string | null;
  params?: AttributionParams;
};

const FIRST_PARAMS_KEY = 'attribution-first-params';

let firstParams: Promise<AttributionParams> | undefined;
let queue: ReturnType<typeof createEventQueue> | undefined;

const linkParams = (link: string | null): AttributionParams => {
  const query = link?.split('#')[0]?.split('?').slice(1).join('?');
  const params = Object.fromEntries(
    [...new URLSearchParams(query ?? '')].filter(([name]) => /^[~$]/.test(name)),
  );
  // The link itself is added only beside at least one "~" or "$" parameter, so an ordinary link
  // yields an empty object.
  return Object.keys(params).length > 0 && link ? { ...params, '~referring_link': link } : params;
};

/** The first session's parameters stay those of the installation for good. */
const openSession = async (link: string | null): Promise<AttributionParams> => {
  const params = linkParams(link);
  const stored = await keyValueStorage.getItem(FIRST_PARAMS_KEY);
  const kept = stored ?? toJsonWithoutLogInSecrets(params);
  // Written even if the first session had no parameters, so that a later campaign link can't pass
  // for the first.
  if (stored === null) await keyValueStorage.setItem(FIRST_PARAMS_KEY, kept);
  firstParams = Promise.resolve(JSON.parse(kept));
  return { ...params, '+is_first_session': stored === null };
};

/** Reports this session, and another one for each link that opens the app while it runs. */
const subscribe = (listener: (session: AttributionSession) => void): (() => void) => {
  let active = true;
  const report = (session: AttributionSession) => {
    if (active) listener(session);
  };
  const open = (link: Promise<string | null>) =>
    link.then(openSession).then(
      (params) => report({ error: null, params }),
      (error) => report({ error: String(error) }),
    );
  const first = open(getInitialUrl());
  const stopLinks = onUrl((url) => {
    // Waits for the first session to be reported, even as failed. A link that arrives early could
    // otherwise be stored as the first.
    void first.then(() => open(Promise.resolve(url)));
  });
  return () => {
    // `stopLinks` ends the supply of links; the flag silences sessions still being opened.
    active = false;
    stopLinks();
  };
};

const getFirstReferringParams = async (): Promise<AttributionParams> => {
  // Storage is read only if no session has set the promise yet; with nothing stored the answer is
  // an empty object.
  firstParams ??= keyValueStorage
    .getItem(FIRST_PARAMS_KEY)
    .then((stored) => (stored ? JSON.parse(stored) : {}));
  return firstParams;
};

const send = (name: string, userId?: string) => {
  // The queue is made with the first event and serves all later ones.
  queue ??= createEventQueue({ flushAt: 1, flushInterval: 30, maxBatch: 5 });
  queue.add({ kind: 'attribution', name, userId });
};

const setIdentity = (userId: string): void => send('identity', userId);

const logout = (): void => send('logout');

export const attribution = { subscribe, getFirstReferringParams, setIdentity, logout };
