/*
 * Runs the flashcard review endpoints against one TestCloud, started before all tests and removed
 * after them. Each test signs up a learner of its own through startLearner, whose helpers share
 * one simulated clock: call stamps requests with it, wait moves it on, and review and reviewAll
 * build on call. Tests that need an exact repeat or an odd time go to cloud.call directly and set
 * local_time themselves.
 */
import { FlashcardsForReviewSessionDataSchema } from '@tavrel/models';
import { getContent } from './learning/languageContent';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

type Body = Record<string, unknown>;
/**
 * Pictures sit either on the card itself or on its backs, depending on the card, so a reader has
 * to look in both places.
 */
type Card = {
  id: string;
  type: string;
  images?: { url: string }[];
  backs?: { id: string; type: string; images: { url: string }[] }[];
  next_scheduled: string;
  sentence_id?: string;
  word_learn_txt?: string;
};

/** A new learner of Mexican Spanish, at a time of their own. */
const startLearner = async () => {
  const { token } = await cloud.signUp();
  // A fixed start lets the tests expect literal dates, such as 2024-05-02 for a card answered
  // correctly on the first day.
  let now = new Date('2024-05-01T09:00:00Z').getTime();
  const call = async (method: string, path: string, body: Body = {}) => {
    // Each call happens one second after the last, so no two requests made through this helper
    // carry the same local_time.
    now += 1000;
    const time = new Date(now).toISOString();
    const address = `/api/v1/en-US_es-MX${path}`;
    if (method === 'POST') {
      return cloud.call(address, { method, token, body: { ...body, local_time: time } });
    }
    // A GET has no body, so the time joins the query here. The values have to be strings already,
    // which is why callers write limit as '20'.
    const query = new URLSearchParams({ ...(body as Record<string, string>), local_time: time });
    return cloud.call(`${address}?${query}`, { method, token });
  };
  const review = async (): Promise<Card[]> => {
    const { body, status } = await call('POST', '/flashcards/review_session');
    // A 404 is how the service says that nothing is due. As an empty list it ends the loop in
    // reviewAll.
    return status === 404 ? [] : body.data.flashcards;
  };
  return {
    call,
    token,
    wait: (days: number) => {
      // Sends nothing: the service learns of the new time with the next call.
      now += days * 24 * 3600 * 1000;
    },
    review,
    /** Answers what is due, session by session. */
    reviewAll: async () => {
      const sessions: Card[][] = [];
      // Asks for a new session after each answered one and stops at the first empty one. It relies
      // on a correct answer moving a card past the current day; otherwise the loop would not end.
      for (let due = await review(); due.length > 0; due = await review()) {
        sessions.push(due);
        for (const { id } of due) {
          await call('POST', `/flashcards/${id}/answer`, { answer: 'correct', shouldUpdate: true });
        }
      }
      return sessions;
    },
  };
};

const ids = (cards: Card[]) => cards.map(({ id }) => id);

