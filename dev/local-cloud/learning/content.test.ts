/*
 * Runs the content of each language pair through the code that serves it and holds the results
 * against the schemas and guards of the models. `createContext` stands in for the service with a
 * store in memory; `createCards` or `ensureDeck` fills it, and the cards are then read back, built
 * into sessions or listed by a route. The tests under `describe.each` run once for each pair. The
 * last three look at single points: strokes of the taught characters, a capital at the start of a
 * sentence, and the id of a word that has moved.
 */
import {
  FlashcardsForReviewSessionDataSchema,
  getLearnLanguage,
  isAnyPremadeFlashcardDefinition,
  isAnySentenceWordSentenceWithSentenceWordStatus,
  isSentenceGrammarExplanationResponse,
  isSpecialWordWithImages,
  type LanguagePairCode,
  languagePairCodes,
  validateMyFlashcardEntries,
} from '@tavrel/models';
import { DateTime } from 'luxon';
import { getWordOccurrenceInSentence } from '../../../src/features/flashcards/texts/getWordOccurrenceInSentence';
import { Pictures } from '../media/pictures';
import { drawStrokes } from '../media/strokes';
import { routes as deckRoutes } from '../routes/flashcards';
import { routes as sentenceRoutes } from '../routes/sentences';
import { routes as wordRoutes } from '../routes/words';
import type { ServiceContext, ServiceRoute } from '../serviceApi';
import { checkContent } from './checkContent';
import { checkTables } from './checkTables';
import { type CardSource, cardsOf, createCards } from './deck';
import { getContent } from './languageContent';
import { createMedia } from './media';
import { toPremadeDefinition } from './pronunciationFlashcard';
import { coachingToOwnSentence, toBootcampSentence, toSpecialWord } from './records';
import { createFlashcardBuilder } from './sessionFlashcards';
import { ensureDeck } from './starterDeck';

/**
 * Each context has collections of its own, so cards made for one learner don't show up for
 * another. `extra` comes last and adds what a route needs, such as `params` or `query`.
 */
const createContext = (langPairCode: LanguagePairCode, extra: Partial<ServiceContext> = {}) => {
  const collections = new Map<string, Map<string, unknown>>();
  const store = (name: string) => {
    const entries = collections.get(name) ?? new Map<string, unknown>();
    // Put back under its name so that a later `store(name)` finds the same entries; otherwise
    // cards written through one call would be gone at the next.
    collections.set(name, entries);
    return {
      all: () => [...entries.values()],
      get: (key: string) => entries.get(key),
      has: (key: string) => entries.has(key),
      keys: () => [...entries.keys()],
      // The entry is written before the promise is returned, which is why the tests can read cards
      // back without awaiting. `void` keeps the map itself from being the result.
      set: async (key: string, value: unknown) => void entries.set(key, value),
    };
  };
  const link = (path: string) => new URL(path, 'http://cloud.test').href;
  // The cast hides that only these members exist: code that reaches for another one gets undefined
  // unless `extra` brings it.
  return { langPairCode, link, now: DateTime.now(), store, ...extra } as unknown as ServiceContext;
};

/**
 * Takes the first GET route whose path ends this way, and throws if there is none. The result is
 * handed on without awaiting, so it suits handlers that answer at once.
 */
const call = (routes: ServiceRoute[], ending: string, context: ServiceContext) =>
  routes.find(({ method, path }) => method === 'GET' && path.endsWith(ending))!.handler(context);

const SENTENCE_TYPES = [
  'FILL_IN_THE_BLANK',
  'FILL_IN_THE_BLANK_ROOT',
  'WORD_ORDER',
  'WORD_TO_SENTENCE',
  'WORD_TO_SENTENCE_ROOT',
];

type NewCards = { source: CardSource; types: readonly string[] };

/** Every card that can be made in the language. */
const listAllCards = (pair: LanguagePairCode): NewCards[] => {
  const content = getContent(pair);
  const of = (kind: CardSource['kind'], id: string, types: readonly string[]): NewCards => ({
    source: { kind, id },
    types,
  });
  // Coached sentences have the same kinds of exercise under a prefix: "WORD_ORDER" becomes
  // "UGC_WORD_ORDER".
  const coached = SENTENCE_TYPES.map((type) => `UGC_${type}`);
  return [
    ...content.dictionary.map(({ id }) => of('word', id, ['PIC_TO_WORD', 'WORD_TO_PIC'])),
    // All kinds for the word that is taught; one shows that the others can be learnt too.
    ...content.sentences.flatMap(({ words }) =>
      words.map(({ id, isTaught }) =>
        of('sentence_word', id, isTaught ? SENTENCE_TYPES : ['WORD_TO_SENTENCE']),
      ),
    ),
    ...content.coachingSentences.map(({ id }) => of('ugc_sentence', id, coached)),
    ...content.topicSentences.map(({ id }) => of('topic_sentence', id, ['TOPIC_SENTENCE_TO_PIC'])),
    ...content.pronunciationSets.flatMap(({ cards }) =>
      cards.map(({ id, type }) => of('premade_flashcard_word', String(id), [type])),
    ),
  ];
};

