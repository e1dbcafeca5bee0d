/*
 * Follows the daily reminders from the settings screen to the list of notifications that the phone
 * holds, and checks the question for an app review. The first way reads the pending list after
 * each change: a new time, answered cards, a logout. The second replaces the browser's
 * Notification class to play a refusal and a consent. Permissions and replacements have to be in
 * place before the app starts, because the app may look at them while it loads.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

/**
 * Times are passed to Date, and all checks on them use the local time zone. Only the last entry of
 * a list is expected to have a repeat.
 */
type Pending = { time: number; message: string; repeat?: string };

const openSettings = async (phone: Phone) => {
  await phone.page.getByRole('tab', { name: 'Settings' }).click();
  await phone.see(/^Get Reminders to Learn/);
};

const readPending = (phone: Phone): Promise<Pending[]> =>
  phone.page.evaluate('phone.getPendingNotifications()');

/** Each waiting card once, on a day of its own, and the daily reminder after them. */
const seeReminders = async (phone: Phone, { cards, at }: { cards: number; at: string }) => {
  // One entry for each card plus the daily one: with three cards the list must reach four. The
  // wait is needed because the app plans them in its own time.
  await phone.page.waitForFunction(`phone.getPendingNotifications().length === ${cards + 1}`);
  const pending = await readPending(phone);
  const messages = new Set(pending.map(({ message }) => message));
  const days = new Set(pending.map(({ time }) => new Date(time).toDateString()));
  // A set drops duplicates, so its size equals the number of entries only if no message and no day
  // occurs twice.
  assert.deepEqual([messages.size, days.size], [cards + 1, cards + 1]);
  for (const { time } of pending) {
    // The time string starts with hours and minutes, so its first five characters read like
    // "07:30".
    assert.equal(new Date(time).toTimeString().slice(0, 5), at);
  }
  // Comparing the repeating entries with the last one proves two things at once: there is exactly
  // one, and it comes after all the others.
  assert.deepEqual(
    pending.filter(({ repeat }) => repeat),
    pending.slice(-1),
  );
};

const seeNoReminders = (phone: Phone) =>
  phone.page.waitForFunction('phone.getPendingNotifications().length === 0');

const turnWheel = async (phone: Phone, rows: number) => {
  // Until the modal stands still.
  await phone.page.getByRole('button', { name: 'Save' }).hover();
  // The wheel is found by its starting value, so this works only while it stands at 10:00 am. The
  // exact match passes over the settings row, which has the same time inside a longer text.
  const box = (await phone.page.getByText('10:00 am', { exact: true }).last().boundingBox())!;
  const { mouse } = phone.page;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await mouse.move(x, y);
  await mouse.down();
  // A row is 25 pixels high and half an hour long, and pulling down goes back in time: 5 rows are
  // 125 pixels and turn 10:00 am into 7:30 am.
  await mouse.move(x, y + 25 * rows, { steps: 10 });
  // A wheel that is let go in motion rolls on.
  await phone.page.waitForTimeout(200);
  // One more pixel after the pause makes the last movement a slow one.
  await mouse.move(x, y + 25 * rows + 1);
  await mouse.up();
};

way('Reminders keep to the time that is set and to the cards that wait', async (phone) => {
  await phone.context.grantPermissions(['notifications']);
  await phone.startAsLearner({ appPreferences: { hasCompletedReviewOnboarding: true } });
  await openSettings(phone);
  await phone.tap('Get Reminders to Learn (10:00 am)');
  await turnWheel(phone, 5);
  await phone.tap('Save');
  await phone.see('Get Reminders to Learn (7:30 am)');
  await seeReminders(phone, { cards: 3, at: '07:30' });
  // Starting again shows that the chosen time was stored and not just displayed.
  await phone.start();
  await openSettings(phone);
  await phone.see('Get Reminders to Learn (7:30 am)');

  await phone.pressBack();
  await phone.tap('Review Flashcards');
  await phone.tap(/^Review \d+ Flashcards/);
  // The first card asks for a picture, of which no reminder speaks.
  await phone.answerCard('Correct');
  await phone.answerCard('Correct');
  // Two answers take away one reminder, because only the second card had one: three cards become
  // two, and the daily reminder stays.
  await seeReminders(phone, { cards: 2, at: '07:30' });

  await phone.start();
  await openSettings(phone);
  await phone.tap('Log out');
  await phone.seeWelcome();
  await seeNoReminders(phone);
});

way(
  'The answer to the phone’s question about notifications reaches the reminders',
  async (phone) => {
    const ask = async (answer: NotificationPermission) => {
      await openSettings(phone);
      await phone.tap(/^Get Reminders to Learn/);
      // The replaced class reads this value when permission is asked for, so it must be set before
      // the switch is clicked.
      await phone.page.evaluate(`nextAnswer = '${answer}'`);
      await phone.page.getByRole('switch', { name: 'Notifications' }).click();
    };
    // Browsers without a window refuse by themselves.
    await phone.page.addInitScript(`
    window.Notification = class {
      static permission = 'default';
      static requestPermission = async () => (this.permission = window.nextAnswer);
    };`);
    await phone.startAsLearner();
    await ask('denied');
    await phone.see('Push Notifications Disabled');
    await phone.see('Get Reminders to Learn (Disabled)');
    await seeNoReminders(phone);
    // A refusal must not be followed by the message that reminders were set.
    assert.equal(await phone.page.getByText(/^You set reminders/).count(), 0);

    await phone.start();
    await ask('granted');
    await phone.page.getByRole('switch', { name: 'Notifications', checked: true }).waitFor();
    await phone.tap('Save');
    await phone.see('Get Reminders to Learn (10:00 am)');
  },
);

way('A learner with a streak is asked once for a review of the app', async (phone) => {
  const today = new Date();
  // Three in the morning of the current local day, so that the streak of seven counts as kept
  // today.
  today.setHours(3, 0, 0, 0);
  await phone.startAsLearner({
    streak: { currentStreak: 7, maxStreak: 7, dailyStreakDate: today.toISOString() },
  });
  await phone.see('Enjoying our app?');
  await phone.pressBack();
  await phone.tap('Not Now');
  await phone.gone('Enjoying our app?');
  await phone.start();
  await phone.seeHome();
  // Counting doesn't wait, so the question first gets three seconds in which it could appear.
  await phone.page.waitForTimeout(3000);
  assert.equal(await phone.page.getByText('Enjoying our app?').count(), 0);
});
