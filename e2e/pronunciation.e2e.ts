/*
 * Walks a spelling lesson and an ear training lesson from the Pronunciation hub to their last
 * screen, the way a learner taps through them. Both ways begin to watch for answer requests before
 * they open the hub and check the result after the last step, so the watch covers the whole
 * lesson. The small helpers wait for a text before they act, which keeps the steps in line with
 * the app.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

const openHub = async (phone: Phone) => {
  await phone.seeHome();
  await phone.openScreen('Pronunciation');
  await phone.see('vocal chords');
};

const card = (phone: Phone, name: string | RegExp) => phone.page.getByRole('button', { name });

const choosePicture = async (phone: Phone, word: string) => {
  // The word has to be on screen first, or the tick could land among the pictures of the word
  // before it.
  await phone.see(word);
  await phone.page.getByRole('checkbox').first().click();
  await phone.tap('Practice Flashcard');
};

/** The cards of a mini review go no further than the phone. */
const forbidAnswers = (phone: Phone) => {
  // The listener adds to this list while the way goes on, and the returned function compares it
  // with an empty one, so a failure prints the addresses that were called.
  const answers: string[] = [];
  phone.page.on('request', (request) => {
    // Testing the path alone means that a query string cannot hide a call to answer or undo.
    if (/\/(answer|undo)$/.test(new URL(request.url()).pathname)) answers.push(request.url());
  });
  return () => assert.deepEqual(answers, []);
};

way(
  'A spelling task asks before it is left, and opens the next one once it is done',
  async (phone) => {
    await phone.startAsLearner({
      appPreferences: { reviewsDuringPronunciationLessonsEnabled: false },
    });
    const assertNoAnswers = forbidAnswers(phone);
    await openHub(phone);
    await phone.see('Focusing on pronunciation');
    await phone.pressBack();
    await phone.page.getByRole('button', { name: 'Close' }).click();
    await phone.gone('Focusing on pronunciation');
    await phone.start();
    await openHub(phone);
    await phone.tap(/^Basics of Spelling$/);
    await phone.tap('1. Letters with');
    await phone.tap('Start Lesson');

    await choosePicture(phone, 'jirafa');
    await phone.tap("I'm Ready");
    await phone.see('What sound does this make?');
    // Going back at this point must not lose the cards, since three answers still follow.
    await phone.pressBack();
    await phone.answerCard('Incorrect');
    await phone.answerCard('Correct');
    await phone.answerCard('Correct');

    await phone.see('corazón');
    await phone.pressBack();
    await phone.tap('No, finish up this lesson');
    // Declining to leave keeps the lesson where it was, so corazón, already on screen, is the
    // first of the five words to get a picture.
    for (const word of ['corazón', 'llave', 'mosquito', 'guitarra', 'vaca']) {
      await choosePicture(phone, word);
    }
    await phone.tap("Let's Do It!");
    await phone.see('corazón');
    await phone.answerCard('Correct');
    await phone.answerCard('Correct');
    await choosePicture(phone, 'lechuga');
    await phone.tap("Let's Do It!");
    await phone.answerCard('Correct');
    await phone.answerCard('Correct');

    await phone.see('Lesson complete!');
    await phone.tap(/^Continue$/);
    await phone.see('20% Progress');
    // A finished lesson can't be opened again from the list, while the second one, next in line,
    // can.
    assert.equal(await card(phone, /^1\. Letters/).isDisabled(), true);
    await card(phone, /^2\. Letters/).click();
    await phone.see('Start Lesson');
    assertNoAnswers();
  },
);

way(
  'Ear training asks for both words of each pair, and wrong answers end it too',
  async (phone) => {
    await phone.startAsLearner();
    const assertNoAnswers = forbidAnswers(phone);
    await openHub(phone);
    await phone.page.getByRole('button', { name: 'Close' }).click();
    await phone.tap(/^Ear Training$/);
    // Set before the lesson starts, so that its end runs into the error. "Oops" shows up after the
    // last card, and "Try Again" gets through only because the failing path is cleared first.
    await phone.control({ failingPaths: [{ path: '/flashcards/flashcard_set/2', status: 500 }] });
    await phone.tap('1. One r or two');
    await phone.tap('Start Lesson');
    for (const [word, prompt] of [
      ['perro', "Let's Do It!"],
      ['carro', ''],
      ['cerro', ''],
      ['corro', 'Let’s Practice, Again!'],
    ] as const) {
      await phone.see(word);
      await phone.tap('Test yourself');
      // The prompt is tapped only where the table gives one. Each of the four words then takes two
      // wrong answers, eight in all, and the lesson still comes to its end.
      if (prompt) await phone.tap(prompt);
      await phone.answerCard('Incorrect');
      await phone.answerCard('Incorrect');
    }
    await phone.see('Oops');
    await phone.control({ failingPaths: [] });
    await phone.tap('Try Again');
    await phone.see('Lesson complete!');
    assertNoAnswers();
  },
);
