/*
 * Runs the axe accessibility checker on the main screens, a dialog and a review card, and expects
 * no serious fault on any of them. The checker is read from its package as text and run inside the
 * page. Each screen is opened, awaited by its heading and given time to settle before it is
 * judged.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { AxeResults } from 'axe-core';
import type { Phone } from './phone';
import { way } from './way';

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** What would stop a learner who hears the screen; its colours are the designers'. */
const findFaults = async ({ page }: Phone) => {
  // The source is wrapped in a function to keep its variables out of the page, and is skipped
  // where the checker is already loaded.
  await page.evaluate(`window.axe || (() => { ${axe} })()`);
  const { violations } = (await page.evaluate(
    "axe.run({ resultTypes: ['violations'], rules: { 'color-contrast': { enabled: false } } })",
  )) as AxeResults;
  // Lesser findings are dropped. Each remaining element gets a line with the rule and its markup,
  // so a failure shows where to look.
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
};

way(
  'Main screens and dialogs can be used by ear, in the build that learners get',
  async (phone) => {
    const { page } = phone;
    await phone.startAsLearner({ appPreferences: { hasCompletedReviewOnboarding: true } });
    await phone.seeHome();
    // Test builds give names to elements that have none.
    await phone.context.addInitScript("window.tavrelSettings = { BUILD: '' }");
    // The setting takes effect only in pages loaded after it was added, so the app is started a
    // second time.
    await phone.start();
    await phone.seeHome();

    const openTab = (name: string) => page.getByRole('tab', { name }).click();
    // Home is already open for the first entry. The last two start the app again, which gets them
    // out of the reminder dialog opened before.
    const steps: [heading: string, open: () => Promise<unknown>][] = [
      ['Next Lesson', async () => {}],
      ['Settings', () => openTab('Settings')],
      ['Set yourself up for success', () => phone.tap(/^Get Reminders to Learn/)],
      ['Your Progress', () => phone.start().then(() => openTab('Profile'))],
      ['Words', () => phone.start().then(() => phone.tap(/^Words$/))],
    ];
    for (const [heading, open] of steps) {
      await open();
      await page.getByRole('heading', { name: heading }).first().waitFor();
      // What still moves has no colours or sizes of its own yet.
      await page.waitForTimeout(700);
      // The heading stands on both sides so that a failure names the screen it belongs to.
      assert.deepEqual([heading, await findFaults(phone)], [heading, []]);
    }
    await phone.start();
    await phone.tap('Review Flashcards');
    await phone.tap(/^Review \d+ Flashcards/);
    await phone.see('See Answer');
    assert.deepEqual(await findFaults(phone), []);
  },
);
