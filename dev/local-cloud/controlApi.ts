/*
 * Routes for the control page, its switches and the journal. The address check is registered
 * first, so it runs ahead of every route below.
 */
import { getConnInfo } from '@hono/node-server/conninfo';
import { Hono } from 'hono';
import type { Cloud } from './cloud';
import { drawControlPage } from './controlPage';
import { HttpError, readRecord } from './http';

/**
 * Accepts 127.x.x.x, also in its IPv6-mapped form, and ::1. An absent address becomes empty text
 * and is refused.
 */
const isLoopback = (address = '') => /^(::ffff:)?127\.|^::1$/.test(address);

export const createControlApi = ({ control, journal, tokens }: Cloud) => {
  const api = new Hono();

  /** The switches are for whoever sits at this machine, also when phones may reach the cloud. */
  api.use(async (c, next) => {
    if (!isLoopback(getConnInfo(c).remote.address)) {
      throw new HttpError(403, 'The control page opens only on the machine that runs the cloud.');
    }
    await next();
  });

  api.get('/', (c) => c.html(drawControlPage()));

  api.get('/state', (c) => c.json(control.state));
  api.patch('/state', async (c) => {
    // expireTokens is an order, not a part of the state, whose strict schema would reject it. An
    // invalid change throws before any token expires.
    const { expireTokens, ...change } = await readRecord(c);
    control.change(change);
    if (expireTokens) tokens.expireAll();
    return c.json(control.state);
  });
  api.delete('/state', (c) => {
    control.reset();
    return c.json(control.state);
  });

  api.get('/events', (c) => {
    const { kind, after } = c.req.query();
    return c.json({ events: journal.list({ kind, after: Number(after ?? 0) }) });
  });
  api.delete('/events', (c) => {
    journal.clear();
    return c.json({});
  });
  return api;
};
