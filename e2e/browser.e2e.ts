import assert from 'node:assert/strict';
import { way } from './way';

way("The browser's back button leaves neither an open dialog nor the app", async (phone) => {
  const { page } = phone;
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.start('tavrelombrin://grammar');
  await phone.see('Grammar Articles');
  // The link has done its work: a reload must not open it again.
  assert.equal(new URL(page.url()).search, '');
  await page.goBack();
  await phone.seeHome();

  await page.getByLabel('Streak: 0').click();
  const dialog = page.getByRole('dialog', { name: 'Daily Streak' });
  await dialog.waitFor();
  await page.goBack();
  await page.waitForTimeout(500);
  assert.equal(await dialog.isVisible(), true);
  // The keyboard stays in the dialog too.
  for (let key = 0; key < 5; key++) await page.keyboard.press('Tab');
  assert.equal(await page.getByRole('tab').count(), 0);
  await dialog.getByRole('button', { name: 'Close' }).click();
  await phone.seeHome();
});
