import { type ChildProcess, spawn } from 'node:child_process';
import { createHash, randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Learner } from './accounts';
import { RecordStore } from './recordStore';

const root = path.join(__dirname, '..', '..');

type Options = {
  method?: string;
  token?: string;
  body?: unknown;
  headers?: Record<string, string>;
};
// biome-ignore lint/suspicious/noExplicitAny: each test knows the shape that it asks for
export type Answer = { status: number; headers: Headers; body: any };

/** A real local cloud in a process of its own, over a folder of its own, for tests. */
export class TestCloud {
  private child: ChildProcess | undefined;
  private readonly dataFolder = mkdtempSync(path.join(tmpdir(), 'tavrel-cloud-'));
  url = '';

  /** The settings are those of `main.ts`. */
  constructor(private readonly settings: Record<string, string> = {}) {}

  /** Started again, it has the address that the app knows. */
  async start() {
    const child = spawn(process.execPath, ['--import', 'tsx', 'dev/local-cloud/main.ts'], {
      cwd: root,
      env: {
        ...process.env,
        ...this.settings,
        TAVREL_DATA: this.dataFolder,
        TAVREL_PORT: this.url ? new URL(this.url).port : '0',
        TAVREL_HOST: '127.0.0.1',
      },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    this.child = child;
    this.url = await new Promise<string>((resolve, reject) => {
      child.once('exit', () => reject(new Error('The local cloud did not start')));
      child.stdout!.on('data', (text) => {
        const url = /http:\/\/\S+/.exec(String(text))?.[0];
        if (url) resolve(url);
      });
    });
    return this;
  }

  /** Ends the process; "SIGKILL" as a power cut would. */
  async stop(signal: NodeJS.Signals = 'SIGTERM') {
    const { child } = this;
    if (!child || child.exitCode !== null || child.signalCode !== null) return;
    const gone = new Promise((resolve) => child.once('exit', resolve));
    child.kill(signal);
    await gone;
  }

  async remove() {
    await this.stop();
    rmSync(this.dataFolder, { recursive: true, force: true });
  }

  private withRecords<Result>(work: (records: RecordStore) => Result): Result {
    const records = new RecordStore(path.join(this.dataFolder, 'cloud.db'));
    try {
      return records.transaction(() => work(records));
    } finally {
      records.close();
    }
  }

  /** What is on the disk of a learner's records, of one kind and language pair. */
  readRecords<Value>(learnerId: string, pair: string, name: string): Value[] {
    return this.withRecords((records) =>
      records.collection<Value>('learners', learnerId, pair, name).all(),
    );
  }

  /** Gives a learner what would take them long to make. */
  addRecords(learnerId: string, pair: string, name: string, added: readonly { id: string }[]) {
    this.withRecords((records) => {
      const collection = records.collection('learners', learnerId, pair, name);
      for (const record of added) collection.set(record.id, record);
    });
  }

  /** As if the learner had signed up so many days ago. */
  moveSignUpBack(learnerId: string, days: number) {
    const createdAt = new Date(Date.now() - days * 86_400_000).toISOString();
    this.withRecords((records) =>
      records
        .collection<Learner>('accounts')
        .update(learnerId, (account) => ({ ...account!, createdAt })),
    );
  }

  async call(to: string, { method, token, body, headers = {} }: Options = {}): Promise<Answer> {
    const isBytes = body instanceof Uint8Array;
    const answer = await fetch(this.url + to, {
      method: method ?? (body === undefined ? 'GET' : 'POST'),
      redirect: 'manual',
      headers: {
        ...(token && { authorization: `Bearer ${token}` }),
        ...(body !== undefined && !isBytes && { 'content-type': 'application/json' }),
        ...headers,
      },
      body: isBytes ? (body as BodyInit) : body === undefined ? undefined : JSON.stringify(body),
    });
    const bytes = Buffer.from(await answer.arrayBuffer());
    const isJson = answer.headers.get('content-type')?.includes('json');
    const read = isJson && bytes.length ? JSON.parse(bytes.toString('utf8')) : bytes;
    return { status: answer.status, headers: answer.headers, body: read };
  }

  /** Sends the hosted page's form and gives where it leads the browser. */
  async submitSignIn(fields: Record<string, string>, challenge = 'x') {
    const answer = await fetch(`${this.url}/authorize`, {
      method: 'POST',
      redirect: 'manual',
      body: new URLSearchParams({
        response_type: 'code',
        client_id: 'test',
        redirect_uri: 'tavrelombrin://signed-in',
        state: 'a state',
        code_challenge: challenge,
        ...fields,
      }),
    });
    const location = answer.headers.get('location');
    return {
      status: answer.status,
      page: await answer.text(),
      to: location ? new URL(location) : undefined,
    };
  }

  /** A new learner, signed up on the hosted page and signed into the live cloud. */
  async signUp(email = `${randomUUID()}@example.org`, password = 'correct horse') {
    const verifier = randomUUID() + randomUUID();
    const challenge = createHash('sha256').update(verifier).digest('base64url');
    const fields = { action: 'sign-up', email, password, first_name: 'Ada', last_name: 'Moss' };
    const { to } = await this.submitSignIn(fields, challenge);
    const exchange = {
      grant_type: 'authorization_code',
      client_id: 'test',
      code: to?.searchParams.get('code'),
      redirect_uri: 'tavrelombrin://signed-in',
      code_verifier: verifier,
    };
    const tokens = (await this.call('/oauth/token', { body: exchange })).body;
    const login = await this.call('/api/v1/app_login', { token: tokens.access_token });
    const { firebaseToken, userInfo } = login.body.data;
    const session = await this.call('/cloud/session', { body: { token: firebaseToken } });
    return {
      email,
      exchange,
      id: userInfo.userId as string,
      login: login.body.data,
      refreshToken: tokens.refresh_token as string,
      session: session.body.sessionToken as string,
      token: tokens.access_token as string,
      idToken: tokens.id_token as string,
    };
  }
}
