/*
 * Drives the app through what it explains about grammar: a reviewed sentence word by word, the
 * searchable guide, and the articles. For the first, findSentence answers cards until one can be
 * explained, and openGrammar then opens the page from the menu of that card. The first two ways
 * make a request fail before they let it through, so they cover the way back from an error as
 * well. The last one checks its result in the cloud, not only on the screen.
 */
import assert from 'node:assert/strict';
import { getContent } from '../dev/local-cloud/learning/languageContent';
import type { Phone } from './phone';
import { way } from './way';

/**
 * Has to equal the default pair of createLearner: the last way starts a learner without naming a
 * pair, then waits for and reads the preferences under this one.
 */
const PAIR = 'en-US_es-MX';

const openGrammar = async ({ page }: Phone) => {
  await page.getByRole('button', { name: 'MenuButton' }).click();
  await page.getByRole('menuitem', { name: 'Learn Grammar' }).click();
};

/**
 * The screen's text breaks where the layout does, so both sides of the comparison lose their
 * whitespace: "Hola, Luis." becomes "Hola,Luis." wherever its line ends.
 */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Answers cards until one shows a sentence that is explained. */
const findSentence = async (phone: Phone) => {
  // Nothing counts the rounds: when no card fits, the way ends with the timeout of a tap. On
  // success the card is left turned and unanswered, which the caller relies on.
  for (;;) {
    await phone.tap('See Answer');
    await phone.see('See Question');
    const screen = withoutBlanks(await phone.page.locator('body').innerText());
    const sentence = getContent(PAIR).sentences.find(({ learn }) =>
      screen.includes(withoutBlanks(learn)),
    );
    // Where a card has several backs, the sentence stands further down.
    if (sentence && !screen.includes('1/2')) return sentence;
    // Without exact, the label "Incorrect" would match too, because it contains "correct".
    await phone.page.getByLabel('Correct', { exact: true }).click();
  }
};

way('A sentence of a review is explained word by word, and the review goes on', async (phone) => {
  await phone.startAsLearner({
    pair: PAIR,
    appPreferences: { hasCompletedReviewOnboarding: true },
  });
  await phone.tap('Review Flashcards');
  await phone.tap('Review 12 Flashcards');
  // The first opening meets this error, and going back must lead to the same turned card. The
  // switch is cleared before the page is opened again.
  await phone.control({ failingPaths: [{ path: '/sentence_grammar/', status: 500 }] });
  const sentence = await findSentence(phone);
  await openGrammar(phone);
  await phone.tap('Go Back');
  await phone.see('See Question');
  await phone.control({ failingPaths: [] });

  await openGrammar(phone);
  await phone.see('Word for word');
  // The sentence needs at least two words with a known meaning, since both are tapped below.
  const [first, second] = sentence.words.filter(({ known }) => known);
  // A button is named by the word and the sign that follows it: the text "Hola" with ", " after it
  // gives "Hola,".
  const tapWord = ({ text, after }: typeof first & object) =>
    phone.page.getByRole('button', { name: text + after.trim(), exact: true }).click();
  const explanationOf = ({ known }: typeof first & object) => new RegExp(`^${known} · [a-z, ]+$`);
  await tapWord(first!);
  await phone.see(explanationOf(first!));
  await tapWord(second!);
  await phone.see(explanationOf(second!));
  // One explanation takes the place of the other, so the first has to leave when the second word
  // is tapped.
  await phone.gone(explanationOf(first!));
  await phone.page.getByRole('button', { name: 'Close' }).last().click();
  await phone.gone(explanationOf(second!));

  await phone.pressBack();
  await phone.see('See Question');
  await phone.page.getByLabel('Correct', { exact: true }).click();
  await phone.see('See Answer');
});

way(
  'The guide is fetched when it is opened, searched and read to the last column',
  async (phone) => {
    const { page } = phone;
    const fetched: string[] = [];
    // Listens before the app starts, so that files fetched along with the start count as well.
    page.on('request', (request) => fetched.push(request.url()));
    // Blocks the German guide until the page offers another try. The block has to be lifted before
    // that button is clicked.
    await page.route('**/german-*.js', (route) => route.abort());
    await phone.startAsLearner({ pair: 'en-US_de-DE' });
    await phone.tap('Grammar Guide');
    await phone.see('German Grammar');
    const retry = page.getByRole('button', { name: 'Try Again' });
    await retry.waitFor();
    await page.unroute('**/german-*.js');
    await retry.click();
    await phone.see('Intermediate');
    // Comparing the list itself, not its length, makes a failure show which addresses were
    // fetched.
    assert.deepEqual(
      fetched.filter((url) => /(french|italian|japanese|spanish)/i.test(url)),
      [],
    );

    // Typed in capitals to show that the search ignores case. Once "Advanced" is gone the list has
    // been narrowed.
    await page.getByPlaceholder('Search topics...').fill('ENDINGS AFTER EIN');
    await phone.gone('Advanced');
    await phone.tap('Endings after ein');
    const lastColumn = page.getByText('Plural', { exact: true }).first();
    await lastColumn.scrollIntoViewIfNeeded();
    // 375 is the width of the viewport that openPhone sets. A column at 310 that is 70 wide would
    // end at 380 and fail.
    const { x, width } = (await lastColumn.boundingBox())!;
    assert.ok(x >= 0 && x + width <= 375, `the last column stands at ${x}`);
    await phone.pressBack();
    assert.equal(await page.getByPlaceholder('Search topics...').inputValue(), 'ENDINGS AFTER EIN');
  },
);

way('An article counts as read once it was opened, also for the next phone', async (phone) => {
  const { token } = await phone.startAsLearner();
  await phone.seeHome();
  await phone.openLink('tavrelombrin://grammar');
  await phone.tap('Grammar Articles');
  // Both waits begin before the tap, otherwise a quick tab or response could be missed. The
  // response also makes sure that the cloud has answered before its preferences are read below.
  const [article] = await Promise.all([
    phone.context.waitForEvent('page'),
    phone.page.waitForResponse(`**/${PAIR}/preferences`),
    phone.tap('Why Words Have a Gender'),
  ]);
  await article.getByRole('heading', { name: 'Why Words Have a Gender' }).waitFor();
  const { body } = await phone.cloud.call(`/api/v1/${PAIR}/preferences`, { token });
  assert.deepEqual(body.data.readGrammarArticles, ['why-words-have-a-gender']);
});
