/*
 * Goes through one review session with the answer buttons turned off, so that each card is turned
 * by a tap and answered by a swipe. The progress bar is the measure of what counted: after each
 * swipe the way waits for the next percentage. The picture cards come first, then a word to be
 * typed and one to be spoken, and the way relies on that order.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

const openFirstReview = async (phone: Phone) => {
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  await phone.see('Welcome to Review Sessions!');
  // The introduction has five pages: four taps on Next lead to the last one, which has its own
  // button.
  for (let page = 1; page < 5; page++) await phone.tap(/^Next$/);
  await phone.tap('Got it!');
  await phone.see('Review 12 Flashcards');
};

const seeProgress = (phone: Phone, percentage: number) =>
  phone.page.locator(`[role=progressbar][aria-valuenow="${percentage}"]`).waitFor();

way('Without the buttons, cards are swiped; answers are written and spoken', async (phone) => {
  const { mouse } = phone.page;
  const label = (text: string) => phone.page.getByLabel(text, { exact: true });
  const turnAndSwipe = async (distance: number) => {
    // A card that is coming in takes no taps yet.
    await phone.page.waitForTimeout(600);
    await mouse.click(30, 600);
    await phone.page.waitForTimeout(600);
    // The card must be turned before the drag starts, hence the tap and the second pause above.
    await mouse.move(180, 300);
    await mouse.down();
    await mouse.move(180 + distance, 300, { steps: 8 });
    await mouse.up();
  };
  await openFirstReview(phone);
  await phone.tap('Review Session Options');
  await label('Enable Swiping').click();
  await label('Disable Review Controls').click();
  await label('Close').click();
  await phone.gone('Enable Swiping');
  await phone.tap('Review 12 Flashcards');
  await phone.see('What’s the word for this picture?');
  assert.equal(await phone.page.getByText('See Answer').count(), 0);

  // A drag of 30 pixels is too short to be an answer, so progress stays at 0. The later ones cover
  // 150.
  await turnAndSwipe(30);
  await seeProgress(phone, 0);
  // Twelve cards in steps of one twelfth, rounded: 1/12 is 8, 2/12 is 17, and 6/12 is 50.
  for (const progress of [8, 17, 25, 33, 42, 50]) {
    await turnAndSwipe(150);
    await seeProgress(phone, progress);
  }
  await phone.see('What’s the spelling for this word?');
  // The misspelt answer is sent and deleted, which must bring back the empty field for a second
  // try.
  await label('Type Your Answer').fill('sanaoria');
  await label('Type Your Answer').press('Enter');
  await label('Delete').click();
  await phone.see('Type Your Answer');
  await label('Type Your Answer').fill('zanahoria');
  // The first tap beside the field only puts the keyboard away.
  await mouse.click(30, 600);
  // The count goes on over the written cards: 7/12 is 58 and 8/12 is 67.
  for (const progress of [58, 67]) {
    await turnAndSwipe(150);
    await seeProgress(phone, progress);
  }
  await phone.see('How do you pronounce this word?');
  await label('Hold to Answer').hover();
  await mouse.down();
  await phone.page.waitForTimeout(500);
  await mouse.up();
  await phone.tap('Play Recording');
  // The button gives way while the recording plays and returns when it is over, so both steps are
  // needed to see a full playback.
  await phone.gone('Play Recording');
  await phone.see('Play Recording');
});
