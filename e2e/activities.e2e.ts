/*
 * Plays a whole lesson in the browser, tapping right and wrong answers and checking the verdicts.
 * The lesson is a fixed one, put in place of the service's answer, so the steps below must follow
 * the order of its data groups. Two ways share it: the first begins at 0 and ends with 8
 * activities completed, and the second resumes there and goes on to the end.
 */
import { DOUBLE_TAP_MS } from '../src/platform/doubleTap';
import { activitiesLesson } from './activitiesLesson';
import type { Phone } from './phone';
import { way } from './way';

/**
 * For a text, `exact` keeps "pan" from matching "panes." or "Pan". When several buttons share a
 * name, the last one in the page is pressed.
 */
const press = (phone: Phone, name: string | RegExp) =>
  phone.page.getByRole('button', { name, exact: true }).last().click();

/** As slowly as a finger: two quick taps on one spot count as one, and the parts move. */
const putInOrder = async (phone: Phone, parts: readonly string[]) => {
  for (const part of parts) {
    // Waits before the first part too, since the tap before it may have hit the same spot.
    await phone.page.waitForTimeout(DOUBLE_TAP_MS);
    await press(phone, part);
  }
};

/** A double click must not skip anything. */
const goOn = async (phone: Phone, verdict?: 'Correct' | 'Incorrect!') => {
  if (verdict) await phone.see(new RegExp(`^${verdict}$`));
  await phone.page.getByRole('button', { name: 'Continue' }).last().dblclick();
  // The next question can earn the same verdict, so the old one must be gone before anybody looks
  // for it again.
  if (verdict) await phone.gone(new RegExp(`^${verdict}$`));
};

const start = async (phone: Phone, completedActivities: number) => {
  // Set up before the app starts, so that no request for a lesson gets past it.
  await phone.page.route('**/lessons/lesson_by_id/*', (route) =>
    route.fulfill({ json: { data: activitiesLesson } }),
  );
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.openScreen('Lesson', { lessonId: activitiesLesson.id, completedActivities });
  // The button's name depends on the progress: at 0 the lesson says "Continue", and above that
  // "Resume".
  await press(phone, completedActivities ? 'Resume' : 'Continue');
};

const seeCompleted = (phone: Phone, count: number) =>
  phone.see(`${count}/${activitiesLesson.trainers[0]!.dataGroups.length}`);

/** The questions come in no fixed order; every other one is answered wrongly. */
const answerWords = async (phone: Phone) => {
  const { page } = phone;
  // The words come in this order, while the kind of question varies and is read from the heading.
  // The empty text stands for the exercise that matches both sounds, which is always solved. By
  // index, "pan" is right at 0 and wrong at 3 and 5, and "café" is right at 2, 4 and 6.
  const asked = ['pan', '', 'café', 'pan', 'café', 'pan', 'café'];
  for (const [index, target] of asked.entries()) {
    const isRight = index % 2 === 0;
    const verdict = isRight ? 'Correct' : 'Incorrect!';
    const heading = page.getByText(
      /^(What do you hear|Match Sound|Arrange word parts|Do you remember)/,
    );
    const text = await heading.innerText();
    if (!target) {
      for (const sound of [0, 1]) {
        await page.getByRole('button', { name: 'Listen' }).nth(sound).click();
        // A text that is already matched is disabled, so it is not offered for the second sound.
        const texts = page.getByRole('button', { name: /^(pan|café)$/, disabled: false });
        await texts.first().click();
        // Which text belongs to the sound is not known here. If the prompt is still there, the
        // first guess was wrong, and the other text is tapped.
        if (await page.getByText('Now select').isVisible()) await texts.last().click();
      }
      await goOn(phone, 'Correct');
    } else if (text.startsWith('What')) {
      await press(phone, isRight ? target : target === 'pan' ? 'café' : 'pan');
      await goOn(phone, verdict);
    } else if (text.startsWith('Arrange')) {
      const parts = target === 'pan' ? ['pa', 'n'] : ['ca', 'fé'];
      // Reversed, the parts give a sure mistake: "n" before "pa".
      await putInOrder(phone, isRight ? parts : parts.reverse());
      await goOn(phone, verdict);
    } else {
      await page
        .getByRole('button', { name: /^Picture/ })
        .first()
        .click();
      // The first picture may or may not be the right one, so either verdict will do.
      await phone.see(/^(Correct|Incorrect!)$/);
      await goOn(phone);
    }
    // Lets the next question appear, or the loop could read the old heading again.
    await page.waitForTimeout(200);
  }
};

