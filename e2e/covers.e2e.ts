/*
 * Switches languages off, puts the service into maintenance and demands an upgrade, checking each
 * time that the matching screen covers the app. The first two covers have to lift once the cause
 * is gone; the last one has to stay.
 */
import assert from 'node:assert/strict';
import { languagePairCodes } from '@tavrel/models';
import { way } from './way';

// Asks the service for something.
const ASKING_LINK = 'tavrelombrin://everyDayTopics';

way('All languages are switched off, then one comes back', async (phone) => {
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.control({ disabledPairs: [...languagePairCodes] });
  await phone.see('Maintenance Downtime');
  await phone.control({
    disabledPairs: languagePairCodes.filter((pair) => pair !== 'en-US_es-MX'),
  });
  await phone.seeHome();
});

way('The service goes down for maintenance and comes back by itself', async (phone) => {
  // Installed before the start, so that the timers of the app run on the clock the test moves.
  await phone.page.clock.install();
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.control({ maintenance: true });
  await phone.openLink(ASKING_LINK);
  await phone.page.clock.runFor(300);
  await phone.see('Maintenance Downtime');
  await phone.pressBack();
  // More than a minute passes with the service still down: neither the back button nor time alone
  // may lift the cover.
  await phone.page.clock.runFor(61_000);
  await phone.see('Maintenance Downtime');
  await phone.control({ maintenance: false });
  await phone.page.clock.runFor(70_000);
  await phone.gone('Maintenance Downtime');
  await phone.seeHome();
});

way('A version that is too old can only be renewed', async (phone) => {
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.control({ forceUpgrade: true });
  await phone.openLink(ASKING_LINK);
  await phone.see('Oooops!');
  await phone.see('Get The Latest');
  await phone.pressBack();
  await phone.page.mouse.click(20, 20);
  // Gives a cover that was wrongly dismissed the time to vanish before the check.
  await phone.page.waitForTimeout(500);
  assert.equal(await phone.page.getByText('Oooops!').isVisible(), true);
});
