/*
 * Puts reviews through a killed service, a lost connection, slow replies, closed tabs and deleted
 * accounts. What counts is what the service has recorded in the end, read straight from its
 * records: each answer once and in order, and nothing carried over to another learner. The tests
 * prepare a deck of known size, cause the trouble at a chosen moment and then wait for the app to
 * catch up, because answers are sent on after the screen has moved ahead.
 */
import assert from 'node:assert/strict';
import { DailyGoalType } from '@tavrel/models';
import type { StoredCard } from '../dev/local-cloud/learning/deck';
import { openTab, type Phone } from './phone';
import { way } from './way';

const PAIR = 'en-US_es-MX';

/** A learner on the home screen, with so many flashcards to review, which is the day's one goal. */
const startReviewer = async (phone: Phone, cardCount: number) => {
  const learner = await phone.createLearner({
    pair: PAIR,
    appPreferences: { hasCompletedReviewOnboarding: true },
  });
  const { cloud } = phone;
  await phone.control({
    dailyGoals: [
      { type: DailyGoalType.CompleteReviewSession, totalAmount: 1, duration: 7, bonus: false },
    ],
  });
  const path = `/api/v1/${PAIR}/flashcards`;
  const { token } = learner;
  // The session is requested before the records are read, so that there are cards to find. Those
  // beyond the wanted number are then deleted: with 12 cards and a count of 5, the last 7 go.
  await cloud.call(`${path}/review_session`, { token, body: {} });
  const cards = cloud.readRecords<StoredCard>(learner.id, PAIR, 'flashcards');
  for (const card of cards.slice(cardCount)) {
    await cloud.call(`${path}/${card.id}`, { method: 'DELETE', token });
  }
  // The app starts only after the deck is trimmed, or it could load cards that are gone a moment
  // later.
  await phone.startAs(learner);
  await phone.seeHome();
  return learner;
};

const openReview = async (phone: Phone) => {
  await phone.tap('Review Flashcards');
  await phone.tap(/^Review \d+ Flashcards$/);
};

/** A tab closed without a word to the app, and a new one once the service is quick again. */
const reopenTab = async ({ cloud, context, page }: Phone) => {
  // The page closes before the delay is lifted, so a reply still on its way can't reach the old
  // tab.
  await page.close();
  const phone = await openTab(cloud, context);
  await phone.control({ delayMs: 0 });
  await phone.start();
  await phone.seeHome();
  return phone;
};

/**
 * Gathers the events of all cards into one list in order of time. Answers appear by their value
 * and other events by their kind, as in correct, incorrect, undo, correct. Times are compared as
 * text, which works while they share one format.
 */
const getReviewed = ({ cloud }: Phone, learnerId: string) =>
  cloud
    .readRecords<StoredCard>(learnerId, PAIR, 'flashcards')
    .flatMap(({ events }) => events)
    .sort((left, right) => left.at.localeCompare(right.at))
    .map((event) => (event.kind === 'answer' ? event.answer : event.kind));

/**
 * Gives up quietly after 15 tries a second apart; the assertion that follows is what fails the
 * test.
 */
