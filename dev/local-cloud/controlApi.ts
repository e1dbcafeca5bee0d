import type { Cloud } from './cloud';
import { drawControlPage } from './controlPage';
import { type CloudRequest, HttpError, type Reply } from './http';

const isLoopback = (address = '') => /^(::ffff:)?127\.|^::1$/.test(address);

/** The switches are for whoever sits at this machine, also when phones may reach the cloud. */
export const createControlApi =
  ({ control, journal, tokens }: Cloud) =>
  async (request: CloudRequest): Promise<Reply | undefined> => {
    if (!isLoopback(request.raw.socket.remoteAddress)) {
      throw new HttpError(403, 'The control page opens only on the machine that runs the cloud.');
    }
    const { searchParams } = request.url;
    switch (`${request.method} ${request.path}`) {
      case 'GET /control':
        return { body: drawControlPage(), headers: { 'content-type': 'text/html; charset=utf-8' } };
      case 'GET /control/state':
        return { json: control.state };
      case 'PATCH /control/state': {
        const { expireTokens, ...change } = await request.json();
        const state = await control.change(change);
        if (expireTokens) tokens.expireAll();
        return { json: state };
      }
      case 'DELETE /control/state':
        await control.reset();
        return { json: control.state };
      case 'GET /control/events': {
        const after = Number(searchParams.get('after') ?? 0);
        return { json: { events: journal.list({ kind: searchParams.get('kind'), after }) } };
      }
      case 'DELETE /control/events':
        journal.clear();
        return { json: {} };
      default:
        return undefined;
    }
  };
