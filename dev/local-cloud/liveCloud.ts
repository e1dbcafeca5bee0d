import { z } from 'zod';
import type { Cloud } from './cloud';
import { type CloudRequest, decodePathPart, HttpError, type Reply } from './http';
import { EntriesSchema } from './journal';
import { createRemoteConfiguration } from './remoteConfiguration';

const SESSION_SECONDS = 90 * 24 * 3600;
const LISTEN_MILLISECONDS = 25_000;

const WriteSchema = z.union([
  z.object({ merge: z.record(z.unknown()) }).strict(),
  z.object({ append: z.object({ field: z.string(), values: z.array(z.unknown()) }) }).strict(),
]);
const ListenSchema = z.object({
  documents: z
    .array(z.object({ collection: z.string(), doc: z.string(), version: z.number() }))
    .max(50),
});

/** Live documents, files, remote configuration and reports: everything below /cloud. */
export const createLiveCloud = (cloud: Cloud) => {
  const { accounts, control, documents, files, journal, tokens } = cloud;

  const learnerOf = (request: CloudRequest) => {
    const learner = accounts.find(tokens.check(request.bearer, 'session'));
    if (!learner) throw new HttpError(401, 'This account no longer exists.');
    return learner.id;
  };
  const learnerIfSignedIn = (request: CloudRequest) =>
    request.bearer ? learnerOf(request) : undefined;

  const openSession = async (request: CloudRequest) => {
    const { token } = await request.json();
    const learner = accounts.find(tokens.check(String(token ?? ''), 'custom'));
    if (!learner) throw new HttpError(401, 'This account no longer exists.');
    const sessionToken = tokens.issue('session', learner, SESSION_SECONDS);
    return { sessionToken, userId: learner.id };
  };

  const document = async (request: CloudRequest, collection: string, doc: string) => {
    const learnerId = learnerIfSignedIn(request);
    if (request.method === 'GET') {
      documents.assertReadable(learnerId, collection, doc);
      return documents.read(collection, doc);
    }
    documents.assertWritable(learnerId, collection, doc);
    const change = WriteSchema.parse(await request.json());
    return 'merge' in change
      ? documents.merge(collection, doc, change.merge)
      : documents.append(collection, doc, change.append.field, change.append.values);
  };

  const listen = async (request: CloudRequest, signal: AbortSignal) => {
    const learnerId = learnerIfSignedIn(request);
    const watched = ListenSchema.parse(await request.json()).documents;
    for (const { collection, doc } of watched) {
      documents.assertReadable(learnerId, collection, doc);
    }
    return { documents: await documents.listen(watched, LISTEN_MILLISECONDS, signal) };
  };

  const file = async (request: CloudRequest, storagePath: string): Promise<Reply> => {
    files.assertOwn(learnerOf(request), storagePath);
    if (request.method === 'PUT') {
      const content = await request.body();
      await files.write(storagePath, content);
      return { json: { path: storagePath, size: content.length } };
    }
    return {
      body: await files.read(storagePath),
      headers: {
        'cache-control': 'private, no-cache',
        'content-type': files.contentType(storagePath),
        'x-content-type-options': 'nosniff',
      },
    };
  };

  return async (request: CloudRequest, signal: AbortSignal): Promise<Reply | undefined> => {
    const { method } = request;
    const [, , area, ...rest] = request.path.split('/').map(decodePathPart);
    const isReading = method === 'GET' || method === 'HEAD';
    if (area === 'session' && method === 'POST') return { json: await openSession(request) };
    if (area === 'listen' && method === 'POST') return { json: await listen(request, signal) };
    if (area === 'files' && (isReading || method === 'PUT')) return file(request, rest.join('/'));
    if (area === 'documents' && rest.length === 2 && (method === 'GET' || method === 'PATCH')) {
      return { json: await document(request, rest[0]!, rest[1]!) };
    }
    if (area === 'config' && method === 'GET') {
      const values = createRemoteConfiguration(request.origin);
      return { json: { ...values, ...control.state.configuration } };
    }
    if (area === 'events' && method === 'POST') {
      journal.add(EntriesSchema.parse(await request.json()).events);
      return { json: {} };
    }
    return undefined;
  };
};
