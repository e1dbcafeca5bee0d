/*
 * Keeps accounts and refresh tokens in two collections of the record store given to the
 * constructor. Sign-up and log-in share the same hashing and the same lookup by normalized email,
 * and a learner is returned only after toLearner has taken the password off. A refresh token is
 * handed out in the clear once and kept only as its SHA-256 fingerprint, by which it is found
 * again when it is redeemed.
 */
import { createHash, randomBytes, randomUUID, scrypt, timingSafeEqual } from 'node:crypto';
import { HttpError } from './http';
import type { RecordStore, Records } from './recordStore';

export type Provider = 'auth0' | 'cognito';

export type Learner = {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  createdAt: string;
  emailVerified: boolean;
  identityProvider: Provider;
};

type Account = Learner & { password: { salt: string; hash: string } };
type RefreshToken = { learnerId: string };

export const MIN_PASSWORD_LENGTH = 8;

const hashPassword = (password: string, salt: string) =>
  new Promise<Buffer>((resolve, reject) => {
    // These costs need 128 × N × r bytes, here 128 × 32768 × 8 = 32 MiB, and a little more. That
    // goes over Node's default limit of 32 MiB, so without maxmem the call would fail. Changing
    // any cost makes the stored hashes useless, as they don't record it.
    const cost = { N: 2 ** 15, r: 8, p: 1, maxmem: 64 * 1024 * 1024 };
    // NFKC gives an accented letter the same bytes whether a keyboard sends it as one character or
    // as two.
    scrypt(password.normalize('NFKC'), Buffer.from(salt, 'base64'), 32, cost, (error, key) =>
      error ? reject(error) : resolve(key),
    );
  });

const fingerprint = (token: string) => createHash('sha256').update(token).digest('hex');
const normalizeEmail = (email: string) => email.trim().toLowerCase();

const toLearner = ({ password: _, ...learner }: Account): Learner => learner;

export class Accounts {
  private readonly accounts: Records<Account>;
  private readonly refreshTokens: Records<RefreshToken>;

  constructor(records: RecordStore) {
    this.accounts = records.collection('accounts');
    this.refreshTokens = records.collection('refresh-tokens');
  }

  private byEmail(email: string) {
    return this.accounts.all().find((account) => account.email === normalizeEmail(email));
  }

  find(id: string) {
    const account = this.accounts.get(id);
    return account && toLearner(account);
  }

  all() {
    return this.accounts.all().map(toLearner);
  }

  async signUp(details: {
    email: string;
    password: string;
    firstName: string;
    lastName: string;
    identityProvider: Provider;
    emailVerified: boolean;
  }) {
    const email = normalizeEmail(details.email);
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) || email.length > 254) {
      throw new HttpError(400, 'Please enter a valid email address.');
    }
    if (details.password.length < MIN_PASSWORD_LENGTH) {
      throw new HttpError(400, `The password needs at least ${MIN_PASSWORD_LENGTH} characters.`);
    }
    if (!details.firstName.trim()) throw new HttpError(400, 'Please tell us your first name.');
    const salt = randomBytes(16).toString('base64');
    const hash = (await hashPassword(details.password, salt)).toString('base64');
    // Whoever pressed twice, or never got the answer, has an account already and goes on with it.
    if (this.byEmail(email)) {
      return this.logIn(email, details.password).catch(() => {
        throw new HttpError(409, 'There is already an account with this email. Log in instead?');
      });
    }
    // Nothing is awaited between the lookup above and the set below, so two sign-ups at the same
    // time can't both create an account. Keep the slow hashing before the lookup.
    const account: Account = {
      id: randomUUID(),
      email,
      firstName: details.firstName.trim().slice(0, 100),
      lastName: details.lastName.trim().slice(0, 100),
      createdAt: new Date().toISOString(),
      emailVerified: details.emailVerified,
      identityProvider: details.identityProvider,
      password: { salt, hash },
    };
    this.accounts.set(account.id, account);
    return toLearner(account);
  }

  async logIn(email: string, password: string) {
    const account = this.byEmail(email);
    // An unknown address takes as long as a wrong password, so neither tells which it was.
    const salt = account?.password.salt ?? '';
    const given = await hashPassword(password, salt);
    const expected = Buffer.from(account?.password.hash ?? '', 'base64');
    // timingSafeEqual throws when the lengths differ, so they are compared first.
    if (!account || expected.length !== given.length || !timingSafeEqual(given, expected)) {
      throw new HttpError(403, 'Wrong email or password.');
    }
    return toLearner(account);
  }

  verifyEmail(id: string) {
    const account = this.accounts.get(id);
    if (account) this.accounts.set(id, { ...account, emailVerified: true });
  }

  issueRefreshToken(learnerId: string) {
    const token = randomBytes(32).toString('base64url');
    this.refreshTokens.set(fingerprint(token), { learnerId });
    return token;
  }

  redeemRefreshToken(token: string) {
    const stored = this.refreshTokens.get(fingerprint(token));
    // An unknown token and a token whose account is gone both give no learner.
    return stored && this.find(stored.learnerId);
  }

  remove(id: string) {
    // Tokens are stored under their fingerprints, so finding those of one learner means going
    // through them all.
    for (const key of this.refreshTokens.keys()) {
      if (this.refreshTokens.get(key)?.learnerId === id) this.refreshTokens.delete(key);
    }
    this.accounts.delete(id);
  }
}
