/*
 * Builds the image calls from two factories, one that reads recommendations and one that stores
 * chosen images. The kinds of flashcard content differ just in their path, so a factory takes the
 * path once, at module load, and returns the method that callers use. That method passes its
 * argument on whole as the payload, from which the path takes the parameters it names.
 */
import type { Image, LanguagePairCode } from '@tavrel/models';
import { AssociatedImagesResponseSchema } from '@tavrel/models/associatedImages';
import { PATH } from '@tavrel/models/path';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

/**
 * The pair is part of the payload and not a field of the request, so it has to be present here for
 * the path to be filled.
 */
type Subject = { id: string; langPairCode: LanguagePairCode };

/**
 * What the path doesn't use up goes into the query. The answer must fit the one schema shared by
 * these kinds.
 */
const recommendImages = (path: string) => (payload: Subject) =>
  makeRequestWithResponse(
    { endpoint: PATH.LANGUAGE_PREFIX + path, method: 'GET', payload },
    parseWith(AssociatedImagesResponseSchema),
  );

/**
 * `images` goes out in the JSON body. The answer isn't read, so a caller learns only whether the
 * write was accepted.
 */
const writeImages = (path: string) => (payload: Subject & { images: Image[] }) =>
  makeRequestWithoutResponse({ endpoint: PATH.LANGUAGE_PREFIX + path, method: 'POST', payload });

export const imageAssociationMethods = {
  getImageRecommendationsForWord: recommendImages(PATH.IMAGE_RECOMMENDATIONS_WORD),
  getImageRecommendationsForSentenceWord: recommendImages(PATH.IMAGE_RECOMMENDATIONS_SENTENCE_WORD),
  getImageRecommendationsForExtendedWord: recommendImages(PATH.IMAGE_RECOMMENDATIONS_EXTENDED_WORD),
  getImageRecommendationsForCustomTranslation: recommendImages(
    PATH.IMAGE_RECOMMENDATIONS_CUSTOM_TRANSLATION,
  ),
  getImageRecommendationsForPremadeFlashcardWord: recommendImages(
    PATH.IMAGE_RECOMMENDATIONS_PREMADE_FLASHCARD_WORD,
  ),
  writeWordImageAssociation: writeImages(PATH.IMAGE_ASSOCIATE_WORD),
  writeWordEntryImageAssociation: writeImages(PATH.IMAGE_ASSOCIATE_WORD_ENTRY),
  writeSentenceWordImageAssociation: writeImages(PATH.IMAGE_ASSOCIATE_SENTENCE),
  writeExtendedWordImageAssociation: writeImages(PATH.IMAGE_ASSOCIATE_EXTENDED_WORD),
  writeCustomTranslationImageAssociation: writeImages(PATH.IMAGE_ASSOCIATE_CUSTOM_TRANSLATION),
  writePremadeFlashcardWordImageAssociation: writeImages(
    PATH.IMAGE_ASSOCIATE_PREMADE_FLASHCARD_WORD,
  ),
  writeTopicSentenceFlashcardImageAssociation: writeImages(
    PATH.IMAGE_ASSOCIATE_TOPIC_SENTENCE_FLASHCARD,
  ),
  writeUGCSentenceFlashcardImageAssociation: writeImages(
    PATH.IMAGE_ASSOCIATE_UGC_SENTENCE_FLASHCARD,
  ),
};
