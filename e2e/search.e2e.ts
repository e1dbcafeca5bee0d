/*
 * Covers three ways to make flashcards of one's own: from a word in the dictionary, from a custom
 * translation and from a topic sentence. Each way ends by reading the learner's records straight
 * from the local cloud, so it checks what was stored and not just the message on the screen. The
 * helpers close the guidance that covers a screen on first use, and the learner's id is handed on
 * for that final reading.
 */
import assert from 'node:assert/strict';
import type { StoredCard } from '../dev/local-cloud/learning/deck';
import type { Phone } from './phone';
import { way } from './way';

const PAIR = 'en-US_es-MX';

/**
 * Starter cards come with the account and are left out. Sorting the types makes the comparison
 * independent of the order in which they were saved.
 */
const getMadeCards = ({ cloud }: Phone, learnerId: string) =>
  cloud
    .readRecords<StoredCard>(learnerId, PAIR, 'flashcards')
    .filter(({ isStarter }) => !isStarter)
    .map(({ type }) => type)
    .sort();

const closeGuidance = async (phone: Phone, text: RegExp) => {
  await phone.see(text);
  // Several close buttons can be in the page at once. The last one belongs to the guidance, which
  // lies on top.
  await phone.page.getByRole('button', { name: 'Close' }).last().click();
  await phone.gone(text);
};
const openWordSearch = async (phone: Phone) => {
  const { id } = await phone.startAsLearner({ pair: PAIR });
  await phone.tap(/^Words$/);
  await phone.tap('Word Look Up');
  await closeGuidance(phone, /^Once you search/);
  return id;
};
const getField = ({ page }: Phone) => page.getByPlaceholder('Start searching for words…');
const search = async (phone: Phone, text: string) => {
  await getField(phone).fill(text);
  await getField(phone).press('Enter');
};
const choosePicture = async (phone: Phone) => {
  await phone.see('Choose up to 4 images');
  await phone.page.getByRole('checkbox').first().click();
  await phone.tap('Add images');
};

way('A word is looked up in either language and becomes flashcards', async (phone) => {
  const id = await openWordSearch(phone);
  // The spaces and the capital letter are there on purpose: the search must find "light" all the
  // same.
  await search(phone, '  Light ');
  await phone.see('light (of a lamp)');
  // Changing the direction clears the old results, so the next match can only come from the search
  // for "luz".
  await phone.tap('SPANISH');
  await phone.gone('light (of a lamp)');
  await search(phone, 'luz');
  await phone.tap('light (of a lamp)');
  await phone.see("How You'll Learn a Word");
  await phone.tap('Continue');
  await closeGuidance(phone, /^What is a Flashcard/);
  // Without chance, the first of all choices is the right one.
  await phone.page.evaluate('Math.random = () => 0');
  // Some of these are buttons and some are answers to the small exercises, such as "True" and
  // "luz". Their order is fixed only because chance was switched off just before.
  for (const text of ['Learn this word', 'True', 'Continue', 'Keep It', 'luz', 'Continue']) {
    await phone.tap(text);
  }
  await phone.tap('Create my flashcards');
  await phone.see('Flashcards created.');
  assert.deepEqual(getMadeCards(phone, id), ['PIC_TO_WORD', 'WORD_TO_ANY']);
  assert.equal(await getField(phone).inputValue(), '');
  // A second search for the same word must tell the learner that its cards exist.
  await search(phone, 'luz');
  await phone.see('Flashcards already created for:');
});

way('A word that nobody knows gets a translation of the learner’s own', async (phone) => {
  const { mouse } = phone.page;
  const id = await openWordSearch(phone);
  await search(phone, 'thingamajig');
  await phone.see('No translations available.');
  await phone.tap('Create a custom flashcard');
  await phone.see('Cancel');
  // The sheet has to stand still before it is measured, or the drag would start in the wrong
  // place.
  await phone.page.waitForTimeout(700);
  const box = (await phone.page.getByText('Cancel').boundingBox())!;
  // Grabs the sheet 12 pixels above its Cancel button and pulls it down by 212, which must close
  // it like the button would.
  await mouse.move(180, box.y - 12);
  await mouse.down();
  await mouse.move(180, box.y + 200, { steps: 8 });
  await mouse.up();
  await phone.gone('Cancel');

  await phone.tap('Create a custom flashcard');
  await phone.page.getByPlaceholder('Add a custom translation').fill('cosita');
  await phone.tap(/^Add$/);
  await choosePicture(phone);
  await phone.see('Flashcards added');
  // A translation of one's own makes the same two types of card as a word from the dictionary.
  assert.deepEqual(getMadeCards(phone, id), ['PIC_TO_WORD', 'WORD_TO_ANY']);
  assert.equal(await getField(phone).inputValue(), '');
});

way('A sentence of an everyday topic becomes a flashcard', async (phone) => {
  const sentence = '¿Qué me recomienda?';
  const { id } = await phone.startAsLearner({ pair: PAIR });
  await phone.seeHome();
  await phone.openLink('tavrelombrin://everyDayTopics');
  await closeGuidance(phone, /^Prepare yourself/);
  await phone.tap('Restaurants');
  await phone.tap(sentence);
  await phone.see('Choose up to 4 images');
  // Going back from the pictures must create nothing and leave the sentence free to be chosen
  // again.
  await phone.pressBack();
  await phone.gone('Choose up to 4 images');
  await phone.tap(sentence);
  await choosePicture(phone);
  await phone.see('Flashcard added');
  // A single entry shows two things: a sentence makes one card, and the attempt that was given up
  // left none.
  assert.deepEqual(getMadeCards(phone, id), ['TOPIC_SENTENCE_TO_PIC']);
  await phone.tap('Restaurants');
  const row = phone.page.locator('[role=button]', { hasText: sentence });
  await row.getByText('Flashcards created').waitFor();
});
