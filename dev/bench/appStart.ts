/*
 * Measures how long Home takes to appear in a browser, and compares that with an empty and a bare
 * app opened in the same browser context. Three builds are served by three local clouds, and each
 * address is opened again and again, of which the fastest start counts. The starts are measured
 * without the cache, then with it, then with late answers. The times and script sizes become
 * ratios or differences, and the result is good only if none of them exceeds its limit.
 */
import type { Browser, BrowserContext, CDPSession } from 'playwright-core';
import { launchBrowser, openPhone } from '../../e2e/phone';
import { build, buildWhenChanged } from '../build.mjs';
import { TestCloud } from '../local-cloud/testCloud';

const ROUNDS = 9;
const DELAY_MS = 100;

// What a learner should notice of the start: little more than any app on the same ground takes.
const MAX_TIMES_BARE_APP = 2.2;
/**
 * With answers 100 ms late, this leaves room for two that wait for each other, 200 ms in all, but
 * not for a third.
 */
const MAX_MS_FOR_DELAY = 250;
const MAX_TIMES_EMPTY_SCRIPTS = 4.4;

const EMPTY_APP = 'dist/empty-app';
const BARE_APP = 'dist/bare-app';
/**
 * The first text inside the root shows that the empty or the bare app is there. Home counts as
 * there once a tab exists.
 */
const TEXT = '#root [dir=auto]';
const TAB = '[role=tab]';

type Start = {
  /** Milliseconds from opening the address until the screen is there. */
  time: number;
  /** Bytes of scripts that came over the line by then. */
  size: number;
};

/**
 * The type of a request is known when its response arrives, its full size only when loading has
 * finished, so the request id joins the two. The returned object goes on counting, so read its
 * size late. Call this before opening the address, or early scripts are missed.
 */
const countScripts = async (devTools: CDPSession) => {
  const scripts = new Set<string>();
  const counted = { size: 0 };
  devTools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) counted.size += encodedDataLength;
  });
  await devTools.send('Network.enable');
  return counted;
};

type Visit = { url: string; screen: string; isFirst?: boolean };

/** Opens the address like a browser that was never there, or like one that keeps what it has read. */
const start = async (
  context: BrowserContext,
  { url, screen, isFirst = false }: Visit,
): Promise<Start> => {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  const scripts = await countScripts(devTools);
  if (isFirst) await devTools.send('Network.setCacheDisabled', { cacheDisabled: true });
  // Returns as soon as the page begins to arrive, so that the wait below can watch from the
  // earliest frames.
  await page.goto(url, { waitUntil: 'commit' });
  // The page reads its own clock, which starts with the navigation, so the way back to this
  // process adds nothing to the time. A missing element gives null, and the check runs again in
  // the next frame.
  const seen = await page.waitForFunction(
    (selector) => document.querySelector(selector) && performance.now(),
    screen,
    { polling: 'raf' },
  );
  const time = Number(await seen.jsonValue());
  await page.close();
  return { time, size: scripts.size };
};

/**
 * Other work on the machine can only slow a start down, so the fastest is the least disturbed. A
 * tie keeps the earlier one, and an empty list throws.
 */
const fastest = (starts: Start[]) => starts.reduce((a, b) => (a.time <= b.time ? a : b));

/** In turns, so that whatever else the machine does slows down all of them. */
const measureInTurns = async <Name extends string>(
  context: BrowserContext,
  visits: Record<Name, Visit>,
) => {
  const names = Object.keys(visits) as Name[];
  const starts = Object.fromEntries(names.map((name) => [name, [] as Start[]]));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const name of names) starts[name]!.push(await start(context, visits[name]));
  }
  return Object.fromEntries(names.map((name) => [name, fastest(starts[name]!)])) as Record<
    Name,
    Start
  >;
};

const measureStarts = async (browser: Browser) => {
  const cloud = await new TestCloud().start();
  const emptyCloud = await new TestCloud({ TAVREL_APP: EMPTY_APP }).start();
  const bareCloud = await new TestCloud({ TAVREL_APP: BARE_APP }).start();
  const phone = await openPhone(browser, cloud);
  const { context } = phone;
  try {
    await phone.startAsLearner();
    await phone.seeHome();
    await phone.start();
    await phone.seeHome();
    await phone.page.close();
    const empty = { url: emptyCloud.url, screen: TEXT };
    const bare = { url: bareCloud.url, screen: TEXT };
    const home = { url: cloud.url, screen: TAB };
    const first = await measureInTurns(context, {
      empty: { ...empty, isFirst: true },
      bare: { ...bare, isFirst: true },
      home: { ...home, isFirst: true },
    });
    const returning = await measureInTurns(context, { bare, home });
    // Switched on after the other two measurements, which have to run without the delay.
    await phone.control({ delayMs: DELAY_MS });
    const delayed = await measureInTurns(context, { home });
    return { first, returning, delayed };
  } finally {
    await context.close();
    await Promise.all([cloud.remove(), emptyCloud.remove(), bareCloud.remove()]);
  }
};

type Aim = { name: string; value: number; most: number; unit: string };

/** How long a learner waits for Home, and for how much. */
export const appStart = async () => {
  buildWhenChanged();
  build('dev/bench/emptyApp', EMPTY_APP);
  build('dev/bench/bareApp', BARE_APP);
  const browser = await launchBrowser();
  const { first, returning, delayed } = await measureStarts(browser).finally(() => browser.close());
  const aims: Aim[] = [
    {
      name: `first visit, Home in ${first.home.time.toFixed()} ms`,
      value: first.home.time / first.bare.time,
      most: MAX_TIMES_BARE_APP,
      unit: 'times a bare app',
    },
    {
      name: `returning browser, Home in ${returning.home.time.toFixed()} ms`,
      value: returning.home.time / returning.bare.time,
      most: MAX_TIMES_BARE_APP,
      unit: 'times a bare app',
    },
    {
      name: `answers ${DELAY_MS} ms late, Home`,
      value: delayed.home.time - returning.home.time,
      most: MAX_MS_FOR_DELAY,
      unit: 'ms later',
    },
    {
      name: `scripts before Home, ${Math.round(first.home.size / 1000)} KB`,
      value: first.home.size / first.empty.size,
      most: MAX_TIMES_EMPTY_SCRIPTS,
      unit: 'times an empty app',
    },
  ];
  return {
    isGood: aims.every(({ value, most }) => value <= most),
    result: aims
      .map(({ name, value, most, unit }) => {
        // Only the shown number is rounded, not the one compared: 2.204 reads as 2.20 and is still
        // SLOW at a limit of 2.2.
        const shown = value < 10 ? value.toFixed(2) : value.toFixed();
        return `\n      ${value <= most ? 'good' : 'SLOW'}  ${name}: ${shown} ${unit} (at most ${most})`;
      })
      .join(''),
  };
};
