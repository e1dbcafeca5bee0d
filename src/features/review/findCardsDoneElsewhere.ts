import type { LanguagePairCode } from '@tavrel/models';
import { DateTime } from 'luxon';
import { logFailure } from '#/services/logFailure';
import { deliverAnswers } from '#/services/outbox';
import { invokeInServer } from '#/services/serviceClient';
import { beginErrand } from '#/state/errand';
import { selectWaitingMessages } from '#/state/outbox';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import { store } from '#/state/store';
import { withTimeLimit } from '#/state/withTimeLimit';

/** The learner waits for it, and loses little without it. */
const LONGEST_WAIT_MS = 4000;
/** Their ids go into the address, which may not get too long. */
const CARDS_IN_A_REQUEST = 100;

const fetchSchedules = async (langPairCode: LanguagePairCode, ids: readonly string[]) => {
  const starts = ids.flatMap((_, index) => (index % CARDS_IN_A_REQUEST ? [] : [index]));
  const answers = await Promise.all(
    starts.map((start) =>
      invokeInServer('getBasicFlashcardsInfo', {
        params: { flashcardIds: ids.slice(start, start + CARDS_IN_A_REQUEST), langPairCode },
      }),
    ),
  );
  return new Map(answers.flat().map((card) => [card.id, card]));
};

/** Missed cards come again in the same session, though they are due tomorrow. */
export const isUnanswered = (card: ReviewSessionRecord['flashcards'][number]): boolean =>
  !('wasAnsweredYet' in card && card.wasAnsweredYet);

const findCards = async (
  langPairCode: LanguagePairCode,
  flashcards: ReviewSessionRecord['flashcards'],
): Promise<string[]> => {
  if (flashcards.length === 0) return [];
  const isLearnerHere = beginErrand();
  await deliverAnswers();
  if (!isLearnerHere()) return [];
  // Of a card whose undo is still on its way, the service only knows the answer.
  const waiting = new Set(
    selectWaitingMessages(store.getState()).map((message) =>
      'cardId' in message ? message.cardId : undefined,
    ),
  );
  const ids = flashcards
    .filter(isUnanswered)
    .map(({ id }) => id)
    .filter((id) => !waiting.has(id));
  const schedules = await fetchSchedules(langPairCode, ids);
  // Developers' test sessions are made of cards that the service has never seen.
  if (!isLearnerHere() || schedules.size === 0) return [];
  const now = DateTime.now();
  return ids.filter((id) => {
    const schedule = schedules.get(id);
    if (!schedule) return true;
    return Boolean(schedule.next_scheduled && DateTime.fromISO(schedule.next_scheduled) > now);
  });
};

/**
 * The ids of those cards of a loaded session that the learner has reviewed or deleted on another
 * device meanwhile. None when the service can't say.
 */
export const findCardsDoneElsewhere = (
  langPairCode: LanguagePairCode,
  flashcards: ReviewSessionRecord['flashcards'],
): Promise<string[]> =>
  withTimeLimit(findCards(langPairCode, flashcards), LONGEST_WAIT_MS).catch((error) => {
    logFailure('Cards reviewed on other devices may be asked again', error);
    return [];
  });
