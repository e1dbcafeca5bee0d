import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { log } from './log';

/** For what went wrong without stopping anything; `what` says it in a whole sentence. */
export const logFailure = (what: string, failure: unknown): void =>
  log('warn', `${what}: ${getErrorMessage(failure)}`);
