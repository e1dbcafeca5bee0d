/*
 * Follows what the home screen offers as time passes: the word of the day, the news behind the
 * bell and the next section of guided learning. None of the ways waits for real days: the first
 * sets the page's clock, the second moves the sign-up back, and the third reports tasks to the
 * cloud before the app starts.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

const PAIR = 'en-US_de-DE';

way('The word of the day is guessed today and answered tomorrow', async (phone) => {
  const banner = /Word of the Day/;
  const restartAt = async (time: string) => {
    await phone.startAt(time);
    // The goals show that home has loaded. The count of banners below doesn't wait, so on an empty
    // page it would be zero for the wrong reason.
    await phone.see(/^0 of \d goals completed$/);
  };
  await phone.page.clock.install({ time: new Date('2024-05-22T20:00:00') });
  await phone.startAsLearner({ pair: PAIR });
  await phone.tap(banner);
  await phone.see("Today's Word Of The Day");
  await phone.page.getByRole('radio').nth(1).click();
  await phone.tap('Submit Answer');
  await phone.see('Come back tomorrow to find out the results.');
  await phone.gone(banner);

  // At five to two it is still the day of the guess, and ten minutes later the answer is there.
  await restartAt('2024-05-23T01:55:00');
  assert.equal(await phone.page.getByText(banner).count(), 0);
  await restartAt('2024-05-23T02:05:00');
  await phone.tap(banner);
  await phone.see('Right Answer');
  await phone.see('Your Choice');
});

/** A finger draws the list down and lets it go. */
const pullDown = async ({ context, page }: Phone) => {
  const [x, y] = [180, 300];
  const devTools = await context.newCDPSession(page);
  // Lifting the finger passes no heights, which gives the empty list of points that a touchEnd
  // needs.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ys.map((at) => ({ x, y: at })),
    });
  await touch('touchStart', y);
  // Twelve small moves, from 310 down to 420, make a drag out of what would otherwise be a single
  // jump.
  for (let pulled = 10; pulled <= 120; pulled += 10) await touch('touchMove', y + pulled);
  await touch('touchEnd');
};

way('The bell leads to what is new, and a pull to what is newer', async (phone) => {
  const { id } = await phone.startAsLearner({ pair: PAIR });
  await phone.page.getByLabel('Notifications').click();
  await phone.see('MAR');
  // A request without a body yields null here, which counts as no match.
  await phone.page.waitForRequest(
    (request) => request.postData()?.includes('lastHomeNotificationDate') ?? false,
  );

  // One that nobody can read takes neither the others away nor the app.
  const notifications = JSON.stringify([{ title: 'Broken', description: '', languages: null }]);
  await phone.control({ configuration: { notifications } });
  phone.cloud.moveSignUpBack(id, 10);
  await pullDown(phone);
  // The survey opens in a tab of its own, so the wait for it has to begin before the tap.
  const survey = phone.context.waitForEvent('page');
  await phone.tap('How’s it going so far?');
  await (await survey).getByText('Your first week').waitFor();
  await phone.see('Hooray!');
});

way('Guided learning opens one section after the other', async (phone) => {
  const appPreferences = { isGuidedLearningEnabled: true };
  const { email, token } = await phone.createLearner({ pair: PAIR, appPreferences });
  const tasks = `/api/v1/${PAIR}/guided_learning_tasks`;
  for (const id of ['1-1', '1-2', '1-3', '1-4']) {
    await phone.cloud.call(`${tasks}/${id}`, { token, body: {} });
  }
  await phone.start();
  await phone.page.waitForFunction('window.phone?.openLink');
  await phone.signIn(email);
  await phone.seeHome();
  await phone.openScreen('ComponentCatalogue');
  await phone.tap('GuidedLearningHomeContent');
  // The locator is looked up anew at each use, so the same one serves before and after the section
  // opens.
  const current = phone.page.getByRole('button', { name: /^Introduction/ });
  assert.equal(await current.isDisabled(), true);
  await phone.tap('Ready for the next set of goals?');
  await phone.tap("Let's go");
  // Waits for the offer to go before the button's state is read, because isDisabled doesn't wait
  // for a change.
  await phone.gone('Ready for the next set of goals?');
  assert.equal(await current.isDisabled(), false);
});
