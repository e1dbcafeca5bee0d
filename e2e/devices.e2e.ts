/*
 * Checks that daily goals and streaks agree when one learner uses two tabs, two devices or a wrong
 * clock. Progress reaches the service either through the app or by a direct call that stands for
 * another device, and the tests compare what the phone shows with what the service has stored.
 * Dates drive the results, so the clock is installed before the learner starts wherever a streak
 * is given.
 */
import assert from 'node:assert/strict';
import { DailyGoalType } from '@tavrel/models';
import { getContent } from '../dev/local-cloud/learning/languageContent';
import { closeSheet, learnWord } from './learnWord';
import { openPhone, openTab, type Phone } from './phone';
import { way } from './way';

const PAIR = 'en-US_de-DE';
const [firstWord, secondWord] = getContent(PAIR).sets[0]!.words;
const PROGRESS = `/api/v1/${PAIR}/user/progress`;

const goal = (type: DailyGoalType, totalAmount: number) => ({
  type,
  totalAmount,
  duration: 1,
  bonus: false,
});
const createWords = (count: number) => goal(DailyGoalType.CreateSimpleWordFlashcard, count);
/**
 * Without a zone the text is read as local time, three in the morning, and then turned into UTC.
 * At UTC+2, 2024-05-22 becomes 01:00 of that day; more than three hours ahead of UTC it would fall
 * on the day before.
 */
const dayOf = (date: string) => new Date(`${date}T03:00:00`).toISOString();
const seeStreak = (phone: Phone, days: number) =>
  phone.page.getByLabel(`Streak: ${days}`).waitFor();

const openFirstSet = async (phone: Phone) => {
  await phone.tap(/^Words$/);
  await phone.tap('Word Lists');
  await phone.tap('Set 1');
};

/** The explanations come with a learner's first word. */
const learnFirstWord = async (phone: Phone) => {
  await openFirstSet(phone);
  await phone.tap('OK, GOT IT');
  await closeSheet(phone, /^Most programs teach words in themes/);
  await phone.tap(firstWord!.learn);
  await phone.tap('Continue');
  await closeSheet(phone, /^What is a Flashcard/);
  await learnWord(phone, firstWord!.learn);
};

way('What is done in one tab counts in the other, and stays', async (phone) => {
  await phone.control({ dailyGoals: [createWords(4)] });
  await phone.startAsLearner({ pair: PAIR });
  await phone.see('0 of 4 completed');
  const other = await openTab(phone.cloud, phone.context);
  await other.start();
  await other.see('0 of 4 completed');

  await learnFirstWord(phone);
  // One word counts as two flashcards, so the first gives 2 of 4 and the second, learned in the
  // other tab, fills the goal.
  await other.see('2 of 4 completed');
  await openFirstSet(other);
  await other.tap(secondWord!.learn);
  await learnWord(other, secondWord!.learn);
  await other.see('New Streak!');
  await phone.start();
  await phone.see('1 of 1 goals completed');
  await seeStreak(phone, 1);
});

way('A streak that one device has repaired is whole on the other', async (phone) => {
  await phone.control({ dailyGoals: [goal(DailyGoalType.CompleteReviewSession, 1)] });
  await phone.page.clock.install({ time: new Date('2024-05-22T10:00:00') });
  // The last day of the streak is the 19th and the clock says the 22nd, so two whole days were
  // missed.
  const learner = await phone.startAsLearner({
    pair: PAIR,
    streak: { currentStreak: 5, maxStreak: 5, dailyStreakDate: dayOf('2024-05-19') },
  });
  await phone.see(/You broke your streak of 5\./);
  await phone.tap('Ok');
  const { token } = learner;
  const today = { currentStreak: 1, maxStreak: 5, dailyStreakDate: dayOf('2024-05-22') };
  // Stands for a day finished after the break: the service now holds a new streak of 1.
  await phone.cloud.call(PROGRESS, { token, body: today });
  await phone.start();
  await seeStreak(phone, 1);

  // A new context shares no storage with the phone, so the tablet knows only what the service
  // tells it.
  const tablet = await openPhone(phone.context.browser()!, phone.cloud);
  try {
    await tablet.page.clock.install({ time: new Date('2024-05-22T12:00:00') });
    await tablet.startAs(learner);
    await seeStreak(tablet, 1);
    await learnFirstWord(tablet);
    await tablet.see("Congratulations! You've restored your streak.");
  } finally {
    // Closed even if a step fails, since the test opened this context itself.
    await tablet.context.close();
  }
  await phone.start();
  // The 5 days from before the break and the 1 of today make 6, which is also the new maximum.
  await seeStreak(phone, 6);
  const { body } = await phone.cloud.call(PROGRESS, { token });
  assert.deepEqual([body.data.currentStreak, body.data.maxStreak], [6, 6]);
});

way('A streak holds though one of its days waited on another device', async (phone) => {
  await phone.control({ dailyGoals: [createWords(1)] });
  await phone.page.clock.install({ time: new Date('2024-05-22T10:00:00') });
  const { token } = await phone.startAsLearner({
    pair: PAIR,
    streak: { currentStreak: 5, maxStreak: 5, dailyStreakDate: dayOf('2024-05-21') },
  });
  await seeStreak(phone, 5);
  // From here on progress can't be uploaded, so the day that is now earned, the 22nd, is known to
  // the phone alone.
  await phone.control({ failingPaths: [{ path: '/user/progress', status: 500 }] });
  await learnFirstWord(phone);
  await phone.see('New Streak!');
  await phone.close();
  await phone.control({ failingPaths: [] });
  // To a service that knows nothing of the 22nd, the 23rd looks like the first day of a new
  // streak.
  const elsewhere = { currentStreak: 1, maxStreak: 5, dailyStreakDate: dayOf('2024-05-23') };
  await phone.cloud.call(PROGRESS, { token, body: elsewhere });

  await phone.startAt('2024-05-23T20:00:00');
  // 5 days up to the 21st, then the 22nd from the phone and the 23rd from the service: 7.
  await seeStreak(phone, 7);
  const { body } = await phone.cloud.call(PROGRESS, { token });
  assert.deepEqual([body.data.currentStreak, body.data.maxStreak], [7, 7]);
});

way('A start with the clock ahead costs neither the streak nor the day', async (phone) => {
  await phone.control({ dailyGoals: [createWords(1)] });
  // Nearly three weeks ahead of the real day in this story, so the streak looks broken.
  await phone.page.clock.install({ time: new Date('2024-06-10T10:00:00') });
  const { token } = await phone.startAsLearner({
    pair: PAIR,
    streak: { currentStreak: 5, maxStreak: 5, dailyStreakDate: dayOf('2024-05-21') },
  });
  await phone.see(/You broke your streak of 5\./);
  await phone.tap('Ok');
  await seeStreak(phone, 0);

  await phone.startAt('2024-05-22T10:00:00');
  // With the clock put right, the 21st is yesterday again and the 5 days have to be back, so the
  // false break can't have been kept as final.
  await seeStreak(phone, 5);
  await learnFirstWord(phone);
  await phone.see('New Streak!');
  await phone.startAt('2024-05-23T10:00:00');
  await phone.see('0 of 1 goals completed');
  await seeStreak(phone, 6);
  const { body } = await phone.cloud.call(PROGRESS, { token });
  // The first ten characters are the date. It has to be the day the goal was met, not the 23rd or
  // the one in June.
  assert.equal(body.data.dailyStreakDate.slice(0, 10), '2024-05-22');
});
