import { DailyGoalType } from '@tavrel/models';
import { way } from './way';

const goal = (type: DailyGoalType, totalAmount: number) => ({
  type,
  totalAmount,
  bonus: false,
  duration: 7,
});

way('A review begins a streak, which breaks when days are missed', async (phone) => {
  const { clock } = phone.page;
  await clock.install({ time: new Date('2024-05-21T20:00:00') });
  await phone.control({
    dailyGoals: [
      goal(DailyGoalType.CompleteReviewSession, 1),
      goal(DailyGoalType.CreateSimpleWordFlashcard, 4),
    ],
  });
  await phone.startAsLearner({
    pair: 'en-US_de-DE',
    appPreferences: { hasCompletedReviewOnboarding: true },
  });
  await phone.see('0 of 2 goals completed');
  await phone.tap('Complete a review session');
  await phone.tap('Review 12 Flashcards');
  await phone.answerCard('Incorrect');
  await phone.tap('Practice next flashcard');
  for (let card = 1; card < 12; card++) await phone.answerCard('Correct');
  await phone.tap(/^Review flashcards$/);
  await phone.answerCard('Correct');

  await phone.see('New Streak!');
  await phone.tap('Continue');
  await phone.tap('14-day streak');
  await phone.tap('SET STREAK GOAL');
  await phone.see('91%');
  await phone.tap('Go Back Home');
  await phone.see('1 of 2 goals completed');

  // The study day lasts until three o'clock.
  await clock.setSystemTime(new Date('2024-05-22T02:55:00'));
  await phone.start();
  await phone.see('1 of 2 goals completed');
  await phone.page.getByLabel('Streak: 1').waitFor();

  await clock.setSystemTime(new Date('2024-05-24T03:05:00'));
  await phone.start();
  await phone.see('Streak Break!');
  await phone.tap('Ok');
  await phone.see('0 of 2 goals completed');
  await phone.page.getByLabel('Streak: 0').waitFor();
});
