/*
 * Gives each end-to-end test a fresh cloud and phone, while one browser, launched by the first
 * test, serves them all and is closed at the end.
 */
import { after, test } from 'node:test';
import type { Browser } from 'playwright-core';
import { TestCloud } from '../dev/local-cloud/testCloud';
import { launchBrowser, openPhone, type Phone } from './phone';

let browser: Promise<Browser> | undefined;

/** One learner's way through the app, on a phone and a cloud of its own. */
export const way = (name: string, walk: (phone: Phone) => Promise<void>) =>
  test(name, { timeout: 300_000 }, async () => {
    const cloud = await new TestCloud().start();
    browser ??= launchBrowser();
    const phone = await openPhone(await browser, cloud);
    try {
      await walk(phone);
    } catch (failure) {
      // Traces are kept before `finally` closes the context they come from.
      await phone.keepTraces(name);
      throw failure;
    } finally {
      await phone.context.close();
      await cloud.remove();
    }
  });

after(async () => (await browser)?.close());
