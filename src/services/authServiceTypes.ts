import type { SessionType } from '#/state/credentials';

export type UserInfo = {
  userId: string;
  email: string;
  firstName: string;
  lastName: string;
  createdAt: string;
  identityProvider: string;
  emailVerified: boolean;
};

export type AuthService = {
  /** Fetches the learner's data with the stored tokens; nothing when the service refused them. */
  appLogIn(): Promise<UserInfo | undefined>;
  initiateEmailVerification(): Promise<void>;
  logIn(type: SessionType): Promise<void>;
  logOut(): Promise<void>;
  /** Stores new tokens or fails. */
  refreshToken(): Promise<void>;
  signUp(type: SessionType): Promise<void>;
  /** Whether the service knows the learner's e-mail address as verified by now. */
  verifyEmail(): Promise<boolean>;
};

/** Stands in until start-up installs the real one. */
export const dummyAuthService: AuthService = {
  appLogIn: async () => undefined,
  initiateEmailVerification: async () => {},
  logIn: async () => {},
  logOut: async () => {},
  refreshToken: async () => {},
  signUp: async () => {},
  verifyEmail: async () => false,
};
