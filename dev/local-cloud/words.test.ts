/*
 * Tests the word and sentence API over HTTP against one local cloud process that the whole file
 * shares. Each test signs up a learner of its own, so cards and statuses of one test do not reach
 * another. Expected ids and counts come from `getContent`, read here in the test process, and not
 * from fixed numbers.
 */
import { getContent } from './learning/languageContent';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

type Body = Record<string, unknown>;
type Word = { id: string; learn_txt: string };
type Sets = {
  incomplete_sets: Record<string, { set_id: string; words: Word[] }>;
  total_incomplete_sets: number;
};

const pair = 'en-US_es-MX';
const { sentenceWordsById, sets, words } = getContent(pair);
const idOf = (key: string) => words.find((word) => word.key === key)!.id;

/**
 * Gives `get` and `post` bound to a new learner's token and to the language pair, which return the
 * `data` part of the answer.
 */
const startLearner = async () => {
  const { id, token } = await cloud.signUp();
  const send = async (to: string, body?: Body) => {
    const answer = await cloud.call(`/api/v1/${pair}${to}`, { token, body });
    // The path stands on both sides so that a failure tells which request was refused.
    expect([to, answer.status]).toEqual([to, 200]);
    return answer.body.data;
  };
  return {
    id,
    get: (to: string, query: Record<string, string | number> = {}) =>
      send(`${to}?${new URLSearchParams(query as Record<string, string>)}`),
    post: (to: string, body: Body) => send(to, body),
  };
};

test('a set loses what is learnt, known or skipped, and goes when nothing is left', async () => {
  const { get, post } = await startLearner();
  const list = (): Promise<Sets> => get('/base_vocab_sets', { incomplete_limit: 8 });
  // The cards that everybody begins with take nothing away.
  await post('/flashcards/review_session', {});
  const before = await list();
  expect(Object.keys(before.incomplete_sets)).toHaveLength(8);
  expect(before.total_incomplete_sets).toBe(sets.length);
  // The sets are keyed from 1, so key 1 is `sets[0]`.
  const first = before.incomplete_sets[1]!.words;
  expect(first.map(({ id }) => id)).toEqual(sets[0]!.words.map(({ id }) => id));

  // The first three words leave the set in three different ways: known, skipped, and learnt
  // through a card. The rest stay as the control group.
  const [one, two, three, ...others] = first as [Word, Word, Word, ...Word[]];
  await post(`/word/${one.id}/status`, { status: { known: true } });
  await post(`/word/${two.id}/status`, { status: { skipped: true } });
  // The third word gets its card by way of a sentence: the search finds a sentence word whose root
  // is that word, and a card for it must count for the root.
  const [sentenceWordId] = [...sentenceWordsById].find(([, { word }]) => word.rootId === three.id)!;
  await post(`/flashcards/sentence_word/${sentenceWordId}`, { types: ['WORD_ORDER'] });
  // Compares whole words in order, so the removal may not disturb the ones that are left.
  expect((await list()).incomplete_sets[1]!.words).toEqual(others);

  // One card of one type is enough for a word to count as learnt.
  for (const { id } of others) await post(`/flashcards/word/${id}`, { types: ['PIC_TO_WORD'] });
  const after = await list();
  // The emptied set leaves a gap at key 1; the set after it does not move up into its number.
  expect(after.incomplete_sets[1]).toBeUndefined();
  expect(after.total_incomplete_sets).toBe(sets.length - 1);
  const fresh: Word[] = await get('/word_list', { level: 1, limit: 10 });
  expect(fresh).toHaveLength(10);
  // None of the words just handled may come back as new, whether known, skipped or learnt.
  expect(fresh.filter(({ id }) => first.some((word) => word.id === id))).toEqual([]);
});

test('who has learnt the whole course is offered new words that its sentences use', async () => {
  const { get, id: learnerId } = await startLearner();
  const known = words.map(({ id }) => ({ id, known: true }));
  // Written straight into the cloud's store, which spares one status request for each word of the
  // course.
  cloud.addRecords(learnerId, pair, 'wordStatuses', known);
  const fresh: Word[] = await get('/word_list', { level: 1, limit: 10 });
  expect(fresh).toHaveLength(10);
  // Compared by text and not by id: a word that the course teaches must not return under another
  // id.
  const taught = fresh.filter((word) => words.some(({ learn }) => learn === word.learn_txt));
  expect(taught).toEqual([]);
  for (const { id } of fresh) expect(await get(`/sentences/word/${id}`)).not.toEqual([]);
});

test('a word that everybody begins with leaves its set once the learner makes its card', async () => {
  const { get, post } = await startLearner();
  // Hands out the cards that everybody begins with. On their own they leave the set whole, so
  // "cat" is still there below, while "dog" goes because the learner makes a card for it.
  await post('/flashcards/review_session', {});
  await post(`/flashcards/word/${idOf('dog')}`, { types: ['PIC_TO_WORD', 'WORD_TO_PIC'] });
  const { incomplete_sets }: Sets = await get('/base_vocab_sets', { incomplete_limit: 20 });
  const left = Object.values(incomplete_sets).flatMap((set) => set.words.map(({ id }) => id));
  expect(left).not.toContain(idOf('dog'));
  expect(left).toContain(idOf('cat'));
});

