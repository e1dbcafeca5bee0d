import { type CloudSession, cloudRequest, currentSession, setSession } from './cloudClient';

type CloudUser = {
  uid: string;
};

/** Signs into the clouds with the custom token that the server login hands out. */
const signInWithCustomToken = async (token: string): Promise<void> => {
  await setSession(await cloudRequest<CloudSession>('POST', '/session', { json: { token } }));
};

const currentUser = (): CloudUser | undefined => {
  const session = currentSession();
  return session && { uid: session.userId };
};

const signOut = (): Promise<void> => setSession(undefined);

export const cloudAuth = { signInWithCustomToken, currentUser, signOut };
