/*
 * Lists the deck by word and not by card, in two passes. The first finds a cheap key for each card
 * source, groups the stored cards by key and cuts out the page; the second builds just the cards
 * of that page and gathers their fields into entries. Both passes make their keys with the same
 * function, since the entries are matched to the page by key. A key for which the built cards
 * yield no entry is dropped, so a page can be shorter than its limit.
 */
import type { MyFlashcardEntry, SentenceWord } from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';
import { type CardSource, cardsOf, ownTranslationsOf, type StoredCard } from './deck';
import { getContent } from './languageContent';
import { createFlashcardBuilder } from './sessionFlashcards';

const toKey = (learnText: string) => learnText.toLowerCase();

/** What a card is about, without building it: a deck has a thousand of them, a page twenty. */
const createKeyFinder = (context: ServiceContext) => {
  const { sentenceWordsById, topicSentences, wordsById } = getContent(context.langPairCode);
  const { findOwnSentence } = createFlashcardBuilder(context);
  const translations = new Map(
    ownTranslationsOf(context)
      .all()
      .map(({ id, learn_txt }) => [id, learn_txt]),
  );
  const topics = new Map(topicSentences.map(({ id, learn }) => [id, learn]));
  return ({ id, kind }: CardSource) => {
    const learnText =
      kind === 'ugc_sentence'
        ? findOwnSentence(id)?.learn_word_txt
        : (wordsById.get(id)?.learn ??
          sentenceWordsById.get(id)?.word.text ??
          translations.get(id) ??
          topics.get(id));
    // Stays undefined where no lookup knows the id, and the card is then left out under this
    // source.
    return learnText && toKey(learnText);
  };
};

/** Without what says another of the meanings in more words, as sentences do: "my throat" beside "throat". */
const keepPlain = (meanings: readonly string[]) =>
  meanings.filter(
    (meaning) =>
      !meanings.some((other) => other !== meaning && ` ${meaning} `.includes(` ${other} `)),
  );

/**
 * The learner's deck, one entry a word, the newest first; pronunciation cards have a place of their
 * own in the app.
 */
export const listDeckEntries = (
  context: ServiceContext,
  offset: number,
  limit: number,
): MyFlashcardEntry[] => {
  const findKey = createKeyFinder(context);
  // A map keeps the order in which keys were first set. As the cards come newest first, a word
  // stands where its newest card puts it, and older cards only join its set.
  const cardsByKey = new Map<string, Set<StoredCard>>();
  const cards = cardsOf(context)
    .all()
    .filter(({ source }) => source.kind !== 'premade_flashcard_word')
    .map((card) => ({ card, madeAt: Date.parse(card.createdAt) }))
    .sort((left, right) => right.madeAt - left.madeAt || left.card.position - right.card.position);
  for (const { card } of cards) {
    // A card with backs counts for the word of each back, so it can belong to several entries.
    for (const { source } of card.backs ?? [card]) {
      const key = findKey(source);
      if (key) cardsByKey.set(key, (cardsByKey.get(key) ?? new Set()).add(card));
    }
  }
  // Offset and limit count words: 20 and 20 give the 21st to the 40th word, however many cards
  // these have.
  const page = [...cardsByKey].slice(offset, offset + limit);
  // A card that belongs to two words of the page is built once.
  const { flashcards, sentences } = createFlashcardBuilder(context).buildSession([
    ...new Set(page.flatMap(([, ofKey]) => [...ofKey])),
  ]);
  const entries = new Map<string, MyFlashcardEntry>();
  for (const card of flashcards) {
    const records: object[] = 'backs' in card ? [card, ...card.backs] : [card];
    for (const record of records) {
      const fields = record as Record<string, string | undefined> & {
        sentence_word?: SentenceWord;
      };
      const sentence = sentences.find(({ id }) => id === fields.sentence_id);
      const word = fields.sentence_word;
      const learnText = word?.learn_txt ?? fields.word_learn_txt ?? fields.sentence_learn_txt;
      if (!learnText) continue;
      const knownText = word?.known_txt ?? fields.word_known_txt ?? fields.sentence_known_txt;
      const key = toKey(learnText);
      const entry = entries.get(key) ?? { flashcardIds: [], id: card.id, knownText: [], learnText };
      // The first value found for a field stays, while card ids and meanings add up without
      // duplicates. Backs may bring words from outside this page; their entries are gathered too,
      // but not returned below.
      entries.set(key, {
        ...entry,
        flashcardIds: [...new Set([...entry.flashcardIds, card.id])],
        gender: entry.gender ?? fields.word_learn_gender ?? word?.tags?.[0]?.text,
        ipa: entry.ipa ?? fields.word_ipa_txt,
        knownText: [...new Set([...entry.knownText, ...(knownText ? [knownText] : [])])],
        reading: entry.reading ?? fields.word_learn_reading ?? word?.reading,
        sentenceAudioUrl:
          entry.sentenceAudioUrl ?? sentence?.audio_url ?? fields.sentence_audio_url,
        sentenceKnownText: entry.sentenceKnownText ?? sentence?.known_txt,
        sentenceLearnText: entry.sentenceLearnText ?? sentence?.learn_txt,
        wordAudioUrl: entry.wordAudioUrl ?? fields.word_audio_url,
      });
    }
  }
  return page.flatMap(([key]) => {
    const entry = entries.get(key);
    // Meanings are compared by whole words, so "art" doesn't push out "heart".
    return entry ? [{ ...entry, knownText: keepPlain(entry.knownText) }] : [];
  });
};
