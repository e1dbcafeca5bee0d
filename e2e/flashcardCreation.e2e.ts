/*
 * Covers two ways of putting one's own content on flashcards: choosing or drawing pictures for a
 * card under review, and turning a typed sentence into new cards. The screen is used for each
 * step, while the outcome is read from the service, by asking for a session or reading the stored
 * deck. Drawing is repeatable on purpose, because one step needs the same picture twice.
 */
import assert from 'node:assert/strict';
import type { StoredCard } from '../dev/local-cloud/learning/deck';
import type { Phone } from './phone';
import { way } from './way';

type Card = { type: string; images?: { url: string; private?: boolean }[] };

const pictures = (phone: Phone) => phone.page.getByRole('checkbox');
/** Also those that a badge covers just now, which no role finds. */
const chosen = (phone: Phone) => phone.page.locator('[role="checkbox"][aria-checked="true"]');

/** Those of the session that the service would begin now. */
const fetchNextCards = async (phone: Phone, token: string): Promise<Card[]> => {
  // Asks the service directly, past the page, so the result shows what was really saved.
  const path = '/api/v1/en-US_es-MX/flashcards/review_session';
  return (await phone.cloud.call(path, { token, body: {} })).body.data.flashcards;
};

const openChangeImage = async (phone: Phone) => {
  await phone.page.getByRole('button', { name: 'MenuButton' }).click();
  await phone.page.getByRole('menuitem', { name: 'Change Image' }).click();
  // The sixth picture being there means the list has loaded far enough for the places picked
  // afterwards.
  await pictures(phone).nth(5).waitFor();
};

/** The same strokes each time make the same picture. */
const draw = async (phone: Phone) => {
  await phone.tap('Draw a picture');
  await phone.see('Draw a Picture');
  const { mouse } = phone.page;
  await phone.page.getByRole('radio').nth(1).click();
  await mouse.move(100, 250);
  await mouse.down();
  // Five moves in between make this a stroke, not a single jump.
  await mouse.move(250, 350, { steps: 5 });
  await mouse.up();
  await phone.tap(/^Save$/);
  await phone.tap('Looks good!');
};

way('Pictures chosen for a card stay, four at most, and a drawing counts as one', async (phone) => {
  const { token } = await phone.startAsLearner({
    appPreferences: { hasCompletedReviewOnboarding: true },
  });
  await phone.seeHome();
  await phone.tap('Review Flashcards');
  await phone.tap('Review 12 Flashcards');
  await phone.tap('See Answer');

  await openChangeImage(phone);
  for (const place of [1, 2, 3, 4]) await pictures(phone).nth(place).click();
  assert.equal(await chosen(phone).count(), 4);
  // The four just picked fill all the places, so the first picture is no longer among the chosen.
  assert.equal(await pictures(phone).first().getAttribute('aria-checked'), 'false');

  await phone.tap('Add Personal Image');
  await phone.see('Make the most of your personalized');
  await phone.page.getByRole('button', { name: 'Close' }).click();
  await draw(phone);
  await phone.see('Choose up to 4 images');
  await phone.tap('Update');
  await phone.see('See Question');
  const images = (await fetchNextCards(phone, token))[0]!.images!;
  // The drawing took one of the four places rather than adding a fifth, and comes last.
  assert.deepEqual(
    images.map((image) => Boolean(image.private)),
    [false, false, false, true],
  );

  await openChangeImage(phone);
  await phone.tap('Add Personal Image');
  await draw(phone);
  // The strokes are the same as before, so the picture is recognised as one already in use.
  await phone.see('You have used the image for another flashcard.');
  await phone.tap('Use Anyway');
  await phone.gone('You have used the image');
  await phone.gone('Draw a Picture');
  assert.equal(await chosen(phone).count(), 4);
});

way('A sentence of one’s own becomes flashcards of the word in it', async (phone) => {
  const { id } = await phone.startAsLearner();
  await phone.seeHome();
  await phone.openLink('tavrelombrin://addYourOwnContent');
  await phone.page.getByRole('button', { name: 'Close' }).click();
  await phone.tap('Learn a Sentence');
  // Exact, because "Enter sentence" is also the beginning of "Enter sentence translation" and
  // would match both fields.
  const type = (field: string, text: string) =>
    phone.page.getByPlaceholder(field, { exact: true }).fill(text);
  await type('Enter sentence', 'My dog is big.');
  await phone.tap('Generate Translation');
  // The translation arrives as the value of an input, which a search for visible text wouldn't
  // find.
  await phone.page.waitForFunction(
    `[...document.querySelectorAll('input')].some(({ value }) => value === 'Mi perro es grande.')`,
  );
  await type('Enter word', 'dog');
  // "gato" doesn't occur in "Mi perro es grande.", so adding has to be refused.
  await type('Enter word translation', 'gato');
  await phone.tap(/^Add$/);
  await phone.see("isn't in the sentence");
  await phone.tap('Ok');
  await type('Enter word translation', 'perro');
  // The word may be part of a longer one: "perro" is found in "perros", and the preview blanks
  // just that part, leaving "__s".
  await type('Enter sentence translation', '¡Mis perros son grandes!');
  await phone.tap(/^Add$/);

  await pictures(phone).first().click();
  await phone.tap('Add images');
  await phone.see('Flashcard Preview');
  await phone.see('¡Mis __s son grandes!');
  await phone.control({ failingPaths: [{ path: '/flashcards/custom_sentence', status: 500 }] });
  await phone.tap('Add 2 to Deck');
  await phone.see('Oops');
  await phone.control({ failingPaths: [] });
  await phone.tap('Try Again');
  await phone.see('Flashcard added');
  await phone.seeHome();
  const deck = phone.cloud.readRecords<StoredCard>(id, 'en-US_es-MX', 'flashcards');
  // Cards the learner started with are left out. The exact list also shows that the failed attempt
  // before the retry left no extra cards behind.
  assert.deepEqual(
    deck.filter(({ isStarter }) => !isStarter).map(({ type }) => type),
    ['UGC_WORD_TO_SENTENCE', 'UGC_FILL_IN_THE_BLANK', 'UGC_WORD_ORDER'],
  );
});
