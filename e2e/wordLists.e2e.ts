/*
 * Covers the word lists, the deck of own flashcards and the sentences of the coaching course. Slow
 * preparation is done directly on the cloud, by calls with the learner's token or by added
 * records, and the screens are then used as a learner would. Expected words come from the cloud's
 * own content for the pair, not from texts repeated here.
 */
import assert from 'node:assert/strict';
import { getContent } from '../dev/local-cloud/learning/languageContent';
import { closeSheet, learnWord } from './learnWord';
import { way } from './way';

const PAIR = 'en-US_es-MX';
const [firstSet, secondSet] = getContent(PAIR).sets;

way('A set is completed, its last word by flashcards, and the next one opens', async (phone) => {
  const { token } = await phone.startAsLearner({ pair: PAIR });
  // The first and third words are left for the screen: one is skipped by hand, the other gets
  // flashcards. The second and those from the fourth on are marked as known by calls.
  const [skipped, other, created, ...others] = firstSet!.words;
  for (const { id } of [other!, ...others]) {
    const body = { status: { known: true } };
    await phone.cloud.call(`/api/v1/${PAIR}/word/${id}/status`, { token, body });
  }
  await phone.tap(/^Words$/);
  await phone.tap('Word Lists');
  await phone.tap('Set 1');
  await phone.tap('OK, GOT IT');
  await closeSheet(phone, /^Most programs teach words in themes/);
  await phone.dragAside(skipped!.known);
  await phone.page.getByText('SKIP IT').first().click();
  // The skipped word has to leave the list before the next one is tapped, as rows may move up.
  await phone.gone(skipped!.learn);

  await phone.tap(created!.known);
  await phone.tap('Continue');
  await closeSheet(phone, /^What is a Flashcard/);
  await learnWord(phone, created!.learn);

  await phone.see('It begins!');
  await phone.tap('UNLOCK NEXT SET');
  // The message must be gone before "Set 2" is tapped beneath it.
  await phone.gone('It begins!');
  await phone.tap('Set 2');
  await phone.see(secondSet!.words[0]!.known);
});

way('On a slow line, a double tap that ends the tip chooses no word beneath it', async (phone) => {
  await phone.startAsLearner({ pair: PAIR });
  await phone.tap(/^Words$/);
  await phone.tap('Word Lists');
  await phone.tap('Set 1');
  const button = phone.page.getByText('OK, GOT IT');
  // It moves until then.
  await button.click({ trial: true });
  // The place is measured once, as the second tap has to land on the same spot even when the
  // button is no longer there.
  const { x, y } = (await button.boundingBox())!;
  await phone.control({ delayMs: 2000 });
  await phone.page.touchscreen.tap(x + 5, y + 5);
  // The taps are 130 ms apart, close enough for a double tap, while each answer of the cloud takes
  // 2000 ms.
  await phone.page.waitForTimeout(130);
  await phone.page.touchscreen.tap(x + 5, y + 5);
  await closeSheet(phone, /^Most programs teach words in themes/);
  // Longer than the delay of 2000 ms, so that anything a stray tap had set off would show by now.
  await phone.page.waitForTimeout(3000);
  // A trial click presses nothing, but waits until the word could be clicked, which fails if
  // something covers it.
  await phone.page.getByText(firstSet!.words[1]!.known, { exact: true }).click({ trial: true });
});

way('My Flashcards has a long deck without a gap, and no card that was deleted', async (phone) => {
  const { id: learnerId, token } = await phone.startAsLearner({ pair: PAIR });
  const numbers = Array.from({ length: 70 }, (_, index) => index + 1);
  const words = numbers.map((number) => `palabra ${number}`);
  const createdAt = new Date().toISOString();
  // The flashcards added next name these translations by id in their `source`, and the texts on
  // the screen come from here.
  phone.cloud.addRecords(
    learnerId,
    PAIR,
    'ownTranslations',
    words.map((word) => ({ id: word, audioText: word, known_txt: 'word', learn_txt: word })),
  );
  // Positions count from 0 and words from 1, so `card-40` shows "palabra 41". That is the card
  // deleted below, and the word missing from the expected list.
  phone.cloud.addRecords(
    learnerId,
    PAIR,
    'flashcards',
    words.map((word, position) => ({
      id: `card-${position}`,
      type: 'PIC_TO_WORD',
      source: { kind: 'custom_translation', id: word },
      createdAt,
      dueFrom: createdAt,
      events: [],
      position,
    })),
  );
  await phone.cloud.call(`/api/v1/${PAIR}/flashcards/card-40`, { method: 'DELETE', token });

  await phone.page.getByRole('tab', { name: 'Profile' }).click();
  await phone.tap('My Flashcards');
  await phone.tap('Got it!');
  await phone.see('Pronunciation flashcards do not appear here.');
  // A set, because the same rows are read on several turns. It keeps the order of first sight, so
  // the comparison at the end checks the order of the deck as well as its 69 words.
  const seen = new Set<string>();
  const isAtEnd = () => phone.page.getByText('You’ve reached the end of the list.').isVisible();
  // The wheel scrolls what lies under the pointer, so the pointer is put over the list first.
  await phone.page.mouse.move(180, 500);
  // The end is noted before the rows are read, so the turn that finds it still collects the last
  // words. The limit of 400 turns makes an endless list fail with a clear message.
  for (let turn = 0, wasAtEnd = false; !wasAtEnd; turn++) {
    assert.ok(turn < 400, 'The list has no end');
    // Closes badges, which would take the wheel's turn.
    await phone.see(/^palabra/);
    wasAtEnd = await isAtEnd();
    // On a slow machine the last rows are drawn after what stands below them.
    if (wasAtEnd) await phone.see(words.at(-1)!);
    for (const word of await phone.page.getByText(/^palabra/).allTextContents()) seen.add(word);
    await phone.page.mouse.wheel(0, 600);
    await phone.page.waitForTimeout(100);
  }
  assert.deepEqual(
    [...seen],
    words.filter((word) => word !== 'palabra 41'),
  );
});

way('A sentence of the coaching course moves to those with flashcards', async (phone) => {
  await phone.startAsLearner({ pair: PAIR });
  await phone.tap('Live Coaching');
  await phone.see('My Sentences');
  await phone.page.mouse.move(180, 500);
  // A locator searches anew at each use: after the scrolling, the click goes to the row that is
  // last by then, not to the one first waited for.
  const row = phone.page.getByText('New Sentence').last();
  await row.waitFor();
  // The last one comes with the second page.
  for (let turn = 0; turn < 8; turn++) {
    await phone.page.mouse.wheel(0, 1500);
    await phone.page.waitForTimeout(200);
  }
  await row.click();
  await phone.see('Choose up to 4 images');
  await phone.page.getByRole('checkbox').first().click();
  await phone.tap('Add images');
  await phone.tap(/^Add/);
  await phone.see('2 flashcards created.');
  await phone.tap('Created');
  await phone.see('2 flashcards created for sentence');
});
