import { launchBrowser, type Phone } from '../../e2e/phone';
import { buildWhenChanged } from '../build.mjs';
import { inReviewOfMany } from './inReviewOfMany';

const CARDS = 8;
const MAX_RATIO = 1.2;

/** Milliseconds from the next tap until the page has stopped changing. */
const MEASURE_TAP = `new Promise((resolve) => {
  const STILL_MS = 300;
  addEventListener('pointerup', () => {
    const start = performance.now();
    let lastChange = start;
    const observer = new MutationObserver(() => {
      lastChange = performance.now();
    });
    observer.observe(document.body, { attributes: true, childList: true, subtree: true });
    const timer = setInterval(() => {
      if (performance.now() - lastChange < STILL_MS) return;
      clearInterval(timer);
      observer.disconnect();
      resolve(lastChange - start);
    }, 20);
  }, { once: true, capture: true });
})`;

const measureAnswers = async (phone: Phone) => {
  const times: number[] = [];
  for (let card = 0; card < CARDS; card += 1) {
    await phone.tap('See Answer');
    // The card turns, and its word is spoken.
    await phone.page.waitForTimeout(1500);
    const time = phone.page.evaluate<number>(MEASURE_TAP);
    await phone.page.getByLabel('Correct', { exact: true }).click();
    times.push(await time);
  }
  return Math.min(...times);
};

/** From the tap on an answer until the next card stands still, in short and in long reviews. */
export const nextCard = async () => {
  buildWhenChanged();
  const browser = await launchBrowser();
  try {
    const few = await inReviewOfMany(browser, 20, measureAnswers);
    const many = await inReviewOfMany(browser, 1000, measureAnswers);
    const ratio = many / few;
    return {
      isGood: ratio <= MAX_RATIO,
      result: `the next card stands after ${many.toFixed()} ms among 1,000, after ${few.toFixed()} ms among 20: ${ratio.toFixed(2)} times (at most ${MAX_RATIO})`,
    };
  } finally {
    await browser.close();
  }
};