/** As many as a learner makes in some weeks: a deck of all would take minutes to make. */
const DECK = 200;

describe.each(languagePairCodes)('%s', (pair) => {
  // Read while the tests are being collected, since the tests below share it; if this throws, the
  // failure comes before any of them has run.
  const content = getContent(pair);

  test('all that can be sent is what the app reads', () => {
    const all = listAllCards(pair);
    // Each slice gets a new learner, so no deck grows past what one slice makes: 450 entries would
    // go to three learners, with 200, 200 and 50. An entry with several types can make several
    // cards.
    for (let start = 0; start < all.length; start += DECK) {
      const learner = createContext(pair);
      for (const cards of all.slice(start, start + DECK)) createCards(learner, cards);
      const cards = cardsOf(learner).all();
      const session = createFlashcardBuilder(learner).buildSession(cards);
      expect(FlashcardsForReviewSessionDataSchema.safeParse(session).error).toBeUndefined();
      // A session that left out a card could still fit the schema, so the numbers are compared as
      // well.
      expect(session.flashcards).toHaveLength(cards.length);
    }

    const context = createContext(pair);
    const media = createMedia(context.link, pair);
    // Comparing the words that fail with an empty list shows all of them in one failure, where an
    // assertion for each would stop at the first.
    expect(
      content.dictionary.filter((word) => !isSpecialWordWithImages(toSpecialWord(word, media))),
    ).toEqual([]);
    for (const set of content.pronunciationSets) {
      const definitions = set.cards.map((card) => toPremadeDefinition(card, set, media));
      expect(definitions.filter((each) => !isAnyPremadeFlashcardDefinition(each))).toEqual([]);
    }
    for (const { id } of content.sentences) {
      const sentence = call(sentenceRoutes, '/sentences/:id', { ...context, params: { id } });
      expect(isAnySentenceWordSentenceWithSentenceWordStatus(sentence)).toBe(true);
      const explained = call(sentenceRoutes, '/sentence_grammar/:id', {
        ...context,
        params: { id },
      });
      expect(isSentenceGrammarExplanationResponse(explained)).toBe(true);
    }
    expect(call(wordRoutes, '/onboarding_word', context)).toMatchObject({
      audio_url: expect.stringContaining('http'),
    });
    for (const cards of all.slice(0, DECK)) createCards(context, cards);
    const query = { limit: '9999', offset: '0' };
    const entries = call(deckRoutes, '/my_flashcard_entries', { ...context, query });
    expect(validateMyFlashcardEntries(entries)).toMatchObject({ success: true });
    // 200 / 3 asks for at least 67 entries, so a list that is nearly empty can't pass merely by
    // having the right shape.
    expect((entries as unknown[]).length).toBeGreaterThan(DECK / 3);
  });

  test('a sentence shows its word, in its translation too, and every picture can be drawn', () => {
    const context = createContext(pair);
    const pictures = new Pictures();
    const names = [...content.words, ...content.topicSentences, ...content.coachingSentences];
    expect(names.filter(({ picture }) => !pictures.draw(`${picture}.0`))).toEqual([]);
    expect(content.words.length).toBeGreaterThan(40);
    expect(content.sentences.length).toBeGreaterThan(20);

    const { buildSession } = createFlashcardBuilder(context);
    createCards(context, {
      source: { kind: 'word', id: content.words[0]!.id },
      types: ['PIC_TO_WORD'],
    });
    for (const { id, learn, words } of content.sentences) {
      // The marks that the tables are written with, as in `*Hallo{hello}`, must be gone from the
      // text that is shown.
      expect(learn).not.toMatch(/[{}[\]*<>]/);
      const taught = words.filter(({ isTaught }) => isTaught);
      // The id stands on both sides only so that a failure tells which sentence it is; `learn`
      // serves the same end below.
      expect([id, taught.length]).toEqual([id, 1]);
      const [card] = createCards(context, {
        source: { kind: 'sentence_word', id: taught[0]!.id },
        types: ['WORD_ORDER'],
      });
      const session = buildSession([cardsOf(context).get(card!)!]);
      const word = (session.flashcards[0] as unknown as { sentence_word: never }).sentence_word;
      // This is the app's own function, so a taught word that the app couldn't find in its
      // sentence fails here. The match has to be exact, which also catches a card whose text
      // differs from the sentence.
      const { splitHighlightedWords } = getWordOccurrenceInSentence({
        sentence: session.sentences[0]!,
        shouldMatchExactText: true,
        word,
      });
      expect([learn, splitHighlightedWords.some(({ isHighlighted }) => isHighlighted)]).toEqual([
        learn,
        true,
      ]);
    }
  });

  test('there is a course, with an example for each word, and what coaches wrote reads as written', () => {
    const { coachingSentences, sets, topicSentences } = content;
    // The numbers have to run 1, 2, 3 and so on in the order of the list, without a gap or a
    // repeat.
    expect(sets.map(({ number }) => number)).toEqual(sets.map((_, index) => index + 1));
    const isOwnCourse = pair === 'en-US_en-US';
    expect(sets.length).toBe(isOwnCourse ? 10 : 89);
    // A few words have no counterpart in some languages.
    expect(sets.filter((set) => set.words.length < (isOwnCourse ? 2 : 7))).toEqual([]);
    // A word may stand in one set only: a repeat would make the set of ids smaller than the list.
    const ids = sets.flatMap((set) => set.words.map(({ id }) => id));
    expect(new Set(ids).size).toBe(ids.length);
    expect([...checkTables(pair), ...checkContent(pair)]).toEqual([]);

    // English for its own speakers has neither everyday topics nor coaches.
    if (pair === 'en-US_en-US') return;
    const topics = ['restaurants', 'dating-life', 'transport', 'shopping', 'socializing'];
    const sizesOfTopics = topics.map(
      (topic) => topicSentences.filter((sentence) => sentence.topic === topic).length,
    );
    // The smallest count decides, so each of the five topics needs at least five sentences, and a
    // topic that is missing counts as 0.
    expect(Math.min(...sizesOfTopics)).toBeGreaterThanOrEqual(5);
    const media = createMedia(createContext(pair).link, pair);
    for (const sentence of coachingSentences) {
      const { sentence_words } = toBootcampSentence(coachingToOwnSentence(sentence, media));
      const texts = sentence_words.map((word) => [
        word.pre_learn_txt + word.learn_txt + word.post_learn_txt,
        word.known_txt,
      ]);
      // The pieces carry the spaces and punctuation around their words, so joined with nothing
      // between them they must give the sentence back to the letter.
      expect(texts.map(([text]) => text).join('')).toBe(sentence.learn);
      expect(texts.map(([, known]) => known)).toContain(sentence.knownWord);
      expect(sentence.known).toContain(sentence.knownWord);
    }
  });

  test('a new learner has cards to review', () => {
    const context = createContext(pair);
    // The second call meets a deck that is already there; it must neither throw nor leave fewer
    // than ten cards.
    ensureDeck(context);
    ensureDeck(context);
    const cards = cardsOf(context).all();
    expect(cards.length).toBeGreaterThanOrEqual(10);
    // For these three languages the starter deck must also cover 19 different types of card; for
    // the others the number of cards is enough.
    const isWhole = ['es-MX', 'de-DE', 'ja-JP'].includes(getLearnLanguage(pair));
    if (isWhole) expect(new Set(cards.map(({ type }) => type)).size).toBe(19);
  });
});

