/*
 * Finds words and their sentences, and chooses which words to offer next. The handlers read the
 * content of the language pair, leave out or mark what the learner has dealt with, and turn the
 * rest into the app's records with media links. Nothing is written here: cards, statuses and
 * chosen pictures are only read, so the same request gives a new answer once those change.
 */
import { getLearnLanguage, type LookupWordEntry, PATH } from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { getChosenPictures } from '../learning/chosenPictures';
import { getWordsWithCards } from '../learning/deck';
import { findSentenceWords } from '../learning/findSentenceWords';
import { findSimilarWords } from '../learning/findSimilarWords';
import { findWords } from '../learning/findWords';
import { getContent } from '../learning/languageContent';
import { createMedia } from '../learning/media';
import {
  getDifficulty,
  getFormId,
  getMeaningId,
  toSentence,
  toSpecialWord,
} from '../learning/records';
import { getFinishedWordIds, wordStatusesOf } from '../learning/wordStatuses';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const OTHER_WORDS = 6;
/** By their ids in the content: easy to picture, and not among the cards that everybody begins with. */
const TUTORIAL_WORDS = ['sun', 'blizzard'];

const LookupSchema = z.object({ sourceLanguageCode: z.string(), text: z.string() });
const SentenceWordSearchSchema = z.object({
  keyword: z.string(),
  language: z.string(),
  limit: z.coerce.number().int().min(1),
});
/**
 * Leaving a count out differs from sending 0: it stays undefined, and the search for sentences
 * depends on that.
 */
const count = z.coerce.number().int().min(0).optional();
const SentencesSchema = z.object({
  easy: count,
  hard: count,
  knownWordId: z.string().optional(),
  medium: count,
});
const MatchingWordsSchema = z.object({ wordText: z.string() });
const WordListSchema = z.object({ limit: z.coerce.number().int().min(1) });
const SetsSchema = z.object({ incomplete_limit: z.coerce.number().int().min(1) });

const mediaOf = ({ langPairCode, link }: ServiceContext) => createMedia(link, langPairCode);

/**
 * Any code other than that of the learnt language falls to the known side.
 */
const sideOf = ({ langPairCode }: ServiceContext, language: string): 'known' | 'learn' =>
  // For learners of English who speak it, both sides have one code: they look up what they hear.
  language === getLearnLanguage(langPairCode) ? 'learn' : 'known';

const lookUp = (context: ServiceContext): LookupWordEntry[] => {
  const { sourceLanguageCode, text } = LookupSchema.parse(context.body);
  const media = mediaOf(context);
  // The words with cards are gathered once, rather than anew for each word found.
  const withCards = getWordsWithCards(context);
  const search = { text, side: sideOf(context, sourceLanguageCode), isExact: true } as const;
  return findWords(context.langPairCode, search).map((word) => ({
    audioUrl: media.speech(word.spoken),
    gender: word.gender,
    hasFlashcard: withCards.has(word.id),
    id: word.id,
    ipaText: word.ipa,
    isExtendedWordEntry: !word.isInCourse,
    knownText: word.known,
    reading: word.reading,
    text: word.learn,
  }));
};

const searchSentenceWords = (context: ServiceContext) => {
  const { keyword, language, limit } = SentenceWordSearchSchema.parse(context.query);
  const search = { text: keyword, side: sideOf(context, language), limit };
  return findSentenceWords(context.langPairCode, search);
};

/** The sentences with a word, those that teach it first. */
const getSentencesOfWord = (context: ServiceContext) => {
  const { knownWordId, ...limits } = SentencesSchema.parse(context.query);
  // Without any count, all sentences are returned. As soon as one is given, even 0, the levels
  // left out count as 0: with only easy=2, no medium or hard sentence comes through.
  const isLimited = Object.values(limits).some((limit) => limit !== undefined);
  const { sentences, tags } = getContent(context.langPairCode);
  const { id } = context.params;
  // Counts how many sentences of each difficulty have been seen so far. The last filter below
  // changes it as it goes, so it works only in a single pass and after the sorting, which lets
  // sentences that teach the word take the places first.
  const given = { easy: 0, hard: 0, medium: 0 };
  return sentences
    .filter(({ words }) =>
      words.some((word) =>
        // Who names a meaning has found a word as it is written, not all its forms.
        knownWordId
          ? getFormId(word) === id && getMeaningId(word.known) === knownWordId
          : word.rootId === id,
      ),
    )
    .sort((left, right) => Number(right.taught.id === id) - Number(left.taught.id === id))
    .filter((sentence) => {
      const difficulty = getDifficulty(sentence);
      // The count goes up before it is compared: with a limit of 2, the second easy sentence gives
      // 2 and stays, the third gives 3 and is dropped.
      given[difficulty] += 1;
      return !isLimited || given[difficulty] <= (limits[difficulty] ?? 0);
    })
    .map((sentence) => toSentence(sentence, mediaOf(context), tags));
};

const getOtherWords = (context: ServiceContext, text: string) =>
  findSimilarWords(context.langPairCode, text, OTHER_WORDS).map((word) =>
    toSpecialWord(word, mediaOf(context)),
  );

