/*
 * Tests the settings that are hard to take back: suspending cards, resetting a language and
 * deleting an account, along with the profile picture. Destructive steps are first run against a
 * failing service and then against a working one, and the result is read from the service with the
 * learner's token as well as from the screen. One way adds a second device on the same cloud to
 * see that old data doesn't return.
 */
import assert from 'node:assert/strict';
import { openPhone, type Phone } from './phone';
import { way } from './way';

const openSettings = async (phone: Phone) => {
  await phone.page.getByRole('tab', { name: 'Settings' }).click();
  await phone.see('Change Difficulty Level');
};

/** Keeps a finger on the button until the app says that it has understood. */
const holdUntil = async (phone: Phone, button: string, text: string | RegExp) => {
  // The dialog's button can have the same name as the row behind it, so the last match is taken.
  const place = phone.page.getByRole('button', { name: button }).last();
  await place.hover();
  await phone.page.mouse.down();
  await phone.see(text);
  // The button is let go only after the text has appeared, so the hold lasts as long as the app
  // demands.
  await phone.page.mouse.up();
};

way('Suspended flashcards stay away until the learner wants them back', async (phone) => {
  await phone.startAsLearner({ appPreferences: { hasCompletedReviewOnboarding: true } });
  await openSettings(phone);
  await phone.tap('Suspend All Flashcards');
  await phone.see('Flashcards suspended successfully');
  await phone.pressBack();
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  await phone.see('Your flashcards are suspended');
  await phone.tap('Open Settings');
  await phone.tap('Unsuspend Flashcards');
  // The row changes its name back, which shows that the cards are active before the way returns to
  // the home screen.
  await phone.see('Suspend All Flashcards');
  await phone.pressBack();
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  await phone.see(/^Review \d+ Flashcards/);
});

way(
  'A language is reset by whoever holds the button, and only when the service is there',
  async (phone) => {
    const pair = 'en-US_de-DE';
    const { token } = await phone.startAsLearner({ pair });
    // Asks the service itself, because the screen alone wouldn't tell whether the data is really
    // gone.
    const readLevel = async () =>
      (await phone.cloud.call(`/api/v1/${pair}/preferences`, { token })).body.data.userLevel;
    await openSettings(phone);
    await phone.tap('Reset All Data');
    await phone.tap(/I understand that once data/);
    // A short click must do nothing but explain that the button has to be held.
    await phone.page.getByRole('button', { name: 'Reset All Data' }).last().click();
    await phone.see('Hold down the button for 3 sec to delete your data');

    await phone.control({ failingPaths: [{ path: '/user/resetdata', status: 500 }] });
    await holdUntil(phone, 'Reset All Data', /^Sorry, we couldn't do that/);
    // After the failed reset the level is still 1. Only the successful one below brings it to 0,
    // together with the question asked of new learners.
    assert.equal(await readLevel(), 1);

    await phone.control({ failingPaths: [] });
    await holdUntil(phone, 'Reset All Data', 'Do you already know any German?');
    assert.equal(await readLevel(), 0);
  },
);

way('What was reset on one device does not come back with another', async (phone) => {
  const pair = 'en-US_de-DE';
  // Takes the current day in UTC and reads it as three in the morning local time, since a date
  // string without a zone is local.
  const dailyStreakDate = new Date(`${new Date().toISOString().slice(0, 10)}T03:00:00`);
  const learner = await phone.startAsLearner({
    pair,
    streak: { currentStreak: 5, maxStreak: 8, dailyStreakDate: dailyStreakDate.toISOString() },
  });
  await phone.page.getByLabel('Streak: 5').waitFor();
  // A second device with its own storage, joined to the first only through the shared cloud.
  const tablet = await openPhone(phone.context.browser()!, phone.cloud);
  try {
    await tablet.startAs(learner);
    await tablet.page.getByLabel('Streak: 5').waitFor();
    // The tablet is closed during the reset, so it still remembers a streak of 5 when it starts
    // again.
    await tablet.close();

    await openSettings(phone);
    await phone.tap('Reset All Data');
    await phone.tap(/I understand that once data/);
    await holdUntil(phone, 'Reset All Data', 'Do you already know any German?');
    await tablet.start();
    await tablet.tap('Not much');
    await tablet.page.getByLabel('Streak: 0').waitFor();
  } finally {
    // Runs after a failed step too, so the second device is never left open.
    await tablet.context.close();
  }
  // The tablet has been online again by now. Had it sent its old streak, the service would show it
  // here in place of the two zeros.
  const { body } = await phone.cloud.call(`/api/v1/${pair}/user/progress`, {
    token: learner.token,
  });
  assert.deepEqual([body.data.currentStreak, body.data.maxStreak], [0, 0]);
});

way('A deleted account is gone, and there is no way back once it is on its way', async (phone) => {
  const { token } = await phone.startAsLearner();
  await openSettings(phone);
  await phone.tap('Delete Account');
  await phone.page.getByRole('checkbox').click();
  // The first attempt fails, and the account must still be usable for the second one.
  await phone.control({ failingPaths: [{ path: '/user/delete_account', status: 500 }] });
  await holdUntil(phone, 'Hold to Delete Account', 'Process Failed');
  await phone.tap('Go Back to Settings');

  // The delay of a second keeps the waiting message up long enough for the back press to fall into
  // the deletion.
  await phone.control({ failingPaths: [], delayMs: 1000 });
  await phone.tap('Delete Account');
  await phone.page.getByRole('checkbox').click();
  await holdUntil(phone, 'Hold to Delete Account', 'Please wait while we are deleting');
  // From here on, going back is ignored: each press is followed by the next message of the
  // deletion and not by the settings.
  await phone.pressBack();
  await phone.see('Your account was deleted');
  await phone.pressBack();
  await phone.see('Redirecting you to sign up screen');
  await phone.seeWelcome();
  // The old token is refused with 401, so the account is gone from the service and not just from
  // the phone.
  assert.equal((await phone.cloud.call('/api/v1/preferences', { token })).status, 401);
});

way('A profile picture shows at once and after a restart, and to nobody else', async (phone) => {
  const { page } = phone;
  const photo = page.getByRole('button', { name: 'Profile picture' }).locator('img');
  const openProfile = async () => {
    await page.getByRole('tab', { name: 'Profile' }).click();
    await phone.see('Your Progress');
  };
  await phone.startAsLearner();
  await openProfile();
  // The wait has to begin before the click that opens the chooser, or the event could be missed.
  // It is awaited only when the file is handed over.
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Profile picture' }).click();
  await phone.tap('Choose from your library');
  await (await choosing).setFiles('src/images/graphics/reset_data.png');
  await phone.tap('Looks good!');
  await photo.waitFor();
  // After a new start the picture can't come from the memory of the running app.
  await phone.start();
  await openProfile();
  await photo.waitFor();

  await phone.pressBack();
  await openSettings(phone);
  await phone.tap('Log out');
  await phone.seeWelcome();
  // Another learner on the same phone must not see the picture of the one who has logged out.
  await phone.startAsLearner();
  await openProfile();
  assert.equal(await photo.count(), 0);
});
