/*
 * Creates flashcards, runs review sessions and reads or changes flashcard state for one language
 * pair. Methods pick the members they send by name, so extra members of the argument don't reach
 * the server. Returned data passes a validator first, and a mismatch rejects with an
 * invalid-response record. Answering and undoing also accept the time of the action, for reports
 * that are sent late.
 */
import type {
  CreateCustomSentenceFlashcardsRequestData,
  Image,
  LanguagePairCode,
  ReviewAnswerResult,
  WordEntry,
} from '@tavrel/models';
import { validateBasicFlashcardInfoList } from '@tavrel/models/basicFlashcardInfoList';
import { CreateCustomSentenceFlashcardsResponseDataSchema } from '@tavrel/models/customSentences';
import {
  FlashcardsForReviewSessionDataSchema,
  validateCreatedFlashcardList,
} from '@tavrel/models/flashcards';
import { PATH } from '@tavrel/models/path';
import { z } from 'zod';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

type ForPair = { langPairCode: LanguagePairCode };
/**
 * An answer given at 14:00 but sent at 14:05 is reported as 14:00 if this is set; otherwise the
 * moment of sending is used.
 */
type AtTime = { localTime?: string };

export const flashcardMethods = {
  createFlashcardsFromCustomSentence: ({
    images,
    langPairCode,
    sentence,
  }: CreateCustomSentenceFlashcardsRequestData & ForPair) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.CREATE_FLASHCARDS_FROM_USER_CUSTOM_SENTENCE,
        langPairCode,
        method: 'POST',
        payload: { images, sentence },
      },
      parseWith(CreateCustomSentenceFlashcardsResponseDataSchema),
    ),

  // If `forSentence` is left out, its member is undefined and JSON has no place for it, so the
  // server sees no such field rather than false.
  createFlashcardsFromCustomTranslation: ({
    forSentence,
    images,
    langPairCode,
    wordEntry,
  }: ForPair & { forSentence?: boolean; images: Image[]; wordEntry: WordEntry }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_CUSTOM_TRANSLATION,
        langPairCode,
        method: 'POST',
        payload: { forSentence, images, wordEntry },
      },
      validateCreatedFlashcardList,
    ),

  createFlashcardsFromTopicSentence: ({
    images,
    langPairCode,
    topicSentenceId,
  }: ForPair & { images: Image[]; topicSentenceId: string }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_TOPIC_SENTENCE,
        langPairCode,
        method: 'POST',
        payload: { images, topicSentenceId },
      },
      validateCreatedFlashcardList,
    ),

  // A POST without payload still has a JSON body: it holds `local_time`.
  createReviewSession: ({ langPairCode }: ForPair) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_REVIEW_SESSION,
        langPairCode,
        method: 'POST',
      },
      parseWith(FlashcardsForReviewSessionDataSchema),
    ),

  freezeFlashcards: ({ langPairCode }: ForPair) =>
    makeRequestWithoutResponse({
      endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_FREEZE,
      langPairCode,
      method: 'POST',
    }),

  unfreezeFlashcards: ({ langPairCode }: ForPair) =>
    makeRequestWithoutResponse({
      endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_UNFREEZE,
      langPairCode,
      method: 'POST',
    }),

  // The `data` member must be a bare true or false. A false is a valid result, not a failure; a
  // missing value or the string "false" is rejected.
  getHasFrozenFlashcards: ({ langPairCode }: ForPair) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.GET_HAS_FROZEN_FLASHCARDS,
        langPairCode,
        method: 'GET',
      },
      parseWith(z.boolean()),
    ),

  // The list is renamed to `ids` and, as this is a GET, ends up in the query, so its length adds
  // to that of the URL.
  getBasicFlashcardsInfo: ({ flashcardIds, langPairCode }: ForPair & { flashcardIds: string[] }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_SCHEDULING_GET,
        langPairCode,
        method: 'GET',
        payload: { ids: flashcardIds },
      },
      validateBasicFlashcardInfoList,
    ),

  // The pair travels inside `payload` here. It fills the path just the same and is removed from
  // the body, but error records then have no `langPairCode` member.
  submitFlashcardAnswer: ({
    answer,
    id,
    langPairCode,
    localTime,
    shouldUpdate,
  }: ForPair & AtTime & { answer: ReviewAnswerResult; id: string; shouldUpdate: boolean }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_SUBMIT_ANSWER,
      localTime,
      method: 'POST',
      payload: { answer, id, langPairCode, shouldUpdate },
    }),

  // Both `id` and the pair are taken into the path, which leaves `local_time` as the body. An
  // undefined `id` makes the path fail, so nothing is sent.
  undoFlashcardAnswer: ({ id, langPairCode, localTime }: ForPair & AtTime & { id: string }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_UNDO_ANSWER,
      localTime,
      method: 'POST',
      payload: { id, langPairCode },
    }),
};
