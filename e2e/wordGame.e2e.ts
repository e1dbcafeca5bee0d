/*
 * Plays the daily word game from both sides, giving clues and guessing, and then practises a quick
 * chat. The game walks share `startOnTheDay`, which fixes the date before the app starts, so that
 * the word is known in advance. Each walk also takes a wrong turn, such as a refused clue, a lost
 * connection or a misplaced line, and goes on from there.
 */
import type { Phone } from './phone';
import { way } from './way';

/** The game of this day gives clues about "café", and offers "caballo" first. */
const DAY = new Date('2025-12-30T12:00:00');

const openGame = ({ page }: Phone) => page.getByLabel('Word game').first().click();
const startOnTheDay = async (phone: Phone) => {
  // The clock must stand at this day before the app loads, since the expected words belong to it.
  await phone.page.clock.install({ time: DAY });
  await phone.startAsLearner({ pair: 'en-US_es-MX' });
  await openGame(phone);
};
const send = async ({ page }: Phone, field: string, text: string) => {
  await page.getByPlaceholder(field).fill(text);
  await page.getByPlaceholder(field).press('Enter');
};
/**
 * A sheet may lie over a page that has a close button too; the last one in the document is taken.
 */
const close = ({ page }: Phone) => page.getByRole('button', { name: 'Close' }).last().click();

way('A good clue wins the day’s game, which is then over', async (phone) => {
  const say = (clue: string) => send(phone, 'Describe the word', clue);
  await startOnTheDay(phone);
  await phone.tap('Give Clues');
  await phone.see('caballo');
  await phone.tap('Play now');
  // "Horse" is the translation of "caballo", so the clue gives the word away and is refused. The
  // count that follows still reads 6.
  await say('It is a horse');
  await phone.see('Give clues without using the actual word.');
  await phone.tap('Ok');
  await phone.see('6 chances left');

  // The clue is sent without a connection and gets no guess, yet the count goes from 6 to 5 once
  // the learner continues. The same clue can then be given again.
  await phone.context.setOffline(true);
  await say('It is an animal');
  await phone.see(/trouble guessing/);
  await phone.context.setOffline(false);
  await phone.tap('Continue');
  await phone.see('5 chances left');
  await say('It is an animal');
  await phone.tap('Give another clue');
  await say('You can ride it');
  await phone.see('caballo (horse)');
  await phone.tap('You won!');
  await phone.see('Check back tomorrow to play again.');
  await close(phone);

  await phone.seeHome();
  // Opening the game a second time on the same day must show that it is over, not a new round.
  await openGame(phone);
  await phone.see(/already played today's game/);
  await phone.tap("See this month's leaderboard");
  await phone.see(/^YOU$/);
});

way('A word is guessed from clues, without its accent', async (phone) => {
  const guess = (word: string) => send(phone, 'Guess the word', word);
  await startOnTheDay(phone);
  await phone.tap('Get Clues');
  await phone.tap('Play now');
  await phone.tap('Ask for the first clue');
  await phone.see('A mucha gente le gusta.');
  await phone.page.getByLabel('Translate').click();
  await phone.see('Many people like it.');
  await guess('coffee');
  await phone.see('Unfortunately, that is not correct.');

  // Just this path fails, and it does so until the empty list below replaces the setting; "Try
  // again" then gets the clue.
  await phone.control({ failingPaths: [{ path: '/get_new_clue', status: 500 }] });
  await phone.tap('Ask for another clue');
  await phone.see(/trouble fetching clue/);
  await phone.control({ failingPaths: [] });
  await phone.tap('Try again');
  await phone.see('4 clues left');
  // "cafe" wins although the word is "café"; the accent is merely mentioned.
  await guess('cafe');
  await phone.see('Remember to use accents');
  await phone.tap('You won!');
  await close(phone);
  await phone.seeHome();
});

way('A conversation is practised until it counts as practised', async (phone) => {
  const { page } = phone;
  const order = ['¿De dónde eres?', 'Soy de Canadá', '¿Te gusta la ciudad?', 'Sí, me gusta mucho'];
  await phone.startAsLearner({ pair: 'en-US_es-MX' });
  await phone.seeHome();
  await phone.openLink('tavrelombrin://quickChats');
  await phone.see(/^Discover everyday phrases/);
  await close(phone);
  // The introduction has to be gone before the next tap, or it could still lie over the list.
  await phone.gone(/^Discover everyday phrases/);
  await phone.tap('Meeting someone');
  // Without chance, each question begins at the first line that is left, and its upper answer is right.
  await page.evaluate('Math.random = () => 0');
  await phone.tap(/^Practice$/);
  // Three rounds are played. "Practice Again" is tapped after the first and second; after the
  // third the walk returns to the list.
  for (let practices = 1; practices <= 3; practices++) {
    await phone.see('Tap the correct option to complete the conversation');
    await phone.tap('Hola, soy Alex. ¿Cómo te llamas?');
    await phone.tap('Continue');
    await phone.see('Listen to the audio and tap what you hear');
    await phone.tap('¡Hola, Alex! Me llamo Sam.');
    await phone.tap('Continue');
    await phone.see(order[0]!);
    // The last line is tapped too early to bring up the tip. Once the tip is closed, a second tap
    // on that line takes it back, so the ordering below starts afresh.
    if (practices === 1) {
      await phone.tap(order[3]!);
      await phone.see('Tap the incorrectly placed word to reset it.');
      await close(phone);
      await phone.gone('Tap the incorrectly placed word to reset it.');
      await phone.tap(order[3]!);
    }
    // The first line already stands in its place, so the learner taps the other three in order.
    for (const line of order.slice(1)) await phone.tap(line);
    await phone.tap('Continue');
    await phone.see('Way to go!');
    if (practices < 3) await phone.tap('Practice Again');
  }
  await phone.tap('Back to Quick Chats');
  // The chat leaves the list it was opened from and is found again under "Practiced".
  await phone.gone('Meeting someone');
  await phone.tap(/^Practiced$/);
  await phone.see('Meeting someone');
});