test('each character that is taught can be written', () => {
  // Cards of other types give an empty array, which `flatMap` drops, so only the letters of stroke
  // cards are drawn.
  const letters = languagePairCodes.flatMap((pair) =>
    getContent(pair).pronunciationSets.flatMap(({ cards }) =>
      cards.flatMap(({ type, letter }) => (type === 'STROKE_ORDER' ? [letter!] : [])),
    ),
  );
  expect(letters.filter((letter) => !drawStrokes(letter))).toEqual([]);
});

test('a word that begins a sentence has its capital only there', () => {
  const context = createContext('en-US_ru-RU');
  const { sentences } = getContent('en-US_ru-RU');
  // Leans on a sentence that begins with the taught word "Мало". If the content has none, `first`
  // is undefined and the next line throws.
  const first = sentences.find(({ words }) => words[0]!.isTaught && words[0]!.text === 'Мало')!;
  const source = { kind: 'sentence_word', id: first.words[0]!.id } as const;
  createCards(context, { source, types: ['WORD_TO_SENTENCE'] });
  expect(cardsOf(context).all()[0]!.frontText).toBe('мало');
});

test('a word that has moved within its sentence keeps the cards that learners have of it', () => {
  // A card's source holds a kind and an id but no text, so an old id that couldn't be looked up
  // would leave the card without its word. The id is written out here because one taken from the
  // content would be the present one.
  const { sentenceWordsById } = getContent('en-US_es-MX');
  // Made when it was the second word of "Un pájaro ...".
  const found = sentenceWordsById.get('5acad3a9-c5b9-5a58-b25e-af58b9345fc2');
  expect(found?.word.text).toBe('pájaro');
});
