/*
 * Covers choosing a language under bad conditions: a network that fails, is slow or stays away,
 * and a current language that is disabled or was never set. Going offline cuts off the browser
 * itself, while the control switches change how the cloud answers. A language without a level
 * leads through the question in chooseNewLanguage, and one that has a level leads straight home.
 */
import type { Phone } from './phone';
import { way } from './way';

const chooseNewLanguage = async (phone: Phone, language: string) => {
  await phone.tap(language);
  await phone.see(`Do you already know any ${language}?`);
  await phone.tap('Not much');
};

way('The network fails while the first language is saved, and comes back', async (phone) => {
  await phone.start();
  await phone.signUp('ada@example.com');
  await chooseNewLanguage(phone, 'Italian');
  await phone.tap('Skip');
  await phone.see(/We are crafting/);
  // Cut off only now, because signing up and choosing the language need the network.
  await phone.context.setOffline(true);
  await phone.see('Try Again');
  await phone.context.setOffline(false);
  await phone.tap('Try Again');
  await phone.seeHome();
});

way('Whoever lost their language chooses another one on a slow network', async (phone) => {
  await phone.startAsLearner({ pair: 'en-US_de-DE' });
  await phone.seeHome();
  await phone.control({ disabledPairs: ['en-US_de-DE'] });
  await phone.tap('Choose language');
  await phone.see('Select a language to learn');
  await phone.control({ disabledPairs: ['en-US_de-DE'], delayMs: 2500 });
  await chooseNewLanguage(phone, 'Italian');
  await phone.seeHome();
  await phone.see(/Italian/);
});

way('The network stays away: two retries, then only the way out', async (phone) => {
  const retry = phone.page.getByText('Try Again');
  // Installed before the app starts, so that the timers it sets can be moved forward below.
  await phone.page.clock.install();
  await phone.start();
  await phone.signUp('ada@example.com');
  await chooseNewLanguage(phone, 'Italian');
  await phone.tap('Skip');
  await phone.see(/We are crafting/);
  await phone.context.setOffline(true);
  await retry.waitFor();
  // Fires whatever falls due within fifteen seconds, without spending that time.
  await phone.page.clock.runFor(15_000);
  // Each click waits until the button is there and can be used, so the second one belongs to the
  // next failure. After it the button must not return.
  await retry.click();
  await retry.click();
  await retry.waitFor({ state: 'hidden' });
  await phone.tap('Cancel');
  await phone.context.setOffline(false);
  await chooseNewLanguage(phone, 'German');
});

way('Whoever has no current language returns to one they know', async (phone) => {
  // Signs up directly, because createLearner would set a current language.
  const { email, token } = await phone.cloud.signUp(undefined, 'correct horse');
  const change = (to: string, prefs: object) =>
    phone.cloud.call(`/api/v1${to}`, { token, body: { prefs } });
  await change('/preferences', { everUsedUserLanguageCodes: ['en-US_fr-FR'] });
  // The level is what lets the tap on French lead home without a question.
  await change('/en-US_fr-FR/preferences', { userLevel: 1 });
  await phone.start();
  await phone.seeWelcome();
  await phone.signIn(email);
  await phone.see('Select a language to learn');
  await phone.control({ delayMs: 1000 });
  await phone.tap('French');
  await phone.seeHome();
});

way('Whoever lost their language returns to one that never had a level', async (phone) => {
  // These preferences are spread over the defaults of createLearner, so Italian counts as used
  // although no level was ever saved for it. That is why the question still appears below.
  await phone.startAsLearner({
    pair: 'en-US_de-DE',
    appPreferences: { everUsedUserLanguageCodes: ['en-US_de-DE', 'en-US_it-IT'] },
  });
  await phone.seeHome();
  await phone.control({ disabledPairs: ['en-US_de-DE'], delayMs: 1000 });
  await phone.tap('Choose language');
  await phone.tap('Italian');
  await phone.see('Do you already know any Italian?');
  await phone.tap('Not much');
  await phone.seeHome();
});
