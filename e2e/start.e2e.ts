import { way } from './way';

way('A first start shows the splash, then the welcome page', async (phone) => {
  await phone.control({ delayMs: 1000 });
  await phone.start();
  await phone.page.locator('#root svg').first().waitFor();
  await phone.seeWelcome();
});

way('A learner with a language and a level comes home, also after a restart', async (phone) => {
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.start();
  await phone.seeHome();
});

way("The learner's language is switched off and on again", async (phone) => {
  await phone.startAsLearner({ pair: 'en-US_de-DE' });
  await phone.seeHome();
  await phone.control({ disabledPairs: ['en-US_de-DE'] });
  await phone.see('Sorry, there is a short delay.');
  await phone.see(/^German is currently being updated/);
  await phone.control({ disabledPairs: [] });
  await phone.seeHome();
});
