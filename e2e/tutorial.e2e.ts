/*
 * Leads a new learner from the tutorial goal through picture choice and a first review to an
 * ordinary review of the same cards. The cloud is told to offer the tutorial as the single daily
 * goal before the learner starts, so the later count reads "1 of 1".
 */
import { DailyGoalType } from '@tavrel/models';
import { way } from './way';

way('A new learner makes their first cards, and meets them in the next review', async (phone) => {
  await phone.control({
    dailyGoals: [
      { type: DailyGoalType.CompleteOnboardingTutorial, totalAmount: 1, duration: 1, bonus: false },
    ],
  });
  // Only learners of English have no other goal first.
  await phone.startAsLearner({
    pair: 'en-US_en-US',
    appPreferences: { hasCompletedReviewOnboarding: true },
  });
  await phone.tap('Ready for another goal?');
  await phone.tap('Learn to create flashcards');
  await phone.see("Let's create your first flashcards!");
  await phone.tap("Let's Go!");

  const pictures = phone.page.getByRole('checkbox');
  await pictures.nth(0).click();
  await pictures.nth(1).click();
  // Going back in the middle asks first, and staying must keep the tutorial usable.
  await phone.pressBack();
  await phone.see('Leave Tutorial?');
  await phone.tap('Complete Tutorial');
  await phone.tap('Add images');
  // The anchors keep this from matching longer texts such as "Review Flashcards".
  await phone.tap(/^Review$/);

  await phone.see('What’s the word for this picture?');
  await phone.pressBack();
  await phone.answerCard('Incorrect');
  await phone.answerCard('Correct');
  await phone.answerCard('Correct');
  await phone.see('Nice Job!');
  await phone.tap('Start Your Language Journey');

  await phone.see('1 of 1 goals completed');
  await phone.tap('Review Flashcards');
  await phone.tap(/^Review \d+ Flashcards$/);
  await phone.tap('See Answer');
  await phone.see('blizzard');
});