test('a looked-up word can be learnt, and then says so', async () => {
  const { post } = await startLearner();
  const lookUp = (sourceLanguageCode: string, text: string) =>
    post('/word_entries/lookup', { sourceLanguageCode, text });
  // An unknown word is an empty list with status 200, not an error.
  expect(await lookUp('en-US', 'xyzzy')).toEqual([]);
  // The capital letter is deliberate: "Horse" must find the entry whose `knownText` is "horse".
  const [horse] = await lookUp('en-US', 'Horse');
  expect(horse).toMatchObject({ text: 'caballo', knownText: 'horse', hasFlashcard: false });
  const { otherWords } = await post('/word/matching_words', { wordText: horse.text });
  expect(otherWords.length).toBeGreaterThanOrEqual(3);
  // Collects the offenders, so a failure shows them: the word itself among its own wrong answers,
  // or a word without a sound.
  expect(otherWords.filter(({ id, audio_url }: Body) => id === horse.id || !audio_url)).toEqual([]);
  await post(`/flashcards/word_entry/${horse.id}`, { types: ['PIC_TO_WORD', 'WORD_TO_PIC'] });
  // Looked up from the other language, the same entry must come back, now with its card.
  expect(await lookUp('es-MX', 'caballo')).toMatchObject([{ id: horse.id, hasFlashcard: true }]);
});

test('words that are written alike each come with their meaning and a picture of it', async () => {
  const { get, post } = await startLearner();
  const senses = await post('/word_entries/lookup', { sourceLanguageCode: 'en-US', text: 'get' });
  expect(senses.length).toBeGreaterThan(5);
  // "ligero" must bring up the light that weighs little, and the note in brackets the light of a
  // lamp: the first picture shows which sense was found.
  for (const [lang, q, picture] of [
    ['es-MX', 'ligero', 'feather'],
    ['en-US', 'light (of a lamp)', 'light-bulb'],
  ] as const) {
    const images = await get('/image_search', { engine: 'google', lang, page: 1, q });
    expect(images[0].url).toContain(`/${picture}.`);
    // Putting the addresses in a set drops repeats, so this asks for 18 different pictures.
    expect(new Set(images.map(({ url }: Body) => url)).size).toBe(18);
  }
});

test('words of sentences are found by how they begin, each with the sentences it stands in', async () => {
  const { get } = await startLearner();
  for (const [language, keyword] of [
    ['en-US', 's'],
    ['es-MX', 'p'],
  ] as const) {
    const query = { exactMatch: 'true', keyword, language, limit: 51 };
    const found = await get('/sentence_word/search', query);
    // More than the app shows: it then asks for a longer word.
    if (keyword === 's') expect(found).toHaveLength(51);
    // Fifteen of the results are enough here, since each one costs a further request.
    for (const { display_txt, id, known_word_id, no_of_sentences } of found.slice(0, 15)) {
      expect(display_txt.toLowerCase().startsWith(keyword)).toBe(true);
      const search = { group: 'app', knownWordId: known_word_id };
      const sentences: { sentence_words: Body[] }[] = await get(`/sentences/word/${id}`, search);
      // The number in the search result is a lower bound: the word's own list may hold more
      // sentences, not fewer.
      expect(sentences.length).toBeGreaterThanOrEqual(no_of_sentences);
      const isShown = sentences.every(({ sentence_words }) =>
        sentence_words.some((word) => word.learn_word_id === id),
      );
      expect(isShown).toBe(true);
    }
  }
  // Zeros must be taken as zero sentences of each difficulty and not as values left out, so the
  // list is empty.
  const dog = await get(`/sentences/word/${idOf('dog')}`, { easy: 0, hard: 0, medium: 0 });
  expect(dog).toEqual([]);
});

test('topic and coaching sentences tell which ones have cards', async () => {
  const { get, post } = await startLearner();
  const topics: string[] = await get('/topics_v2');
  expect(topics).toContain('restaurants');
  const list = () => get('/sentences/topic_v2/shopping');
  const [sentence] = await list();
  expect(sentence.createdFlashcards).toBe(0);
  await post('/flashcards/topic_sentence', { images: [], topicSentenceId: sentence.id });
  // The sentence is found again with nothing but its card count changed, from 0 to 1.
  expect(await list()).toContainEqual({ ...sentence, createdFlashcards: 1 });

  const listCoaching = (listType: string, offset = 0) =>
    get('/ugc/sentences', { limit: 20, listType, offset });
  const fresh = await listCoaching('doesNotHaveFlashcards');
  await post(`/flashcards/ugc_sentence/${fresh[0].id}`, { images: [], types: ['UGC_WORD_ORDER'] });
  // A card moves the coaching sentence from one list to the other: it leaves this one and shows up
  // in the next with a count of 1.
  expect(await listCoaching('doesNotHaveFlashcards')).not.toContainEqual(fresh[0]);
  const made = await listCoaching('haveFlashcards');
  expect(made).toContainEqual({ ...fresh[0], flashcardsCount: 1 });
});
