/*
 * Takes a new learner through a first session in one long way: sign-up, a review with a mistake,
 * an undo and a pause, the first streak, two new words and a change of language. Each part builds
 * on what the one before has left behind, so the order of the steps can't be changed freely. The
 * counts of cards, the percentages and the streak are checked as they grow.
 */
import assert from 'node:assert/strict';
import type { LanguagePairCode } from '@tavrel/models';
import { closeSheet, learnWord } from './learnWord';
import type { Phone } from './phone';
import { way } from './way';

/**
 * Waits until the next card can be turned. Where an answer leads to a message instead of another
 * card, the ways below call answerCard directly.
 */
const answer = async (phone: Phone, given: 'Correct' | 'Incorrect') => {
  await phone.answerCard(given);
  await phone.see('See Answer');
};

const seeProgress = (phone: Phone, percentage: number) =>
  phone.page.locator(`[role=progressbar][aria-valuenow="${percentage}"]`).waitFor();

const changeLanguage = async (phone: Phone, from: LanguagePairCode, to: string) => {
  // The pair that is being left is switched off before the list opens, so the learner chooses
  // among the others.
  await phone.control({ disabledPairs: [from] });
  await phone.tap('Choose language');
  await phone.see('Select a language to learn');
  await phone.tap(to);
};

way('The first quarter of an hour, from the welcome to a streak', async (phone) => {
  const seeStreak = (days: number) => phone.page.getByLabel(`Streak: ${days}`).waitFor();
  // In the first half of a month the home screen asks whether to join the month's game.
  await phone.page.clock.install({ time: new Date('2024-05-21T20:00:00') });
  await phone.start();
  await phone.see('Learn words that stay with you');
  await phone.signUp('ada@example.com');
  // Five matches from four names: one language is offered in two variants, which is why the next
  // tap goes by region.
  assert.equal(await phone.page.getByText(/^(Spanish|French|Hebrew|English)$/).count(), 5);
  await phone.tap('Latin America');
  await phone.see('Do you already know any Spanish?');
  await phone.tap('Not much');
  await phone.see('10:00 am');
  await phone.tap('Save');
  await phone.see(/We are crafting/);
  await phone.seeHome();
  await seeStreak(0);

  await phone.tap('Review Flashcards');
  await phone.see('Welcome to Review Sessions!');
  for (let page = 1; page < 5; page++) await phone.tap(/^Next$/);
  await phone.tap('Got it!');
  await phone.tap('Review 12 Flashcards');
  await answer(phone, 'Correct');
  // One card of twelve is 8 percent, rounded.
  await seeProgress(phone, 8);
  await phone.see('gato');
  await phone.answerCard('Incorrect');
  await phone.see('Keep going!');
  await phone.tap('Practice next flashcard');
  // A wrong answer adds nothing to the progress. The undo below brings back gato, which is then
  // answered wrong once more, so it stays open until the end of the session.
  await seeProgress(phone, 8);
  await phone.gone('gato');
  await phone.tap('Undo');
  await phone.see('gato');
  await answer(phone, 'Incorrect');
  await answer(phone, 'Correct');

  await phone.tap('Pause');
  await phone.tap('Pause Review');
  await phone.seeHome();
  await phone.start();
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  // Two of the twelve cards were answered correctly before the pause, so ten are left and the bar
  // resumes at 17.
  await phone.tap('Review 10 Flashcards');
  await seeProgress(phone, 17);
  // Nine answers, not ten: the tenth card is gato, missed before, which comes back in a round of
  // its own after the message.
  for (let card = 1; card < 10; card++) await answer(phone, 'Correct');
  await phone.see("You're doing great!");
  await phone.tap(/^Review flashcards$/);
  await phone.see('gato');
  await phone.answerCard('Correct');

  await phone.see('New Streak!');
  await phone.tap('Continue');
  await phone.tap('14-day streak');
  await phone.tap('SET STREAK GOAL');
  await phone.see('“Daily Streak Goal” completed.');
  await phone.see('91%');
  await phone.tap('Go Back Home');
  await phone.see('12 available now');
  await seeStreak(1);

  await phone.tap(/^Words$/);
  await phone.tap('Word Lists');
  await phone.tap('Set 1');
  await phone.tap('OK, GOT IT');
  await closeSheet(phone, /^Most programs teach words in themes/);
  await phone.tap('hombre');
  await phone.tap('Continue');
  await closeSheet(phone, /^What is a Flashcard/);
  await learnWord(phone, 'hombre');
  await phone.tap('comer');
  await learnWord(phone, 'comer');
  await phone.see("“Today's Goal” completed.");
  await phone.tap('Go Back Home');
  // Reaching another goal on the same day doesn't lengthen the streak.
  await seeStreak(1);

  await changeLanguage(phone, 'en-US_es-MX', 'Japanese');
  await phone.tap('Not much');
  await phone.see('0 of 6 goals completed');
  // Streaks belong to a language: Japanese starts at 0, and the day earned in Spanish is there
  // again after the change back.
  await seeStreak(0);
  await changeLanguage(phone, 'en-US_ja-JP', 'Latin America');
  await phone.see('First Hellos');
  await seeStreak(1);
});
