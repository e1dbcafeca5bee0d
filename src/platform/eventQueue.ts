import { onAppStateChange } from './appLifecycle';
import { cloudRequest } from './cloudClient';
import { isRefusal } from './http';

type CloudEvent = {
  kind: string;
  name: string;
  properties?: Record<string, unknown>;
  userId?: string;
};

export type EventQueueSettings = {
  /** Upload as soon as this many events wait. */
  flushAt: number;
  /** Upload this many seconds after the first waiting event. */
  flushInterval: number;
  /** Most events in one upload. */
  maxBatch: number;
};

// Weeks without a connection must not fill the memory: the oldest go first.
const MOST_WAITING = 1000;

/** Collects events and uploads them in order; those that can't be delivered wait for the next time. */
export const createEventQueue = ({ flushAt, flushInterval, maxBatch }: EventQueueSettings) => {
  let waiting: (CloudEvent & { at: string })[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let uploading = false;

  const flush = async (keepalive = false) => {
    clearTimeout(timer);
    timer = undefined;
    if (uploading) return;
    uploading = true;
    try {
      while (waiting.length > 0) {
        const events = waiting.slice(0, maxBatch);
        await cloudRequest('POST', '/events', { json: { events }, keepalive }).catch((error) => {
          // Events that the cloud refuses would block all later ones.
          if (!isRefusal(error)) throw error;
        });
        waiting = waiting.filter((event) => !events.includes(event));
      }
    } catch {
      timer = setTimeout(flush, flushInterval * 1000);
    } finally {
      uploading = false;
    }
  };

  onAppStateChange((state) => {
    if (state === 'background') void flush(true);
  });

  return {
    add: (event: CloudEvent) => {
      waiting = [...waiting, { ...event, at: new Date().toISOString() }].slice(-MOST_WAITING);
      if (waiting.length === flushAt) void flush();
      else timer ??= setTimeout(flush, flushInterval * 1000);
    },
  };
};
