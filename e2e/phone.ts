import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { LanguagePairCode, UserLanguagePreferences, UserPreferences } from '@tavrel/models';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { findBrowser } from '../dev/browser.mjs';
import type { ControlState } from '../dev/local-cloud/control';
import type { TestCloud } from '../dev/local-cloud/testCloud';
import { getJoinGameQuestCurrentMonthValue } from '../src/features/word-game/gameQuestMonth';
import type { RouteName } from '../src/navigation/routeNames';
import type { UserLanguageProgress } from '../src/state/userProgress';

const RESULTS = path.join(__dirname, '..', 'test-results');
/** The heading of the card that celebrates new badges, unless another card lies above it. */
export const CELEBRATION = ':text("Achievement Earned!"):not([inert] *)';
const PASSWORD = 'correct horse';
const BROWSER_ARGUMENTS = [
  '--no-sandbox',
  '--autoplay-policy=no-user-gesture-required',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  // Without a graphics card Chromium draws rounded corners and blurs wrongly unless told to do this.
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
];

export const launchBrowser = () =>
  chromium.launch({
    executablePath: findBrowser(),
    args: BROWSER_ARGUMENTS,
  });

/** Waits in line behind the app's own writes: whoever closes an app by hand is no faster. */
const KEEP_STATE = `(async () => {
  for (let round = 0; round < 4; round++) {
    await new Promise((resolve) => setTimeout(resolve, 250));
    const database = await new Promise((resolve, reject) => {
      const opening = indexedDB.open('tavrel-state');
      opening.onsuccess = () => resolve(opening.result);
      opening.onerror = () => reject(opening.error);
    });
    await new Promise((resolve) => {
      const transaction = database.transaction('items', 'readwrite');
      transaction.oncomplete = resolve;
      transaction.objectStore('items').count();
    });
    database.close();
  }
})()`;

type LearnerOptions = {
  pair?: LanguagePairCode;
  preferences?: Partial<UserLanguagePreferences>;
  appPreferences?: Partial<UserPreferences>;
  streak?: Pick<UserLanguageProgress, 'currentStreak' | 'dailyStreakDate' | 'maxStreak'>;
};

/** A phone with the app on it, and the cloud that it talks to. */
export class Phone {
  readonly log: string[] = [];

  constructor(
    readonly cloud: TestCloud,
    readonly context: BrowserContext,
    readonly page: Page,
  ) {
    page.on('console', (message) => this.log.push(`[${message.type()}] ${message.text()}`));
    page.on('pageerror', (error) => this.log.push(`[uncaught] ${error.stack ?? error}`));
  }

  /** Starts the app, opened by a link where one is given. */
  async start(link?: string) {
    if (this.page.url() !== 'about:blank') await this.page.evaluate(KEEP_STATE);
    await this.page.goto(`${this.cloud.url}/${link ? `?link=${encodeURIComponent(link)}` : ''}`);
  }

  async close() {
    await this.page.evaluate(KEEP_STATE);
    await this.page.goto('about:blank');
  }

  /** Starts the app at another time. The app that was open never sees the clock jump. */
  async startAt(time: number | string) {
    if (this.page.url() !== 'about:blank') await this.close();
    await this.page.clock.setSystemTime(new Date(time));
    await this.start();
  }

  /** The log-in link of test builds stands in for the sign-in pages. */
  async signIn(email: string) {
    await this.openLink(`tavrelombrin://log-in?username=${email}&password=${PASSWORD}`);
  }

  /** From the welcome page through the hosted one, as a learner does it. */
  async signUp(email: string) {
    await this.tap('Sign Up');
    const page = this.page.frameLocator('iframe');
    await page.getByLabel('First name').fill('Ada');
    await page.getByLabel('Email').fill(email);
    await page.getByLabel(/Password/).fill(PASSWORD);
    await page.getByRole('button', { name: 'Sign up' }).click();
    await this.see('Select a language to learn');
  }