test('answers move cards on, an undo brings them back, and a deletion is for good', async () => {
  const { call, review, reviewAll, wait } = await startLearner();
  const answer = (id: string, given: string, shouldUpdate = true) =>
    call('POST', `/flashcards/${id}/answer`, { answer: given, shouldUpdate });
  const session = await review();
  // Asking again without answering has to give the same cards in the same order.
  expect(ids(await review())).toEqual(ids(session));

  // At least two backs are needed, so that the card outlives the deletion of one. The three cards
  // to answer are taken from the others, to keep both checks apart.
  const withBacks = session.find(({ backs }) => backs && backs.length > 1)!;
  const others = session.filter((card) => card !== withBacks);
  const [first, second, third] = others as [Card, Card, Card];
  await answer(first.id, 'correct');
  await answer(second.id, 'incorrect');
  await answer(third.id, 'correct');
  await call('POST', `/flashcards/${third.id}/undo`);
  const next = ids(await review());
  // A wrong answer takes a card out of the next session just as a right one does; the third card
  // is back only because of the undo.
  expect([first, second, third].map(({ id }) => next.includes(id))).toEqual([false, false, true]);

  expect((await call('DELETE', `/flashcard_backs/${withBacks.backs![0]!.id}`)).status).toBe(200);
  const left = (await review()).find(({ id }) => id === withBacks.id)!;
  expect(left.backs).toHaveLength(withBacks.backs!.length - 1);
  // Deleting the last back deletes the card too, so its id must be missing from the next session.
  for (const { id } of left.backs!) await call('DELETE', `/flashcard_backs/${id}`);
  await call('DELETE', `/flashcards/${third.id}`);
  expect((await call('DELETE', `/flashcards/${third.id}`)).body.statusCode).toBe(404);
  const remaining = ids(await review());
  expect(remaining).not.toContain(withBacks.id);
  expect(remaining).not.toContain(third.id);

  // One day later both answered cards are due again, which shows that the deleted one is missing
  // for good and not merely scheduled for later.
  wait(1);
  const seen = new Set(ids((await reviewAll()).flat()));
  expect(seen.has(third.id)).toBe(false);
  expect(seen.has(first.id) && seen.has(second.id)).toBe(true);
});

test('an answer that is sent again counts once', async () => {
  const { call, review, token } = await startLearner();
  const [card] = (await review()) as [Card];
  // The time is fixed and sent past the helper, which would stamp the two requests a second apart
  // and make them different answers.
  const body = { answer: 'correct', shouldUpdate: true, local_time: '2024-05-01T09:30:00.000Z' };
  for (let time = 0; time < 2; time++) {
    await cloud.call(`/api/v1/en-US_es-MX/flashcards/${card.id}/answer`, { token, body });
  }
  const { body: answer } = await call('GET', '/flashcards/scheduling', { 'ids[]': card.id });
  // One correct answer moves the card from 1 May to 2 May; the repeat must leave that date alone.
  expect(answer.data).toMatchObject([{ next_scheduled: '2024-05-02' }]);
});

test('a clock that is ahead hides no card, and an absurd one is refused', async () => {
  const { call, token } = await startLearner();
  const pair = '/api/v1/en-US_es-MX';
  const now = Date.now();
  // Based on the real clock, because this test compares the learner's time with the service's own.
  const timeIn = (days: number) => new Date(now + days * 86_400_000).toISOString();
  const post = (path: string, local_time: string, body: Body = {}) =>
    cloud.call(pair + path, { token, body: { ...body, local_time } });
  const dueIn = async (id: string) =>
    (await call('GET', '/flashcards/scheduling', { 'ids[]': id })).body.data[0].next_scheduled;

  const { flashcards } = (await post('/flashcards/review_session', timeIn(30))).body.data;
  const answer = { answer: 'correct', shouldUpdate: true };
  const [first, second] = flashcards as [Card, Card];
  // The request claims to come from 30 days ahead, yet the cards carry today's date. The slice
  // keeps the first ten characters, the YYYY-MM-DD part.
  expect([first.next_scheduled, second.next_scheduled]).toEqual(
    Array(2).fill(timeIn(0).slice(0, 10)),
  );
  await post(`/flashcards/${first.id}/answer`, timeIn(30), answer);
  // The answer is counted from the real day as well: due tomorrow, not in 31 days.
  expect(await dueIn(first.id)).toBe(timeIn(1).slice(0, 10));
  // Sent again because the network had failed, it takes back one answer, not two.
  await post(`/flashcards/${first.id}/answer`, timeIn(30), answer);
  await post(`/flashcards/${first.id}/undo`, timeIn(31));
  expect(await dueIn(first.id)).toBe(timeIn(0).slice(0, 10));

  // The first is the earliest moment a JavaScript Date can hold, the second has an offset of 99
  // hours. Both must end in a 400.
  for (const time of ['-271821-04-20T00:00:00Z', '2024-05-01T09:00:00+99:00']) {
    expect((await post(`/flashcards/${second.id}/answer`, time, answer)).status).toBe(400);
  }
  expect((await post('/flashcards/review_session', timeIn(0))).status).toBe(200);
});