const waitUntil = async (isTrue: () => boolean) => {
  for (let second = 0; second < 15 && !isTrue(); second++) {
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
};

way('A review through every trouble: each tap counts, and once', async (first) => {
  const { cloud, context } = first;
  const { id } = await startReviewer(first, 5);
  const tapped: string[] = [];
  const answer = async (phone: Phone, given: 'Correct' | 'Incorrect') => {
    await phone.answerCard(given);
    tapped.push(given.toLowerCase());
  };

  await openReview(first);
  // The card is already on the screen, so the answers from here on have to be kept by the app
  // until the service is back.
  await cloud.stop('SIGKILL');
  await answer(first, 'Correct');
  await answer(first, 'Incorrect');
  await first.tap('Practice next flashcard');
  await first.tap('Undo');
  // An undo is recorded as an event of its own and doesn't erase the answer before it.
  tapped.push('undo');
  await answer(first, 'Correct');
  await first.see('See Answer');
  await first.page.waitForTimeout(200);
  await cloud.start();

  const second = await reopenTab(first);
  await openReview(second);
  await context.setOffline(true);
  // Two of the five cards are done, so these are the third and the fourth, and the last is
  // answered below.
  for (let card = 2; card < 4; card++) await answer(second, 'Correct');
  await second.see('See Answer');
  await context.setOffline(false);
  // The reply takes three seconds and the tab closes after about one, so the answer may have
  // arrived without the app knowing. Sending it again must not make it count twice.
  await second.control({ delayMs: 3000 });
  await answer(second, 'Correct');
  await second.page.waitForTimeout(1000);

  const third = await reopenTab(second);
  await third.tap('Review Flashcards');
  // No card is left, so opening the review leads straight to its end.
  await third.see('New Streak!');
  await context.setOffline(true);
  await third.tap('Continue');
  await third.tap('14-day streak');
  await third.tap('SET STREAK GOAL');
  await third.see('100%');
  await third.tap('Go Back Home');
  await third.page.getByLabel('Streak: 1').waitFor();
  await context.setOffline(false);

  // Seven entries are expected: four from the first tab, undo included, and three from the second.
  await waitUntil(() => getReviewed(third, id).length === tapped.length);
  assert.deepEqual(getReviewed(third, id), tapped);
  // The end of the review went through two tabs and must still be stored once.
  assert.equal(cloud.readRecords(id, PAIR, 'completedReviews').length, 1);
  const log = [first, second, third].flatMap((phone) => phone.log);
  assert.deepEqual(
    log.filter((line) => line.startsWith('[uncaught]')),
    [],
  );
});

way('A review ends without a connection, and its results are there', async (phone) => {
  const { id } = await startReviewer(phone, 1);
  await openReview(phone);
  await phone.see('See Answer');
  // Killed only once the card is up, as the session itself needs the service.
  await phone.cloud.stop('SIGKILL');
  await phone.answerCard('Correct');
  await phone.see('New Streak!');
  await phone.cloud.start();
  await waitUntil(() => getReviewed(phone, id).length > 0);
  assert.deepEqual(getReviewed(phone, id), ['correct']);
});

way('A learner is signed out amid a review, in two tabs; another one signs up', async (phone) => {
  const { token } = await startReviewer(phone, 2);
  const other = await openTab(phone.cloud, phone.context);
  await other.start();
  await other.seeHome();
  await openReview(phone);
  // The account is deleted behind the app's back, which learns of it from the next request it
  // makes.
  await phone.cloud.call('/api/v1/user/delete_account', { token, body: {} });
  await phone.answerCard('Incorrect');
  await phone.seeWelcome();
  await other.seeWelcome();

  // The sign-in dialog has to open and close even with the service down.
  await phone.cloud.stop('SIGKILL');
  await phone.tap('Sign Up');
  await phone.page.getByRole('dialog', { name: 'Sign in' }).waitFor();
  await phone.pressBack();
  await phone.cloud.start();
  await phone.signUp('ben@example.com');
  await other.see('Select a language to learn');
});

way('A session that arrives after the log-out is not the next learner’s', async (phone) => {
  const sessions = '**/flashcards/review_session';
  // The reminders ask for a session too, as the app starts; here the review has to.
  await phone.page.route(sessions, (route) => route.abort());
  const { token } = await startReviewer(phone, 1);
  const session = new Promise<() => Promise<void>>((resolve) => {
    // Playwright asks the route added last first, so this one takes over from the aborting one. It
    // fetches the real response but holds it back, and hands the test a function that delivers it.
    phone.page.route(sessions, async (route) => {
      const response = await route.fetch();
      resolve(() => route.fulfill({ response }));
    });
  });
  await phone.tap('Review Flashcards');
  const letArrive = await session;
  await phone.cloud.call('/api/v1/user/delete_account', { token, body: {} });
  // The held session can't reveal that the account is gone, so the link makes the app ask for
  // something else.
  await phone.openLink('tavrelombrin://everyDayTopics');
  await phone.seeWelcome();
  await letArrive();
  await phone.page.unroute(sessions);

  const appPreferences = { hasCompletedReviewOnboarding: true };
  await phone.signIn((await phone.createLearner({ appPreferences })).email);
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  // The old learner had 1 card and the new one has 12, so this number shows whose session is on
  // the screen.
  await phone.see('Review 12 Flashcards');
});
