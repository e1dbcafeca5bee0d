/*
 * Turns log calls of three levels into events of kind 'log' and adds them to one queue that all
 * levels share.
 */
import { buildSettings } from './buildSettings';
import { createEventQueue } from './eventQueue';

let queue: ReturnType<typeof createEventQueue> | undefined;

const writer =
  (level: 'debug' | 'warning' | 'error') =>
  (tag: string, message: string): void => {
    // Created by the first message, so importing this module starts no queue.
    queue ??= createEventQueue({ flushAt: 50, flushInterval: 15, maxBatch: 100 });
    const applicationKey = buildSettings.REMOTE_LOG_APP_KEY;
    queue.add({ kind: 'log', name: level, properties: { tag, message, applicationKey } });
  };

export const remoteLog = {
  debug: writer('debug'),
  warn: writer('warning'),
  error: writer('error'),
};
