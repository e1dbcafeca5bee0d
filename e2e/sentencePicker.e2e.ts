/*
 * Works through one sentence in the word picker: one word is marked as known, one skipped, one
 * given up halfway and one turned into cards. Nothing is sent until the learner is done with the
 * sentence, and that first attempt is made to fail. The stored records are read after the failure
 * and again after the retry, to show that the work survives and is saved only once.
 */
import assert from 'node:assert/strict';
import type { StoredBack, StoredCard } from '../dev/local-cloud/learning/deck';
import { getContent } from '../dev/local-cloud/learning/languageContent';
import type { Phone } from './phone';
import { way } from './way';

const PAIR = 'en-US_es-MX';
/** One of its words stands in it twice. */
const SENTENCE = getContent(PAIR).sentences.find(({ learn }) => learn.startsWith('La niña va'))!;

const getSaved = ({ cloud }: Phone, learnerId: string) => {
  const { sentenceWordsById } = getContent(PAIR);
  const cards = cloud.readRecords<StoredCard>(learnerId, PAIR, 'flashcards');
  // A card with several backs counts once for each back, and one without backs counts by its own
  // source and type. Both end up in the same form.
  const made = cards
    .filter(({ isStarter }) => !isStarter)
    .flatMap(
      ({ backs, source, type }): Pick<StoredCard | StoredBack, 'source' | 'type'>[] =>
        backs ?? [{ source, type }],
    );
  return {
    cards: made
      .map(({ source, type }) => `${sentenceWordsById.get(source.id)?.word.text} ${type}`)
      .sort(),
    marks: cloud.readRecords<object>(learnerId, PAIR, 'wordStatuses'),
  };
};

const chooseFirstPicture = async (phone: Phone) => {
  await phone.see('Choose up to 4 images');
  await phone.page.getByRole('checkbox').first().click();
  await phone.tap('Add images');
};

way('Words of a sentence are saved once, though the first attempt fails', async (phone) => {
  const { id } = await phone.startAsLearner({ pair: PAIR });
  await phone.seeHome();
  await phone.openLink(`tavrelombrin://${PAIR}/sentence-flashcards/${SENTENCE.id}`);
  await phone.see('Learn more words from this sentence');

  await phone.dragAside('girl');
  // The label occurs more than once in the page, and the second one belongs to the word that was
  // just dragged.
  await phone.page.getByText('KNOW IT').nth(1).click();
  await phone.see('Known Words');
  await phone.dragAside('goes');
  await phone.page.getByText('SKIP IT').nth(1).click();
  await phone.see('Skipped Words');

  await phone.tap('the');
  // "La" stands in the sentence twice, so the app has to ask which one is meant before it goes on
  // to pictures.
  await phone.see('WHICH *LA* DO YOU WANT?');
  await phone.tap('niña');
  await phone.see('Choose up to 4 images');
  await phone.tap('I picture the whole sentence');
  await phone.tap('Submit');
  await phone.gone('I picture the whole sentence');
  // Two steps back, first from the pictures and then from the choice of word. The note is dropped
  // with them, and no card for "la" may be saved later.
  await phone.pressBack();
  await phone.gone('Choose up to 4 images');
  await phone.see('WHICH *LA* DO YOU WANT?');
  await phone.pressBack();
  await phone.gone('WHICH *LA* DO YOU WANT?');
  await phone.tap(/^school$/);
  await chooseFirstPicture(phone);
  // One word makes two cards here, the same two that are expected in the records at the end.
  await phone.tap('Add 2 to Deck');

  await phone.control({ failingPaths: [{ path: '/flashcards/sentence_word', status: 500 }] });
  await phone.tap("I'm done with this sentence");
  await phone.see('Uh oh!');
  // The failed attempt must not leave a part of the cards behind.
  assert.deepEqual(getSaved(phone, id).cards, []);
  // Longer than the cover stays that was put over the app for the saving.
  await phone.page.waitForTimeout(11_000);
  await phone.control({ failingPaths: [] });
  await phone.tap('Try Again');
  await phone.gone('Uh oh!');
  await phone.tap('Review Flashcards');
  await phone.see('Welcome to Review Sessions!');
  // With full lists compared, a card or mark saved twice by the retry would show up as an extra
  // entry.
  assert.deepEqual(getSaved(phone, id), {
    cards: ['escuela FILL_IN_THE_BLANK', 'escuela WORD_TO_SENTENCE'],
    marks: [{ known: true }, { skipped: true }],
  });
});
