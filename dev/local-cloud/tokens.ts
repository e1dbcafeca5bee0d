/*
 * Issues and checks tokens in JWT form, signed with HMAC-SHA256. No list of issued tokens is kept:
 * `check` computes the signature again and then trusts the claims inside. The signing secret lives
 * in the record store, while the moment set by `expireAll` is held in this instance.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Learner } from './accounts';
import { HttpError } from './http';
import type { RecordStore } from './recordStore';

/** "access" and "id" open the service API, "custom" buys a session, "session" opens the cloud. */
type TokenUse = 'access' | 'id' | 'custom' | 'session' | 'confirm-email';

type Claims = {
  sub: string;
  use: TokenUse;
  iat: number;
  exp: number;
  /** Issued at, in milliseconds: finer than `iat`, for expiring all tokens at a moment. */
  at: number;
};

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

export class Tokens {
  private readonly secret: Buffer;
  private expiredBefore = 0;

  constructor(records: RecordStore) {
    const secrets = records.collection<string>('secrets');
    // Made once and then reused, so a token issued before a restart still has a matching signature
    // after it.
    if (!secrets.has('signing')) secrets.set('signing', randomBytes(32).toString('base64'));
    this.secret = Buffer.from(secrets.get('signing')!, 'base64');
  }

  private sign(text: string) {
    return createHmac('sha256', this.secret).update(text).digest();
  }

  issue(use: TokenUse, learner: Learner, seconds: number) {
    const now = Date.now();
    const claims: Claims & Record<string, unknown> = {
      sub: learner.id,
      use,
      iat: Math.floor(now / 1000),
      exp: Math.floor(now / 1000) + seconds,
      at: now,
    };
    if (use === 'id') {
      claims.email = learner.email;
      claims.email_verified = learner.emailVerified;
      claims.given_name = learner.firstName;
      claims.family_name = learner.lastName;
    }
    const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
    return `${text}.${this.sign(text).toString('base64url')}`;
  }

  /** Gives the learner's id, or refuses with 401. */
  check(token: string | undefined, ...uses: TokenUse[]) {
    if (!token) throw new HttpError(401, 'Please log in: the request carries no token.');
    const [header, payload, signature] = token.split('.');
    const given = Buffer.from(signature ?? '', 'base64url');
    const expected = this.sign(`${header}.${payload}`);
    // `timingSafeEqual` throws on buffers of unequal length, so the lengths are compared first and
    // a cut token gets a 401.
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) {
      throw new HttpError(401, 'Please log in again: the token is not valid.');
    }
    // Parsed after the signature has matched, so this JSON is what `issue` wrote.
    const claims = JSON.parse(Buffer.from(payload!, 'base64url').toString('utf8')) as Claims;
    if (!uses.includes(claims.use)) {
      throw new HttpError(401, 'Please log in again: the token is meant for something else.');
    }
    // Sessions outlive `expireAll`. For the others "<=" also catches a token issued in the very
    // millisecond of the call, which `iat`, in whole seconds, could not tell apart from a later
    // one.
    const wasRevoked = claims.use !== 'session' && claims.at <= this.expiredBefore;
    if (claims.exp * 1000 <= Date.now() || wasRevoked) {
      throw new HttpError(401, 'Please log in again: the token has expired.');
    }
    return claims.sub;
  }

  expireAll() {
    this.expiredBefore = Date.now();
  }
}
