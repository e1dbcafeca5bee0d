/*
 * Walks through the life of an account in a real browser: leaving, renewing a token, and signing
 * in. Each way acts as a user would and then looks at what shows on the screen, what the browser
 * has stored, or what was sent to the cloud. Where something must be absent, a check for something
 * present comes first, so that an empty reading cannot pass.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

// Asks the service for something.
const ASKING_LINK = 'tavrelombrin://everyDayTopics';

/** All that the browser keeps of the app, as one text. */
const readStorage = (phone: Phone): Promise<string> =>
  phone.page.evaluate(`(async () => {
    const answer = (request) => new Promise((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
    const kept = [{ ...localStorage }];
    for (const { name } of await indexedDB.databases()) {
      const database = await answer(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        kept.push(await answer(database.transaction(store).objectStore(store).getAll()));
      }
      database.close();
    }
    return JSON.stringify(kept);
  })()`);

way('One learner leaves, another signs up: nothing of the first is left', async (phone) => {
  const first = await phone.startAsLearner();
  await phone.seeHome();
  // Proves that `readStorage` does see the learner, without which the last check would mean
  // nothing.
  assert.match(await readStorage(phone), new RegExp(first.email));

  // Deleted directly at the cloud, so the app does not know yet. The link then makes it ask the
  // service with a token of a learner who is gone, and it must fall back to the welcome screen.
  await phone.cloud.call('/api/v1/user/delete_account', { token: first.token, body: {} });
  await phone.openLink(ASKING_LINK);
  await phone.seeWelcome();
  await phone.signUp('ben@example.com');
  const kept = await readStorage(phone);
  assert.match(kept, /ben@example\.com/);
  assert.doesNotMatch(kept, new RegExp(`${first.email}|${first.id}`));
});

way('An expired token is renewed once, unseen, and no secret is written down', async (phone) => {
  const { clock } = phone.page;
  // Installed before the app starts, so that the app's timers run on this clock.
  await clock.install();
  const learner = await phone.startAsLearner();
  await phone.seeHome();
  const asked: string[] = [];
  // Listens from here on, so the token request of the first sign-in is not counted.
  phone.page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  // An hour and one second ahead.
  await phone.startAt(Date.now() + 3_601_000);
  await phone.seeHome();
  assert.equal(asked.filter((path) => path === '/oauth/token').length, 1);

  // Long enough for everything that waits to be uploaded.
  await clock.runFor(31_000);
  // The clock above fires the app's timers at once, but the requests they send need real time to
  // arrive.
  await phone.page.waitForTimeout(1000);
  const { events } = (await phone.cloud.call('/control/events')).body;
  const written = JSON.stringify(events) + phone.log.join('\n');
  assert.match(written, new RegExp(learner.email));
  assert.match(written, /Application Opened/);
  // Looks for the test password, plain and as an address writes it, for a password form field, and
  // for "eyJ", with which a JWT begins because its JSON header starts with a brace and a quote.
  assert.doesNotMatch(written, /correct horse|correct%20horse|password=|eyJ[\w-]{10}/);
});

way('Signing in begins in the first field, and leaves the back button as it was', async (phone) => {
  const { page } = phone;
  const { email } = await phone.createLearner();
  await phone.start();
  const form = page.frameLocator('iframe');
  const field = form.getByLabel('Email');
  await phone.tap('Log In');
  // Waits for one element that is both the Email field and the focused one.
  await field.and(form.locator(':focus')).waitFor();
  await page.goBack();
  await field.waitFor({ state: 'detached' });

  await phone.tap('Log In');
  await field.and(form.locator(':focus')).waitFor();
  // Types into whatever has the focus, so the address lands in the field only if the focus is
  // real.
  await page.keyboard.type(email);
  const logIn = async (password: string) => {
    await form.getByLabel('Password').fill(password);
    await form.getByRole('button', { name: 'Log in' }).click();
  };
  await logIn('wrong horse');
  await form.getByText('Wrong email or password.').waitFor();
  // Fills in the password alone: the email must have outlived the refusal.
  await logIn('correct horse');
  await phone.seeHome();
  await phone.openLink('tavrelombrin://grammar');
  await phone.see('Grammar Articles');
  // One step back from the article list must reach home, so signing in may not leave entries of
  // its own in the history.
  await page.goBack();
  await phone.seeHome();
});
