/*
 * Measures how much a full deck slows the app down compared with a deck of 20 words. Two learners
 * share one cloud and one browser; each is given a deck, then Home and four further pages are
 * timed on both phones in alternating rounds, and the shortest times are set against each other as
 * a ratio. Afterwards searches are sent straight to the cloud as the learner with the full deck
 * and held to a fixed limit in milliseconds. One slow line makes the whole result slow.
 */
import { type LanguagePairCode, PATH } from '@tavrel/models';
import { launchBrowser, openPhone, type Phone } from '../../e2e/phone';
import type { RouteName } from '../../src/navigation/routeNames';
import { buildWhenChanged } from '../build.mjs';
import type { StoredCard } from '../local-cloud/learning/deck';
import { getContent } from '../local-cloud/learning/languageContent';
import type { CourseWord } from '../local-cloud/learning/loadWords';
import { TestCloud } from '../local-cloud/testCloud';
import { MAX_RATIO, openAndMeasure, slowDown } from './measureOpening';

const PAIR: LanguagePairCode = 'en-US_es-MX';
const FEW_WORDS = 20;
const ROUNDS = 8;
const MAX_ANSWER_MS = 50;

const { sets } = getContent(PAIR);
/** The last sets have one word left each: so the list of sets is as long as a beginner's. */
const SETS_LEFT = 9;
/**
 * With 30 sets, those at index 0 to 20 are learnt whole, while those at 21 to 29 lack their first
 * word.
 */
const learntInAYear = sets.flatMap(({ words }, index) =>
  index < sets.length - SETS_LEFT ? words : words.slice(1),
);

/** Two cards for each word, a word every few hours. */
const toCards = (words: readonly CourseWord[]): StoredCard[] =>
  words.flatMap(({ id, learn }, index) => {
    // Words are spaced 9 hours apart and end 9 hours ago. With 20 words the first was added 180
    // hours ago, the last 9 hours ago. As this is also the due date, every card is already due.
    const createdAt = new Date(Date.now() - (words.length - index) * 9 * 3_600_000).toISOString();
    const source = { kind: 'word', id } as const;
    const common = { source, createdAt, dueFrom: createdAt, events: [], position: index };
    const backs = [{ id: `${id}-back`, type: 'WORD_TO_PIC', source } as const];
    return [
      { ...common, id: `${id}-picture`, type: 'PIC_TO_WORD' },
      { ...common, id: `${id}-word`, type: 'WORD_TO_ANY', frontText: learn, backs },
    ];
  });

type Page = { name: string; from: RouteName; link: string; text: string };

/**
 * Each text has to be absent from the page it is opened from, or the measurement would end at
 * once.
 */
const pages: Page[] = [
  { name: 'sets', from: 'Vocab', link: 'Word Lists', text: 'Complete a set to unlock more.' },
  { name: 'search', from: 'Grammar', link: 'Search Sentences', text: 'FIND NEW WORDS AND' },
  { name: 'My Flashcards', from: 'UserProfile', link: 'My Flashcards', text: 'ˈpero' },
  {
    name: 'metrics',
    from: 'UserProfile',
    link: 'Review Session Stats',
    text: 'Total number of active flashcards',
  },
];

const startWith = async (phone: Phone, words: readonly CourseWord[]) => {
  const learner = await phone.createLearner({
    pair: PAIR,
    preferences: { hasDismissedMyFlashcardsWelcomeMessage: true },
  });
  const { token } = learner;
  const call = (path: string, body?: object) =>
    phone.cloud.call(`/api/v1/${PAIR}${path}`, { token, body });
  await call(`${PATH.MY_FLASHCARD_ENTRIES}?limit=1&offset=0`);
  await call(PATH.CREATE_REVIEW_SESSION_STATS, {
    answeredCorrectFlashcards: 3,
    totalFlashcards: 4,
    completedAt: new Date().toISOString(),
  });
  // The deck is put in place before the app starts as this learner, so the first Home already
  // meets all the cards.
  phone.cloud.addRecords(learner.id, PAIR, 'flashcards', toCards(words));
  await phone.startAs(learner);
  await phone.seeHome();
  // Throttled only now, so that the setup runs at full speed; the timed starts and openings come
  // later.
  await slowDown(phone);
  return token;
};

