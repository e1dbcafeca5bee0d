/*
 * Turns HTTP requests into calls on the parts of the cloud: sessions, live documents, learners'
 * files, configuration and reported events. An app first trades its custom token for a session
 * token at /session and sends that as bearer afterwards. Handlers settle who is asking and whether
 * that is allowed before they read or write documents and files. Documents, configuration and
 * events also answer visitors who send no token, as far as the checks of the documents let them.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import type { Cloud } from './cloud';
import { bearerOf, HttpError, originOf, readRecord, sendFile, withETag } from './http';
import { EntriesSchema } from './journal';
import { followTrackedDeeds } from './learning/followDeeds';
import { createRemoteConfiguration } from './remoteConfiguration';

const SESSION_SECONDS = 90 * 24 * 3600;
/**
 * How long a listener is held when nothing changes, in milliseconds; the session above counts in
 * seconds.
 */
const LISTEN_MILLISECONDS = 25_000;

/**
 * Both forms are strict, so a body with `merge` and `append` together fits neither and is refused.
 */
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
  const api = new Hono();

  const learnerOf = (c: Context) => {
    // The account is looked up as well, because a token can outlive the account it was issued for.
    const learner = accounts.find(tokens.check(bearerOf(c), 'session'));
    if (!learner) throw new HttpError(401, 'This account no longer exists.');
    return learner.id;
  };
  // Only a request without a token counts as a visitor. One whose token leads to no account gets
  // an error and isn't quietly treated as signed out.
  const learnerIfSignedIn = (c: Context) => (bearerOf(c) ? learnerOf(c) : undefined);

  api.post('/session', async (c) => {
    const { token } = await readRecord(c);
    const learner = accounts.find(tokens.check(String(token ?? ''), 'custom'));
    if (!learner) throw new HttpError(401, 'This account no longer exists.');
    const sessionToken = tokens.issue('session', learner, SESSION_SECONDS);
    return c.json({ sessionToken, userId: learner.id });
  });

  api.get('/documents/:collection/:doc', (c) => {
    const { collection, doc } = c.req.param();
    documents.assertReadable(learnerIfSignedIn(c), collection, doc);
    return c.json(documents.read(collection, doc));
  });
  api.patch('/documents/:collection/:doc', async (c) => {
    const { collection, doc } = c.req.param();
    documents.assertWritable(learnerIfSignedIn(c), collection, doc);
    const change = WriteSchema.parse(await readRecord(c));
    return c.json(
      'merge' in change
        ? documents.merge(collection, doc, change.merge)
        : documents.append(collection, doc, change.append.field, change.append.values),
    );
  });

  api.post('/listen', async (c) => {
    const learnerId = learnerIfSignedIn(c);
    const watched = ListenSchema.parse(await readRecord(c)).documents;
    // Every document is checked before the waiting starts, so a single forbidden one refuses the
    // whole request.
    for (const { collection, doc } of watched) {
      documents.assertReadable(learnerId, collection, doc);
    }
    // Hands on the request's own signal, which tells the listening that the client has gone.
    const { signal } = c.req.raw;
    return c.json({ documents: await documents.listen(watched, LISTEN_MILLISECONDS, signal) });
  });

  api.get('/files/:path{.+}', withETag, (c) => {
    const storagePath = c.req.param('path');
    files.assertOwn(learnerOf(c), storagePath);
    // "no-cache" lets the app keep a copy but has it ask again before use, which the ETag makes
    // cheap. "nosniff" keeps browsers from taking an uploaded file for another type than the one
    // named.
    return sendFile(c, files.locate(storagePath), {
      'cache-control': 'private, no-cache',
      'content-type': files.contentType(storagePath),
      'x-content-type-options': 'nosniff',
    });
  });
  api.put('/files/:path{.+}', async (c) => {
    const storagePath = c.req.param('path');
    files.assertOwn(learnerOf(c), storagePath);
    const content = new Uint8Array(await c.req.arrayBuffer());
    await files.write(storagePath, content);
    return c.json({ path: storagePath, size: content.length });
  });

  // The later spread wins: a value set in the control state replaces the default of the same name.
  api.get('/config', (c) =>
    c.json({ ...createRemoteConfiguration(originOf(c)), ...control.state.configuration }),
  );

  api.post('/events', async (c) => {
    const learnerId = learnerIfSignedIn(c);
    const { events } = EntriesSchema.parse(await readRecord(c));
    journal.add(events);
    // Events of visitors reach the journal too, but without a learner there is nobody to credit
    // with deeds.
    if (learnerId) followTrackedDeeds(cloud, learnerId, events);
    return c.json({});
  });
  return api;
};