/** What the app needs to teach a word before its cards are made. */
const getCreationData = (context: ServiceContext) => {
  const word = getContent(context.langPairCode).wordsById.get(context.params.id!);
  if (!word) throw new HttpError(404, 'There is no such word.');
  const { images } = toSpecialWord(word, mediaOf(context));
  // Pictures that the learner has chosen for the word replace the content's own; these serve only
  // when there are none.
  return {
    otherWords: getOtherWords(context, word.learn),
    wordRecommendedImages: getChosenPictures(context, { kind: 'word', id: word.id }) ?? images,
  };
};

/** The word that a new learner makes their first own cards of. */
const getTutorialWord = (context: ServiceContext) => {
  const { words } = getContent(context.langPairCode);
  // The order of the content decides which tutorial word is found first, not the order of the list
  // of keys.
  const word = words.find(({ key }) => TUTORIAL_WORDS.includes(key));
  if (!word) throw new HttpError(404, 'There is no word to begin with.');
  return toSpecialWord(word, mediaOf(context));
};

/** Up to this set, whoever is offered the mix knows most words. */
const LAST_BASIC_SET = 30;
/**
 * Sets 31 to 60 count as common, and those above as rarer.
 */
const LAST_COMMON_SET = 60;

/**
 * Common and rarer words in turn, of those that the learner has not dealt with yet. The basic ones
 * come when no others are left, then what the sentences use beyond the course, and then those that
 * were skipped.
 */
const listFreshWords = (context: ServiceContext) => {
  const { limit } = WordListSchema.parse(context.query);
  const finished = getFinishedWordIds(context);
  const { dictionary, sentences, sets, words } = getContent(context.langPairCode);
  // Gives the unfinished words of the sets whose number is wanted, in the order of the sets.
  const take = (isWanted: (number: number) => boolean) =>
    sets
      .filter(({ number }) => isWanted(number))
      .flatMap(({ words }) => words)
      .filter(({ id }) => !finished.has(id));
  const basic = take((number) => number <= LAST_BASIC_SET);
  const common = take((number) => number > LAST_BASIC_SET && number <= LAST_COMMON_SET);
  const rarer = take((number) => number > LAST_COMMON_SET);
  // The longer list sets the length, so the shorter one leaves holes: common a, b, c and rarer x
  // give a, x, b, undefined, c, undefined. The holes are removed when all lists are joined.
  const mix = Array.from({ length: Math.max(common.length, rarer.length) }, (_, index) => [
    common[index],
    rarer[index],
  ]);
  // Words of the dictionary are held against the course by their text, not their id, so a word
  // taught under another id isn't offered again.
  const taught = new Set(words.map(({ learn }) => learn));
  const inSentences = new Set(sentences.flatMap((each) => each.words.map(({ rootId }) => rootId)));
  const further = dictionary.filter(
    ({ id, learn }) => inSentences.has(id) && !taught.has(learn) && !finished.has(id),
  );
  const statuses = wordStatusesOf(context);
  // Skipped words are looked up in the sets directly, because take leaves out whatever is
  // finished. Skipped words from beyond the course don't come back this way.
  const skipped = sets
    .flatMap(({ words }) => words)
    .filter(({ id }) => statuses.get(id)?.skipped === true);
  // The holes must go before the slice, or they would use up places of the limit and the list
  // would come out too short.
  return [...mix.flat(), ...basic, ...further, ...skipped]
    .filter((word) => word !== undefined)
    .slice(0, limit)
    .map((word) => toSpecialWord(word, mediaOf(context)));
};

/** The sets that still have something to learn, with just that. */
const listSets = (context: ServiceContext) => {
  const { incomplete_limit } = SetsSchema.parse(context.query);
  const finished = getFinishedWordIds(context);
  // Finished words are removed first and empty sets after that, so a set disappears once its last
  // word is finished.
  const incomplete = getContent(context.langPairCode)
    .sets.map(({ number, words }) => ({
      set_id: String(number),
      words: words.filter(({ id }) => !finished.has(id)),
    }))
    .filter(({ words }) => words.length > 0);
  const media = mediaOf(context);
  const shown = incomplete.slice(0, incomplete_limit).map(({ set_id, words }) => ({
    set_id,
    words: words.map((word) => toSpecialWord(word, media)),
  }));
  // The total counts all incomplete sets, also those cut off by the limit. Keys that look like
  // whole numbers are ordered by value in a JavaScript object, so set 2 comes before set 10.
  return {
    incomplete_sets: Object.fromEntries(shown.map((set) => [set.set_id, set])),
    total_incomplete_sets: incomplete.length,
  };
};

const forPair = (
  method: ServiceRoute['method'],
  path: string,
  handler: ServiceRoute['handler'],
): ServiceRoute => ({ method, path: PATH.LANGUAGE_PREFIX + path, handler });

export const routes: ServiceRoute[] = [
  forPair('POST', PATH.LOOKUP_WORD_ENTRIES, lookUp),
  forPair('GET', PATH.SENTENCE_SEARCH, searchSentenceWords),
  forPair('GET', PATH.SENTENCES_BY_WORD, getSentencesOfWord),
  forPair('POST', PATH.WORD_TEXT_RECOMMENDATIONS, (context) => ({
    otherWords: getOtherWords(context, MatchingWordsSchema.parse(context.body).wordText),
  })),
  forPair('GET', PATH.SPECIAL_WORD_FLASHCARD_CREATION_FLOW_DATA, getCreationData),
  forPair('GET', PATH.ONBOARDING_WORD, getTutorialWord),
  forPair('GET', PATH.WORD_LIST, listFreshWords),
  forPair('GET', PATH.BASE_VOCAB_SETS, listSets),
];
