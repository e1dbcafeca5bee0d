import type { Browser } from 'playwright-core';
import { launchBrowser, openPhone, type Phone } from '../../e2e/phone';
import { buildWhenChanged } from '../build.mjs';
import { TestCloud } from '../local-cloud/testCloud';

const RUNS = 12;
export const MAX_RATIO = 1.2;

/** Milliseconds from the next tap until the text has been painted. */
const measureTap = (text: string) => `new Promise((resolve) => {
  addEventListener('pointerup', () => {
    const start = performance.now();
    const look = () => {
      if (!document.body.textContent.includes(${JSON.stringify(text)})) return requestAnimationFrame(look);
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
    };
    look();
  }, { once: true, capture: true });
})`;

export type Opening = {
  /** What the service answers with, and the way to the page before. */
  prepare: (phone: Phone) => Promise<void>;
  /** Seen on the page before; a tap on it opens the one that is measured. */
  link: string;
  /** Seen only once the page is there with all it shows. */
  text: string;
};

/** A phone is slower than the machine that an app is built on. */
export const slowDown = async ({ context, page }: Phone) => {
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
};

export const openAndMeasure = async (
  phone: Phone,
  { link, text }: Pick<Opening, 'link' | 'text'>,
) => {
  await phone.page.bringToFront();
  await phone.see(link);
  await phone.page.waitForTimeout(1500);
  const time = phone.page.evaluate<number>(measureTap(text));
  await phone.tap(link);
  const result = await time;
  await phone.see(text);
  await phone.pressBack();
  return result;
};

/**
 * The shortest time in which a learner gets to see each page, on phones of their own. They take turns,
 * so that a busy machine slows them all down alike.
 */
const measureOpenings = async (browser: Browser, openings: readonly Opening[]) => {
  const cloud = await new TestCloud().start();
  const phones: Phone[] = [];
  try {
    for (const { prepare } of openings) {
      const phone = await openPhone(browser, cloud);
      phones.push(phone);
      await prepare(phone);
      await slowDown(phone);
    }
    const shortest = openings.map(() => Number.POSITIVE_INFINITY);
    for (let run = 0; run < RUNS; run += 1) {
      for (const [index, opening] of openings.entries()) {
        const time = await openAndMeasure(phones[index]!, opening);
        shortest[index] = Math.min(shortest[index]!, time);
      }
    }
    return shortest;
  } finally {
    for (const { context } of phones) await context.close();
    await cloud.remove();
  }
};

/** How much longer a page takes to open when it has much to show. `describe` tells it in words. */
export const compareOpenings = async (
  [few, many]: readonly [few: Opening, many: Opening],
  describe: (few: string, many: string) => string,
) => {
  buildWhenChanged();
  const browser = await launchBrowser();
  try {
    const [short = 0, long = 0] = await measureOpenings(browser, [few, many]);
    const ratio = long / short;
    const times = describe(`${short.toFixed()} ms`, `${long.toFixed()} ms`);
    return {
      isGood: ratio <= MAX_RATIO,
      result: `${times}: ${ratio.toFixed(2)} times (at most ${MAX_RATIO})`,
    };
  } finally {
    await browser.close();
  }
};
