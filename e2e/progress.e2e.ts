/*
 * Checks what the app makes of a learner's progress: badges, the weekly report and the figures in
 * the profile. The first way earns its badge on the screen. The second writes weeks of study into
 * the cloud under past dates, before the app is opened on a Monday, and then compares the report
 * and the profile with those numbers.
 */
import assert from 'node:assert/strict';
import { CELEBRATION, type Phone } from './phone';
import { way } from './way';

const PAIR = 'en-US_de-DE';
const appPreferences = { hasCompletedReviewOnboarding: true, minutesToStudyPerDay: 20 };

const openFromProfile = async (phone: Phone, option: string) => {
  await phone.tap(option);
  await phone.see(option);
};

way('An undone answer earns a badge, which is ticked and can be shared', async (phone) => {
  const { page } = phone;
  // openTab sets up a handler that closes this card as soon as it is in the way. It has to go
  // first, or it could dismiss the badge that this way wants to see.
  await page.removeLocatorHandler(page.locator(CELEBRATION));
  await phone.startAsLearner({ pair: PAIR, appPreferences });
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  await phone.tap('Review 12 Flashcards');
  await phone.answerCard('Correct');
  await phone.tap(/^Undo$/);
  await phone.see('See Answer');
  // That something stays away can't be waited for, so the badge gets two seconds to appear. It has
  // to hold back until the review is left.
  await page.waitForTimeout(2000);
  assert.equal(await page.getByText('Achievement Earned!').count(), 0);
  await phone.tap('Pause');
  await phone.tap('Pause Review');
  await phone.see('Achievement Earned!');
  await phone.see('Deja Vu');
  await phone.tap('Great!');
  await phone.gone('Achievement Earned!');
  await phone.start();
  await phone.seeHome();

  await page.getByLabel('achievementsIcon').click();
  await phone.see('2 Achievements Earned');
  await page.getByLabel('Deja Vu, earned').click();
  // The wait begins before the tap, so that a quick download isn't missed.
  const download = page.waitForEvent('download');
  await phone.tap('Share');
  assert.match((await download).suggestedFilename(), /^TavrelOmbrin-\d+\.png$/);
});

way('A week of study is reported once on Monday, and kept with the figures', async (phone) => {
  const { page, cloud } = phone;
  // A Monday, set before the app starts. The clock belongs to the page alone, so the calls to the
  // cloud below carry their own time.
  await page.clock.install({ time: new Date('2024-05-13T10:00:00') });
  const dailyStreakDate = new Date('2024-05-12T03:00:00').toISOString();
  const learner = await phone.createLearner({
    pair: PAIR,
    appPreferences,
    streak: { currentStreak: 3, maxStreak: 3, dailyStreakDate },
  });
  const call = async (time: string, path: string, body: object = {}) => {
    const local_time = new Date(time).toISOString();
    const to = `/api/v1/${PAIR}${path}`;
    return (await cloud.call(to, { token: learner.token, body: { ...body, local_time } })).body
      .data;
  };
  // These cards serve every review below, one for each minute, so the session has to hold at least
  // the twelve that the longest one needs.
  const { flashcards } = await call('2024-04-24T08:00', '/flashcards/review_session');
  /** One answer a minute, three of four correct. */
  const review = async (day: string, minutes: number) => {
    for (let minute = 0; minute < minutes; minute++) {
      // Minute 7 becomes "T12:07", as a single digit wouldn't make a valid time.
      const time = `${day}T12:${String(minute).padStart(2, '0')}`;
      const answer = { answer: 'correct', shouldUpdate: false };
      await call(time, `/flashcards/${flashcards[minute].id}/answer`, answer);
    }
    const stats = { answeredCorrectFlashcards: 3, totalFlashcards: 4 };
    const completedAt = new Date(`${day}T12:00`).toISOString();
    await call(`${day}T12:00`, '/create_review_session_stats', { ...stats, completedAt });
    await call(`${day}T12:00`, '/flashcards/review_session_completed');
  };
  // The first review lies in an earlier week. The other two, on Tuesday and Thursday of the week
  // just over, add up to the 17 minutes of the report.
  await review('2024-04-24', 3);
  await review('2024-05-07', 12);
  await review('2024-05-09', 5);

  await phone.start();
  await page.waitForFunction('window.phone?.openLink');
  await phone.signIn(learner.email);
  await phone.see('Your first Weekly Study Report is ready!');
  await phone.tap('Yes');
  await phone.see('0h 17m');
  // The bars are collected without waiting, so the total has to be on the screen first.
  const bars = await page.getByLabel(/^[SMTWF]: \d+ min$/).all();
  const minutes = await Promise.all(bars.map((bar) => bar.getAttribute('aria-label')));
  // The week begins on Sunday, which puts Tuesday's 12 third and Thursday's 5 fifth. Cutting three
  // characters from "T: 12 min" leaves "12 min", which is read as 12.
  assert.deepEqual(
    minutes.map((label) => Number.parseInt(label!.slice(3), 10)),
    [0, 0, 12, 0, 5, 0, 0],
  );
  await phone.tap('Dismiss');
  await phone.start();
  await phone.seeHome();
  // Gives the question time to come up again before its absence is checked.
  await page.waitForTimeout(2500);
  assert.equal(await page.getByText(/Weekly Study Report is ready/).count(), 0);

  await page.getByRole('tab', { name: 'Profile' }).click();
  await openFromProfile(phone, 'Study Metrics');
  // Listed under the Monday after its week, this report holds the three minutes of 24 April.
  await phone.tap('29 April');
  await phone.see('0h 3m');
  await phone.tap('Dismiss');
  await phone.gone('0h 3m');
  await phone.pressBack();
  await openFromProfile(phone, 'Review Session Stats');
  // Every session was saved with 3 of 4 cards correct, so the share is 75 percent however they are
  // combined.
  await phone.see('75.00%');
  await phone.pressBack();
  await openFromProfile(phone, 'Streak Leaderboard');
  await phone.see('Share your spot');
  await phone.see('#10');
  await phone.see(/^YOU$/);
});
