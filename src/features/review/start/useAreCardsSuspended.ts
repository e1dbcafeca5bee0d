/*
 * Asks the service once per language pair whether cards are suspended, and gives up waiting after
 * five seconds.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useEffect, useState } from 'react';
import { log } from '#/services/log';
import { invokeInServer } from '#/services/serviceClient';
import { withTimeLimit } from '#/state/withTimeLimit';

const LONGEST_WAIT_MS = 5000;

/** Whether the learner has suspended cards; undefined until the service has told. */
export const useAreCardsSuspended = (langPairCode: LanguagePairCode): boolean | undefined => {
  const [areSuspended, setAreSuspended] = useState<boolean>();
  useEffect(() => {
    // Each run of the effect has its own flag, so a late answer for an earlier language pair, or
    // after unmounting, is dropped.
    let isWanted = true;
    const finish = (answer: boolean) => {
      if (isWanted) setAreSuspended(answer);
    };
    const request = invokeInServer('getHasFrozenFlashcards', { params: { langPairCode } });
    withTimeLimit(request, LONGEST_WAIT_MS).then(finish, (error) => {
      log('warn', `Nobody told whether cards are suspended: ${getErrorMessage(error)}`);
      // A failure or a timeout counts as no, so that the caller does not wait for ever on
      // undefined.
      finish(false);
    });
    return () => {
      isWanted = false;
    };
  }, [langPairCode]);
  return areSuspended;
};
