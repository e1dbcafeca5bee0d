import { remoteLog } from '#/platform/remoteLog';

type LogLevel = 'debug' | 'warn' | 'error';

/** Writes one line to the remote log and to the console. */
export const log = (level: LogLevel, message: string, tag = 'APP'): void => {
  remoteLog[level](tag, message);
  console[level](`[${tag}] ${message}`);
};
