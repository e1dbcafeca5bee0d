/*
 * Sends a learner's report to one of two service calls, depending on the card. A bootcamp sentence
 * card is reported by its sentence id alone; any other record goes with its type and the ids that
 * the `cardIds` helpers find for it. The call's promise is returned as it is, so the caller
 * handles a failure.
 */
import type { AnyFlashcard } from '@tavrel/models';
import { isAnyBootcampSentenceFlashcard } from '@tavrel/models/sentenceFlashcards';
import { createCoachingErrorReport, createErrorReport } from '#/services/olderServiceClient';
import { getPremadeId, getSentenceId, getSentenceWordId, getWordId } from '../content/cardIds';
import type { CardOrBack } from '../content/cardRecords';

/** Reports a fault of the content that a card was made from. Fails as the call fails. */
export const createErrorReportFromCard = ({
  cardOrCardBack: card,
  feedback: comments,
  selectedError: errorType,
}: {
  cardOrCardBack: CardOrBack;
  feedback?: string;
  /**
   * Passed on unchanged as `errorType` in both calls.
   */
  selectedError: string;
}): Promise<unknown> =>
  isAnyBootcampSentenceFlashcard(card)
    ? createCoachingErrorReport({ coachingSentenceId: card.sentence_id, comments, errorType })
    : createErrorReport({
        comments,
        errorType,
        flashcardType: card.type,
        pmFlashcardId: getPremadeId(card as AnyFlashcard),
        sentenceId: getSentenceId(card),
        sentenceWordId: getSentenceWordId(card),
        wordId: getWordId(card),
      });
