/*
 * Walks through the component catalogue story by story, opening modals where there are any, and
 * then fails on errors the page has logged. A second test uses an injected session of four cards
 * to reach two modals that depend on a run of answers.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { way } from './way';

/** At once: there are many, and a finger's way to each takes a while. */
const press = (button: Locator) => button.dispatchEvent('click');

way(
  'The catalogue shows every component and opens every modal, without a script error',
  async (phone) => {
    const { page } = phone;
    await phone.startAsLearner();
    await phone.seeHome();
    // Drops what was logged during the start, so that the check at the end sees only lines from
    // the catalogue.
    phone.log.length = 0;
    await phone.openScreen('ComponentCatalogue');
    // Climbs two elements from one heading to the list that holds all the groups.
    const list = page.getByRole('heading', { name: 'Common', exact: true }).locator('xpath=../..');
    await list.waitFor();
    assert.equal(await list.getByRole('heading').count(), 12);
    const stories = list.getByRole('button');
    const count = await stories.count();
    // The exact numbers guard against a story that silently drops out; adding or removing one
    // means changing them.
    assert.equal(count, 86);
    for (let index = 0; index < count; index += 1) {
      const name = await stories.nth(index).innerText();
      await press(stories.nth(index));
      const back = page.getByLabel(`Back, ${name}`, { exact: true }).first();
      await back.waitFor();
      const opener = page.getByText('Open Modal');
      // Not each story has a modal, so this looks once and doesn't wait.
      if (await opener.isVisible()) await press(opener);
      if (name === 'Image Checker') await phone.see('All checks completed!');
      await page.evaluate('phone.closeModals()');
      await press(back);
      // The first modal of its kind is fetched, and may open only now.
      for (let tries = 0; tries < 50 && !(await stories.first().isVisible()); tries += 1) {
        // Tried up to 50 times, 100 ms apart, so a late modal has about five seconds to turn up
        // and be closed.
        await page.evaluate('phone.closeModals()');
        await page.waitForTimeout(100);
      }
      await stories.first().waitFor();
    }
    assert.deepEqual(
      phone.log.filter((line) => /^\[(uncaught|error)\]/.test(line)),
      [],
    );
  },
);

way('Four test cards bring up both encouraging modals of a review', async (phone) => {
  await phone.startAsLearner({
    pair: 'en-US_de-DE',
    appPreferences: { hasCompletedReviewOnboarding: true },
  });
  await phone.seeHome();
  await phone.openScreen('Settings');
  // The wait begins before the tap, or a quick response could be missed.
  const cards = phone.page.waitForResponse(/testReviewSessions/);
  await phone.tap('Inject Minimal Pair Modals Review Session');
  await (await cards).finished();
  await phone.page.waitForTimeout(500);
  await phone.openScreen('Review');
  await phone.tap('Review 4 Flashcards');
  await phone.answerCard('Incorrect');
  await phone.see('Keep going!');
  await phone.tap('Practice next flashcard');
  // With the miss before and the one after, that makes five answers for four cards, so one card is
  // asked again.
  for (let card = 0; card < 3; card += 1) await phone.answerCard('Correct');
  await phone.see("You're doing great!");
  await phone.tap('Review flashcards');
  await phone.answerCard('Correct');
  await phone.see('Review Session Accuracy');
});
