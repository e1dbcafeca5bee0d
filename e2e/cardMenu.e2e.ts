/*
 * Opens the menu on the answer side of a review card, deletes the card first while the service
 * fails and then while it works, and reports an error in the card that follows. The helpers leave
 * the phone on the back of a card, which the later steps depend on.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

const startReview = async (phone: Phone) => {
  await phone.startAsLearner({ appPreferences: { hasCompletedReviewOnboarding: true } });
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  await phone.tap('Review 12 Flashcards');
  await phone.tap('See Answer');
};

const chooseFromMenu = async (phone: Phone, option: string) => {
  await phone.page.getByRole('button', { name: 'MenuButton' }).click();
  await phone.page.getByRole('menuitem', { name: option }).click();
};

/**
 * This label shows on the back of a card, so seeing it proves that the card hasn't turned.
 */
const seeBack = (phone: Phone) => phone.see('See Question');

way(
  'A card is deleted once the service can, and an error in the next is reported',
  async (phone) => {
    await startReview(phone);
    // Set only now, because the path of the review session holds "/flashcards/" as well and the
    // session has to load first.
    await phone.control({ failingPaths: [{ path: '/flashcards/', status: 500 }] });
    // A key on the button must not turn the card around it.
    await phone.page.getByRole('button', { name: 'MenuButton' }).press('Enter');
    await phone.page.getByRole('menuitem', { name: 'Delete Flashcard' }).click();
    // The anchors keep the pattern from matching "Delete Flashcard".
    await phone.tap(/^Delete$/);
    await phone.see('Something went wrong!');
    await phone.tap('Close');
    await seeBack(phone);
    await phone.control({ failingPaths: [] });
    await chooseFromMenu(phone, 'Delete Flashcard');
    await phone.tap(/^Delete$/);
    await phone.see('Flashcard has been deleted.');

    // The next card starts with its question up, so it has to be turned before its menu is used.
    await phone.tap('See Answer');
    await chooseFromMenu(phone, 'Report Error');
    await phone.tap('Other');
    await phone.page.getByPlaceholder('Please specify...').fill('The article is missing.');
    await phone.tap('Submit');
    await phone.gone('Error in the audio');
    await seeBack(phone);
    const { body } = await phone.cloud.call('/control/events?kind=report');
    const { comments, errorType } = body.events[0].properties;
    assert.deepEqual([errorType, comments], ['OTHER', 'The article is missing.']);
  },
);
