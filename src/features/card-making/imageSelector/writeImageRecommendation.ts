/*
 * Sends the chosen pictures to the server, so that they are kept with a word or with the learner's
 * own sentence card, and reports the choice to analytics. The kind of sentence decides the branch,
 * and within the first branch the target type or the entity type decides the server method.
 * Requests are started and not awaited; a rejection ends in logUnkept.
 */
import type { AnySentence, Image, LanguagePairCode } from '@tavrel/models';
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import { isAnyBootcampSentenceFlashcardType } from '@tavrel/models/flashcardTypes';
import { analytics } from '#/services/analytics';
import { logFailure } from '#/services/logFailure';
import { invokeInServer } from '#/services/serviceClient';
import type { FlashcardImagesSelectorParams } from './FlashcardImagesSelectorParams';
import { toAssociatedImage } from './toAssociatedImage';
import { getEntityType, getWordToSearchFor, type WordToPicture } from './wordToPicture';

const logUnkept = (error: unknown) =>
  logFailure('The chosen pictures were not kept for others', error);

/**
 * Looked up first: a target flashcard type overrides the kind of the word.
 */
const methodsByTarget = {
  PREMADE_FLASHCARD: 'writePremadeFlashcardWordImageAssociation',
  CUSTOM_TRANSLATION: 'writeCustomTranslationImageAssociation',
  TOPIC_SENTENCE: 'writeTopicSentenceFlashcardImageAssociation',
} as const;

/**
 * The keys are the results of getEntityType, so a new kind returned there needs an entry here.
 */
const methodsByEntity = {
  sentence_word: 'writeSentenceWordImageAssociation',
  word_entry: 'writeWordEntryImageAssociation',
  extended_word: 'writeExtendedWordImageAssociation',
  custom_translation: 'writeCustomTranslationImageAssociation',
  word: 'writeWordImageAssociation',
} as const;

type Choice = Pick<FlashcardImagesSelectorParams, 'targetFlashcardType' | 'updatingFlashcard'> & {
  images: readonly Image[];
  langPairCode: LanguagePairCode;
  sentence?: AnySentence;
  word: WordToPicture;
};

/** Records the pictures for all cards of the word. Nobody waits for it, or hears of a failure. */
export const writeImageRecommendation = ({
  images,
  langPairCode,
  sentence,
  targetFlashcardType,
  updatingFlashcard,
  word,
}: Choice): void => {
  // Pictures are cut down to the fields that toAssociatedImage keeps, shared by both branches.
  const params = { images: images.map(toAssociatedImage), langPairCode };
  const report = { language: langPairCode, numberOfImages: images.length };

  if (!isBootcampSentence(sentence)) {
    const method = targetFlashcardType
      ? methodsByTarget[targetFlashcardType]
      : methodsByEntity[getEntityType(word)];
    // The id is that of the word on the card, even when the pictures were searched for another
    // word of its sentence; termSearched below names that other word.
    invokeInServer(method, { params: { ...params, id: word.id } }).catch(logUnkept);
    analytics.track('Image Selected', {
      ...report,
      termSearched: getWordToSearchFor(word, sentence).learn_txt,
    });
  } else if (updatingFlashcard && isAnyBootcampSentenceFlashcardType(updatingFlashcard.type)) {
    // A sentence of the learner's own has no words that other cards could share.
    const { id } = updatingFlashcard;
    // Uses the flashcard's id in place of a word's. Without a flashcard being updated, or with one
    // of another type, nothing is sent or tracked.
    invokeInServer('writeUGCSentenceFlashcardImageAssociation', {
      params: { ...params, id },
    }).catch(logUnkept);
    analytics.track('Image Selected', { ...report, ugcFlashcardId: id });
  }
};