way('Words, sentences, grammar and stories are taught and asked for', async (phone) => {
  await start(phone, 0);

  await phone.see('Guess what it means');
  await press(phone, 'See it in a sentence');
  await phone.tap('See translation');
  await goOn(phone);
  await phone.see('café');
  await press(phone, 'Listen');
  await goOn(phone);
  await seeCompleted(phone, 1);
  await answerWords(phone);

  await seeCompleted(phone, 2);
  await press(phone, 'Grammar');
  await press(phone, 'Cultural notes');
  await press(phone, 'See translation');
  await goOn(phone);

  await phone.see('Listen and build');
  await press(phone, 'panes.');
  // Takes back the part just placed. Were "panes." still in the answer, the right order below
  // could not be judged correct.
  await press(phone, 'Reset');
  await putInOrder(phone, ['Quiero', 'dos', 'panes.']);
  await goOn(phone, 'Correct');
  await press(phone, 'Need a hint?');
  // One wrong word settles the question: the answer is shown without the rest being placed.
  await press(phone, 'Quiere');
  await phone.see('Answer: Quiero dos panes.');
  await goOn(phone, 'Incorrect!');

  await phone.see('One or many');
  await goOn(phone);
  await phone.see('Ana ______ pan.');
  await press(phone, 'Need a hint?');
  await press(phone, 'See translation');
  await press(phone, 'compra');
  await goOn(phone, 'Correct');
  await press(phone, 'quiere');
  await goOn(phone, 'Incorrect!');

  await press(phone, 'Start Story');
  await phone.see('You can now tap');
  // Tapping a sentence of the story opens its translation, and closing must take it away again
  // before the story ends.
  await phone.tap('Luego toma un café.');
  await phone.see('Then she has a coffee.');
  await press(phone, 'Close');
  await phone.gone('Then she has a coffee.');
  await press(phone, 'End story');
  await phone.see('Bravo!');
  await goOn(phone);

  await press(phone, 'See translation');
  await press(phone, 'Pan');
  await goOn(phone, 'Correct');
  // A wrong choice must also name the right one.
  await press(phone, 'Un té');
  await phone.see('Answer: Un café');
  await goOn(phone, 'Incorrect!');
  await seeCompleted(phone, 8);
});

way('Letters, similar words and conversations are taught and asked for', async (phone) => {
  const { page } = phone;
  const listen = () => page.getByRole('button', { name: 'Listen' });
  // Starts with eight activities done, where the way above stops.
  await start(phone, 8);

  await press(phone, 'See/Listen it in a word');
  await goOn(phone);
  await press(phone, 'a');
  await goOn(phone, 'Correct');
  await press(phone, 'eh');
  await phone.see('Answer: a');
  await goOn(phone, 'Incorrect!');

  await phone.see('similar sounding');
  // Both sounds are played before going on.
  for (const sound of [0, 1]) await listen().nth(sound).click();
  await goOn(phone);
  // Which of the two words sounds is left to chance.
  for (const word of [/^pero/, /^perro/]) {
    await phone.see('select the word');
    await listen().click();
    await press(phone, word);
    await phone.see(/^(Correct|Incorrect!)$/);
    await goOn(phone);
    // `goOn` was given no verdict and so did not wait. Without this, the first word's verdict
    // could pass for the second's.
    await phone.gone(/^(Correct|Incorrect!)$/);
  }

  await phone.see('Aquí tienes.');
  await goOn(phone);
  await phone.see('Choose the correct answer');
  await press(phone, 'pan');
  await goOn(phone, 'Correct');
  await press(phone, 'tengo');
  await goOn(phone, 'Incorrect!');
  await phone.see('select what you hear');
  await press(phone, 'Quiero pan.');
  // Either verdict is accepted, as the sentence that sounds is not known here.
  await phone.see(/^(Correct|Incorrect!)$/);
  await goOn(phone);
  await phone.see('Great job!');
});