test('what a learner makes comes next, with the pictures chosen for it', async () => {
  const { call, review, reviewAll } = await startLearner();
  // Empties the sessions first, so that the cards made below are not waiting behind others that
  // are due.
  await reviewAll();
  const { coachingSentences, sentences, topicSentences, words } = getContent('en-US_es-MX');
  const horse = words.find(({ key }) => key === 'horse')!;
  const taught = sentences.at(-1)!.words.find(({ isTaught }) => isTaught)!;
  const images = [{ url: 'https://example.org/own.png' }];
  const sentence = {
    knownSentence: 'I like green apples.',
    knownWord: 'apples',
    learnSentence: 'Me gustan las manzanas verdes.',
    learnWord: 'manzanas',
    dictionaryFormForLearnWord: 'manzana',
  };
  // Each row holds a path, its body and the types expected in the session, in order of creation.
  // The types can differ from those asked for: WORD_TO_PIC comes back as WORD_TO_ANY.
  const made: [path: string, body: Body, types: string[]][] = [
    [
      `/flashcards/word/${horse.id}`,
      { types: ['PIC_TO_WORD', 'WORD_TO_PIC'] },
      ['PIC_TO_WORD', 'WORD_TO_ANY'],
    ],
    [`/flashcards/word_entry/${words.at(-1)!.id}`, { types: ['PIC_TO_WORD'] }, ['PIC_TO_WORD']],
    [`/flashcards/sentence_word/${taught.id}`, { types: ['WORD_ORDER'] }, ['WORD_ORDER']],
    [
      '/flashcards/extended_word/custom',
      { images, wordEntry: { id: 'x', text: 'chamarra', knownText: 'jacket' } },
      ['PIC_TO_WORD', 'WORD_TO_ANY'],
    ],
    [
      '/flashcards/topic_sentence',
      { images, topicSentenceId: topicSentences.at(-2)!.id },
      ['TOPIC_SENTENCE_TO_PIC'],
    ],
    [
      `/flashcards/ugc_sentence/${coachingSentences.at(-1)!.id}`,
      { images, types: ['UGC_WORD_ORDER'] },
      ['UGC_WORD_ORDER'],
    ],
  ];
  for (const [path, body, types] of made) {
    const created: { id: string }[] = (await call('POST', path, body)).body.data;
    const session = await review();
    const cards = created.map(({ id }) => session.find((card) => card.id === id)!);
    // The path stands on both sides only so that a failure names its row. A card missing from the
    // session shows up as an undefined type.
    expect([path, cards.map((card) => card?.type)]).toEqual([path, types]);
    if (body.images) {
      const pictures = cards.flatMap(({ images: own, backs }) => own ?? backs![0]!.images);
      expect(new Set(pictures.map(({ url }) => url))).toEqual(new Set([images[0]!.url]));
    }
  }
  const own = (await call('POST', '/flashcards/custom_sentence', { images, sentence })).body.data;
  expect(own).toEqual({ ids: expect.any(Array), sentenceId: expect.any(String) });
  // Three types for any sentence and two more because a dictionary form, 'manzana', was sent.
  expect(own.ids).toHaveLength(5);
  // Parsing throws if the response strays from the schema in the models package.
  const received = FlashcardsForReviewSessionDataSchema.parse(
    (await call('POST', '/flashcards/review_session')).body.data,
  );
  expect(received.sentences.find(({ id }) => id === own.sentenceId)).toMatchObject({
    learn_word_txt: 'manzanas',
  });
  expect((await call('POST', '/flashcards/word/unknown', { types: ['PIC_TO_WORD'] })).status).toBe(
    404,
  );

  const page = { limit: '20', offset: '0' };
  const entries = (await call('GET', '/my_flashcard_entries', page)).body.data;
  expect(entries).toHaveLength(20);
  expect(entries).toContainEqual(
    expect.objectContaining({ learnText: 'caballo', knownText: ['horse'], gender: 'masculine' }),
  );
  const scheduling = await call('GET', '/flashcards/scheduling', { 'ids[]': own.ids[0] });
  // New cards are due on the day they are made, and without a wait the clock is still on 1 May.
  expect(scheduling.body.data).toMatchObject([{ id: own.ids[0], next_scheduled: '2024-05-01' }]);
});

