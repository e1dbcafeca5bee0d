import { randomUUID } from 'node:crypto';
import type { Browser } from 'playwright-core';
import { openPhone, type Phone } from '../../e2e/phone';
import { TestCloud } from '../local-cloud/testCloud';

/** Cards that all show the same word and four pictures, under ids of their own. */
const fillSession = async (phone: Phone, count: number) => {
  let knownId = '';
  await phone.page.route('**/flashcards/review_session', async (route) => {
    const response = await route.fetch();
    const { data } = await response.json();
    const [card, ...others] = data.flashcards;
    knownId = card.id;
    card.images = [card, ...others].flatMap(({ images = [] }) => images.slice(0, 1)).slice(0, 4);
    data.flashcards = Array.from({ length: count }, () => ({ ...card, id: randomUUID() }));
    await route.fulfill({ response, json: { data } });
  });
  // The service knows only one of them: it takes all answers.
  await phone.page.route('**/flashcards/*/answer', (route) =>
    route.continue({
      url: route
        .request()
        .url()
        .replace(/[^/]+(?=\/answer)/, knownId),
    }),
  );
};

/** Opens a review of that many cards at its first one. */
export const inReviewOfMany = async <Result>(
  browser: Browser,
  count: number,
  measure: (phone: Phone) => Promise<Result>,
): Promise<Result> => {
  const cloud = await new TestCloud().start();
  const phone = await openPhone(browser, cloud);
  try {
    await fillSession(phone, count);
    await phone.startAsLearner({ appPreferences: { hasCompletedReviewOnboarding: true } });
    await phone.seeHome();
    await phone.tap('Review Flashcards');
    await phone.tap(/^Review [\d,]+ Flashcards$/);
    await phone.see('See Answer');
    return await measure(phone);
  } finally {
    await phone.context.close();
    await cloud.remove();
  }
};
