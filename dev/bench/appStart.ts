import type { Browser, BrowserContext } from 'playwright-core';
import { launchBrowser, openPhone } from '../../e2e/phone';
import { build, buildWhenChanged } from '../build.mjs';
import { TestCloud } from '../local-cloud/testCloud';

const ROUNDS = 9;
const MAX_TIME_RATIO = 1.5;
const MAX_SIZE_RATIO = 4;
const EMPTY_APP = 'dist/empty-app';

type Start = {
  /** Milliseconds from opening the address until the screen is there. */
  time: number;
  /** Bytes of scripts that came over the line by then. */
  size: number;
};

/** Opens the address like a browser that was never there. */
const start = async (context: BrowserContext, url: string, screen: string): Promise<Start> => {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  const scripts = new Set<string>();
  let size = 0;
  devTools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) size += encodedDataLength;
  });
  await devTools.send('Network.enable');
  await devTools.send('Network.setCacheDisabled', { cacheDisabled: true });
  await page.goto(url, { waitUntil: 'commit' });
  const seen = await page.waitForFunction(
    (selector) => document.querySelector(selector) && performance.now(),
    screen,
    { polling: 'raf' },
  );
  const time = Number(await seen.jsonValue());
  await page.close();
  return { time, size };
};

/** In turns, so that whatever else the machine does slows down both. */
const measureStarts = async (browser: Browser) => {
  const cloud = await new TestCloud().start();
  const emptyCloud = await new TestCloud({ TAVREL_APP: EMPTY_APP }).start();
  const phone = await openPhone(browser, cloud);
  try {
    await phone.startAsLearner();
    await phone.seeHome();
    await phone.start();
    await phone.seeHome();
    await phone.page.close();
    const home: Start[] = [];
    const empty: Start[] = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      empty.push(await start(phone.context, emptyCloud.url, '#root [dir=auto]'));
      home.push(await start(phone.context, cloud.url, '[role=tab]'));
    }
    const fastest = (starts: Start[]) => starts.reduce((a, b) => (a.time <= b.time ? a : b));
    return { home: fastest(home), empty: fastest(empty) };
  } finally {
    await phone.context.close();
    await Promise.all([cloud.remove(), emptyCloud.remove()]);
  }
};

/** How long a learner waits for Home, and for how much, against an app that only shows a word. */
export const appStart = async () => {
  buildWhenChanged();
  build('dev/bench/emptyApp', EMPTY_APP);
  const browser = await launchBrowser();
  const { home, empty } = await measureStarts(browser).finally(() => browser.close());
  const time = home.time / empty.time;
  const size = home.size / empty.size;
  const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`;
  return {
    isGood: time <= MAX_TIME_RATIO && size <= MAX_SIZE_RATIO,
    result:
      `Home in ${home.time.toFixed()} ms, an empty app in ${empty.time.toFixed()} ms: ` +
      `${time.toFixed(2)} times (at most ${MAX_TIME_RATIO}); ` +
      `compressed scripts ${kilobytes(home.size)} and ${kilobytes(empty.size)}: ` +
      `${size.toFixed(2)} times (at most ${MAX_SIZE_RATIO})`,
  };
};
