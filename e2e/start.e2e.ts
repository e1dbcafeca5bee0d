/*
 * Checks what a learner meets when the app opens: the splash while answers are slow, a light
 * welcome page, and a language that is taken away and given back while the app is open. The
 * simulated cloud is steered through `control`, and the page is then watched for the result.
 */
import assert from 'node:assert/strict';
import type { Response } from 'playwright-core';
import { way } from './way';

way('A first start shows the splash, then the welcome page', async (phone) => {
  await phone.control({ delayMs: 1000 });
  await phone.start();
  await phone.page.locator('#root svg').first().waitFor();
  await phone.seeWelcome();
});

way('The welcome page brings no animations, and few pictures', async (phone) => {
  const answers: Response[] = [];
  // Listening starts before the app does, or the first answers would be missed.
  phone.page.on('response', (answer) => answers.push(answer));
  await phone.start();
  await phone.seeWelcome();
  const bodiesOf = (type: string) =>
    Promise.all(
      answers.filter((answer) => answer.request().resourceType() === type).map((it) => it.body()),
    );
  const scripts = Buffer.concat(await bodiesOf('script'));
  // Without the length check, an empty buffer would pass the search too.
  assert.ok(scripts.length > 0 && !scripts.includes('nm:"building_something"'));
  assert.ok(Buffer.concat(await bodiesOf('image')).length < 200_000);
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
