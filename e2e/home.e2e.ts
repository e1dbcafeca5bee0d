/*
 * Checks that the home screen moves an often opened feature to the front and keeps a dismissed
 * card away, both after a restart.
 */
import assert from 'node:assert/strict';
import { way } from './way';

way('Home remembers what a learner opens often and has dismissed', async (phone) => {
  const tiles = phone.page.getByText(/^(Live Coaching|Quick Chats|Word Game|Grammar Guide)$/);
  await phone.startAsLearner();
  await phone.see('Live Coaching');
  assert.equal(await tiles.first().textContent(), 'Live Coaching');
  for (let visit = 0; visit < 3; visit++) {
    await phone.tap('Grammar Guide');
    // Until the tab is hidden, seeHome could be satisfied by the home screen that is only about to
    // be left.
    await phone.page.getByRole('tab', { name: 'Home' }).waitFor({ state: 'hidden' });
    await phone.pressBack();
    await phone.seeHome();
  }
  await phone.page.getByLabel('Dismiss').click();
  await phone.see('Jumpstart your learning with everyday conversations');

  await phone.start();
  await phone.see('Jumpstart your learning with everyday conversations');
  assert.equal(await tiles.first().textContent(), 'Grammar Guide');
});