  /** A new learner who has chosen a language and a level, and isn't signed in yet. */
  async createLearner({
    pair = 'en-US_es-MX',
    preferences,
    appPreferences,
    streak,
  }: LearnerOptions = {}) {
    const learner = await this.cloud.signUp(undefined, PASSWORD);
    const { id, session, token } = learner;
    const call = (to: string, prefs: object) =>
      this.cloud.call(`/api/v1${to}`, { token, body: { prefs } });
    // In the first half of a month the home screen would ask whoever hasn't answered yet.
    await this.cloud.call(`/cloud/documents/user-app-data/${id}`, {
      method: 'PATCH',
      token: session,
      body: { merge: { skippedGameQuestMonths: [getJoinGameQuestCurrentMonthValue()] } },
    });
    await call('/preferences', {
      currentUserLanguageCode: pair,
      everUsedUserLanguageCodes: [pair],
      ...appPreferences,
    });
    await call(`/${pair}/preferences`, { userLevel: 1, userLevelPronunciation: 3, ...preferences });
    if (streak) await this.cloud.call(`/api/v1/${pair}/user/progress`, { token, body: streak });
    return learner;
  }

  async startAsLearner(options?: LearnerOptions) {
    const learner = await this.createLearner(options);
    await this.startAs(learner);
    return learner;
  }

  async startAs({ email }: { email: string }) {
    await this.start();
    await this.page.waitForFunction('window.phone?.openLink');
    await this.signIn(email);
  }

  openLink(link: string) {
    return this.page.evaluate(`phone.openLink(${JSON.stringify(link)})`);
  }

  openScreen(name: RouteName, params?: object) {
    return this.page.evaluate(
      `phone.openScreen(${JSON.stringify([name, params ?? {}]).slice(1, -1)})`,
    );
  }

  pressBack() {
    return this.page.evaluate('phone.pressBack()');
  }

  /** Turns the switches of the cloud's control page. */
  async control(change: Partial<ControlState>) {
    await this.cloud.call('/control/state', { method: 'PATCH', body: change });
  }

  see(text: string | RegExp) {
    return this.page.getByText(text).first().waitFor();
  }

  gone(text: string | RegExp) {
    return this.page.getByText(text).first().waitFor({ state: 'hidden' });
  }

  tap(text: string | RegExp) {
    return this.page.getByText(text).last().click();
  }

  /** Slides the row with this text open. */
  async dragAside(text: string) {
    const { mouse } = this.page;
    const row = this.page.getByText(text, { exact: true }).last();
    await row.scrollIntoViewIfNeeded();
    const place = (await row.boundingBox())!;
    await mouse.move(place.x + 5, place.y + 5);
    await mouse.down();
    await mouse.move(place.x + 150, place.y + 5, { steps: 8 });
    await mouse.up();
  }

  async answerCard(answer: 'Correct' | 'Incorrect') {
    const button = this.page.getByLabel(answer, { exact: true });
    const turn = this.page.getByText('See Answer').last();
    await turn.click();
    // A tap that comes while the card before is still leaving turns nothing.
    for (let tries = 0; tries < 6; tries++) {
      await button.waitFor({ timeout: 5000 }).catch(() => {});
      if (await button.isVisible()) break;
      await turn.click({ timeout: 5000 }).catch(() => {});
    }
    await button.click();
  }

  seeHome() {
    return this.page.getByRole('tab', { name: 'Home' }).waitFor();
  }

  seeWelcome() {
    return this.see('Sign Up');
  }

  async keepTraces(name: string) {
    const file = path.join(RESULTS, name.replace(/\W+/g, '-').toLowerCase());
    mkdirSync(RESULTS, { recursive: true });
    writeFileSync(`${file}.log`, this.log.join('\n'));
    await this.page.screenshot({ path: `${file}.png` });
    console.error(`See ${file}.png and .log`);
  }
}

/** One more tab in the phone's browser. */
export const openTab = async (cloud: TestCloud, context: BrowserContext) => {
  const page = await context.newPage();
  // Badges may arrive at any time: on ways that are about something else, whatever is next waits.
  // Another card may open above them meanwhile: then that one is first.
  const close = () =>
    page
      .getByText('Great!')
      .click({ timeout: 2000 })
      .catch(() => undefined);
  await page.addLocatorHandler(page.locator(CELEBRATION), close, { noWaitAfter: true });
  return new Phone(cloud, context, page);
};

/** A phone of its own, on which the app was never opened. */
export const openPhone = async (browser: Browser, cloud: TestCloud) => {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
  });
  await context.addInitScript("window.tavrelSettings = { BUILD: 'TEST' }");
  // A machine that builds and tests at once may take long over a single screen.
  context.setDefaultTimeout(60_000);
  return openTab(cloud, context);
};
