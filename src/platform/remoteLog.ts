import { createEventQueue } from './eventQueue';

let applicationKey = '';
let queue: ReturnType<typeof createEventQueue> | undefined;

export const start = (key: string): void => {
  applicationKey = key;
  queue ??= createEventQueue({ flushAt: 50, flushInterval: 15, maxBatch: 100 });
};

const writer =
  (level: 'debug' | 'warning' | 'error') =>
  (tag: string | undefined, message: string): void => {
    if (!queue) throw new Error('The remote log has not been started');
    queue.add({ kind: 'log', name: level, properties: { tag, message, applicationKey } });
  };

export const debug = writer('debug');
export const warn = writer('warning');
export const error = writer('error');
