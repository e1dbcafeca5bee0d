/*
 * Holds the cloud session and makes the authorized calls to the hosted clouds. The session lives
 * in memory and in secure storage; it is read back once, and every target address waits for that.
 * Requests and file transfers take their address and headers from the same place. A change of
 * session is told to the listeners before it is stored.
 */
import { buildSettings, cloudAddress } from './buildSettings';
import { HttpError, type HttpRequest, request } from './http';
import { createListeners } from './listeners';
import { secureStorage } from './secureStorage';

export type CloudSession = {
  sessionToken: string;
  userId: string;
};

const SESSION_KEY = 'cloud-session';

// A cloud that hangs must not hold the app at its splash.
const TIMEOUT_MS = 10_000;

let session: CloudSession | undefined;
let restored: Promise<void> | undefined;
const sessionListeners = createListeners<[]>();

const restoreSession = () => {
  // The shared promise means one read for all callers. When storage fails to answer, calls go on
  // without a session.
  restored ??= secureStorage.getItem(SESSION_KEY).then(
    (stored) => {
      session ??= stored ? JSON.parse(stored) : undefined;
    },
    (error) => console.warn('The cloud session could not be read', error),
  );
  return restored;
};

export const currentSession = () => session;

export const onSessionChange = sessionListeners.add;

export const setSession = async (next: CloudSession | undefined) => {
  // Waiting first keeps a late restore from bringing back the old session after a sign-out.
  await restoreSession();
  session = next;
  sessionListeners.call();
  if (next) await secureStorage.setItem(SESSION_KEY, JSON.stringify(next));
  else await secureStorage.removeItem(SESSION_KEY);
};

const cloudTarget = async (path: string) => {
  if (!buildSettings.API_ENDPOINT) throw new Error('The build setting API_ENDPOINT is missing');
  await restoreSession();
  const headers: Record<string, string> = session
    ? { authorization: `Bearer ${session.sessionToken}` }
    : {};
  return { url: `${cloudAddress}/cloud${path}`, headers };
};

/**
 * Each segment is encoded by itself so that the slashes stay: 'a b/c' becomes '/files/a%20b/c'.
 */
export const storageTarget = (storagePath: string) =>
  cloudTarget(`/files/${storagePath.split('/').map(encodeURIComponent).join('/')}`);

/** One call to the hosted clouds, with the learner's session when there is one. */
export const cloudRequest = async <T>(
  method: string,
  path: string,
  options: Pick<HttpRequest, 'json' | 'keepalive' | 'signal' | 'timeoutMs'> = {},
): Promise<T> => {
  const { url, headers } = await cloudTarget(path);
  const used = session;
  try {
    // The options come last, so a caller can replace the 10 seconds, as the long listening
    // question must.
    const answer = await request({ method, url, headers, timeoutMs: TIMEOUT_MS, ...options });
    return answer.body as T;
  } catch (error) {
    if (!used || !(error instanceof HttpError) || error.status !== 401) throw error;
    // The session has ended, or the learner changed meanwhile: what is public still answers.
    if (session === used) await setSession(undefined);
    return cloudRequest(method, path, options);
  }
};

export const documentPath = (collection: string, doc: string) =>
  `/documents/${encodeURIComponent(collection)}/${encodeURIComponent(doc)}`;
