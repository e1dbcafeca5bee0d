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
    phone.log.length = 0;
    await phone.openScreen('ComponentCatalogue');
    const list = page.getByRole('heading', { name: 'Common', exact: true }).locator('xpath=../..');
    await list.waitFor();
    assert.equal(await list.getByRole('heading').count(), 12);
    const stories = list.getByRole('button');
    const count = await stories.count();
    for (let index = 0; index < count; index += 1) {
      const name = await stories.nth(index).innerText();
      await press(stories.nth(index));
      const back = page.getByLabel(`Back, ${name}`, { exact: true }).first();
      await back.waitFor();
      const opener = page.getByText('Open Modal');
      if (await opener.isVisible()) await press(opener);
      if (name === 'Image Checker') await phone.see('All checks completed!');
      await page.evaluate('phone.closeModals()');
      await press(back);
      await stories.first().waitFor();
    }
    assert.deepEqual(
      phone.log.filter((line) => /^\[(uncaught|error)\]/.test(line)),
      [],
    );
  },
);