test('after a holiday no card gives away another of its sentence, and all come in the end', async () => {
  const { call, reviewAll, wait } = await startLearner();
  await reviewAll();
  const taught = getContent('en-US_es-MX')
    .sentences.slice(0, 30)
    .map(({ words }) => words.find(({ isTaught }) => isTaught)!);
  const types = ['WORD_ORDER', 'FILL_IN_THE_BLANK'];
  // The calls may run together: call moves the clock before its first await, so each request still
  // has its own second.
  const created = await Promise.all(
    taught.map(({ id }) => call('POST', `/flashcards/sentence_word/${id}`, { types })),
  );
  const made: string[] = created.flatMap(({ body }) => ids(body.data));
  // Long enough for the whole deck to be due at once, with two cards for each of the 30 sentences
  // among it.
  wait(60);
  const sessions = await reviewAll();
  const reviewed = ids(sessions.flat());
  expect(made.filter((id) => !reviewed.includes(id))).toEqual([]);

  // Cards without a sentence become an empty list and vanish in the flattening.
  const sentencesOf = (cards: Card[]) => cards.flatMap(({ sentence_id: id }) => id ?? []);
  const [first] = sessions as [Card[]];
  expect(new Set(first.map(({ type }) => type)).size).toBeGreaterThan(1);
  // The first three sessions are checked as one list, so a sentence may not return even in a later
  // one of them.
  const early = sentencesOf(sessions.slice(0, 3).flat());
  expect(new Set(early).size).toBe(early.length);
  // The last two sessions are exempt, as the remaining cards may be too few to fill twelve places
  // without a repeat. A Set keeps the order of insertion, so the lists are equal only if nothing
  // occurs twice.
  for (const session of sessions.slice(0, -2)) {
    expect([session.length, sentencesOf(session)]).toEqual([
      12,
      [...new Set(sentencesOf(session))],
    ]);
  }
});

test('suspended cards rest, and completed sessions are counted', async () => {
  const { call, review } = await startLearner();
  await call('POST', '/flashcards/freeze');
  expect((await call('GET', '/flashcards/has_frozen')).body.data).toBe(true);
  expect(await review()).toEqual([]);
  await call('POST', '/flashcards/unfreeze');
  expect((await call('GET', '/flashcards/has_frozen')).body.data).toBe(false);
  expect(await review()).not.toEqual([]);

  await call('POST', '/flashcards/review_session_completed');
  // This is 09:00 in UTC; the offset checks that a local time is accepted as well.
  const completedAt = '2024-05-01T11:00:00.000+02:00';
  const stats = { answeredCorrectFlashcards: 8, totalFlashcards: 12, completedAt };
  expect((await call('POST', '/create_review_session_stats', stats)).status).toBe(200);
  expect((await call('GET', '/review_sessions_metrics')).body.data).toMatchObject({
    numberOfCompletedReviews: 1,
    reviewTotalFlashcardsAnswered: 12,
    reviewTotalFlashcardsCorrectlyAnswered: 8,
  });

  const report = { errorType: 'AUDIO', flashcardType: 'PIC_TO_WORD', wordId: 'w' };
  await call('POST', '/error_reports', report);
  // The events belong to the whole cloud, so the report just sent is looked for at the end.
  const { events } = (await cloud.call('/control/events?kind=report')).body;
  expect(events.at(-1).properties).toMatchObject(report);
});