/** From the start of the app until Home tells how many cards are due. */
const startAndMeasure = async (phone: Phone) => {
  await phone.page.bringToFront();
  await phone.start();
  // The value that ends the wait is also the result: performance.now() counts from the time origin
  // of the current document, and the text is looked for on every frame. Until it shows, the
  // condition is false and the wait goes on.
  const seen = await phone.page.waitForFunction(
    () => document.body?.textContent?.includes('available now') && performance.now(),
    undefined,
    { polling: 'raf' },
  );
  return Number(await seen.jsonValue());
};

/** The phone stays on the page before. */
const openFrom = async (phone: Phone, page: Page) => {
  await phone.openScreen(page.from);
  return openAndMeasure(phone, page);
};

const searches = [
  ...['light', 'get', 'house'].map((text) => ({ text, language: 'en-US' })),
  ...['casa', 'voy', 'a'].map((text) => ({ text, language: 'es-MX' })),
];

/** What the app asks for at a search, in either language. The slowest of all answers counts. */
const measureAnswers = async (cloud: TestCloud, token: string) => {
  // Two requests for each search, a word lookup and a sentence search, so six searches make 12
  // requests.
  const requests = searches.flatMap(({ language, text }) => [
    { path: PATH.LOOKUP_WORD_ENTRIES, body: { sourceLanguageCode: language, text } },
    {
      path: `${PATH.SENTENCE_SEARCH}?${new URLSearchParams({ keyword: text, language, limit: '21' })}`,
    },
  ]);
  let slowest = 0;
  for (const { path, body } of requests) {
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      const start = performance.now();
      const { status } = await cloud.call(`/api/v1/${PAIR}${path}`, { token, body });
      // A refusal may come back quickly and would look like a good time, so it stops the bench
      // instead.
      if (status !== 200) throw new Error(`${path} was answered with ${status}`);
      times.push(performance.now() - start);
    }
    // The shortest round stands for a request, the longest of these for them all. Rounds of 30 and
    // 12 ms for one request and of 20 and 18 ms for another give 18.
    slowest = Math.max(slowest, Math.min(...times));
  }
  return slowest;
};

/** What a learner opens daily, with the words of a year in the deck and with those of a week. */
export const wholeCourse = async () => {
  buildWhenChanged();
  const cloud = await new TestCloud().start();
  const browser = await launchBrowser();
  try {
    const few = await openPhone(browser, cloud);
    const many = await openPhone(browser, cloud);
    // The small deck is the beginning of the large one, so both learners share these words and
    // differ in the number of cards.
    await startWith(few, learntInAYear.slice(0, FEW_WORDS));
    // Just this token is kept, since the searches are to be answered for the full deck.
    const token = await startWith(many, learntInAYear);
    const measures = [
      { name: 'Home', run: startAndMeasure },
      ...pages.map((page) => ({ name: page.name, run: (phone: Phone) => openFrom(phone, page) })),
    ];
    const lines: { isGood: boolean; text: string }[] = [];
    for (const { name, run } of measures) {
      const times = { few: Number.POSITIVE_INFINITY, many: Number.POSITIVE_INFINITY };
      // In turns, so that whatever else the machine does slows down both.
      for (let round = 0; round < ROUNDS; round += 1) {
        times.few = Math.min(times.few, await run(few));
        times.many = Math.min(times.many, await run(many));
      }
      // Above 1 means that the full deck is slower: 300 ms against 250 ms gives 1.2, which still
      // passes if that is the limit.
      const ratio = times.many / times.few;
      lines.push({
        isGood: ratio <= MAX_RATIO,
        text: `${name} after ${times.many.toFixed()} ms, with ${FEW_WORDS} words after ${times.few.toFixed()} ms: ${ratio.toFixed(2)} times (at most ${MAX_RATIO})`,
      });
    }
    // Runs after the pages are done, so these requests do not compete with the timed openings.
    const answer = await measureAnswers(cloud, token);
    lines.push({
      isGood: answer <= MAX_ANSWER_MS,
      text: `searches answered within ${answer.toFixed()} ms (at most ${MAX_ANSWER_MS})`,
    });
    return {
      isGood: lines.every(({ isGood }) => isGood),
      result: `with ${learntInAYear.length} words in the deck${lines
        .map(({ isGood, text }) => `\n      ${isGood ? 'good' : 'SLOW'}  ${text}`)
        .join('')}`,
    };
  } finally {
    // Closing the browser also closes the contexts of both phones, so no page is left using the
    // cloud when it is removed.
    await browser.close();
    await cloud.remove();
  }
};
