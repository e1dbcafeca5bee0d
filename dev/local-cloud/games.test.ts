/*
 * Plays the bot's word game and the quick chats through the HTTP interface of a local cloud. One
 * TestCloud serves all tests, and each test signs up a learner of its own. The time travels with
 * each request as local_time, so a test can move from noon to past midnight, or into the next
 * month, without waiting. Inside a test the calls build on each other: later answers depend on the
 * games and conversations finished before.
 */
import {
  isGetNewBotGameResultV2Type,
  isQuickChatsScenario,
  isQuickChatsScenarioMessage,
  QuickChatsEnabledLanguages,
} from '@tavrel/models';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

/**
 * Returns the learner's id and a call function bound to their token and language pair. A body,
 * even an empty one, carries the time as local_time; without a body it goes into the query,
 * encoded because the "+" of "+02:00" would otherwise be read as a space.
 */
const startLearner = async (pair = 'en-US_es-MX') => {
  const { id, token } = await cloud.signUp();
  return {
    id,
    call: async (time: string, path: string, body?: object) => {
      // Resetting goes across languages, so its path has no pair in front.
      const address = `/api/v1${path.startsWith('/bot_game/reset') ? '' : `/${pair}`}${path}`;
      const answer = await (body
        ? cloud.call(address, { token, body: { ...body, local_time: time } })
        : cloud.call(`${address}?limit=3&local_time=${encodeURIComponent(time)}`, { token }));
      // The path is compared with itself only so that a wrong status shows which request it
      // belongs to.
      expect([path, answer.status]).toEqual([path, 200]);
      return answer.body.data;
    },
  };
};

const NOON = '2024-05-20T12:00:00.000+02:00';
const EVENING = '2024-05-20T23:59:00.000+02:00';
const NEXT_DAY = '2024-05-21T00:01:00.000+02:00';

test('the day has one game, which is over once it was played, and a win counts for the month', async () => {
  const { call, id } = await startLearner();
  const start = (time: string) => call(time, '/bot_game/get_new_game_v2');
  const complete = (gameId: string, gameState: string) =>
    call(NEXT_DAY, '/bot_game/complete', { gameId, gameState, cluesUsed: 1 });
  const game = await start(NOON);
  expect(isGetNewBotGameResultV2Type(game)).toBe(true);
  const { gameId, words } = game.giveCluesVersion;
  expect(words).toHaveLength(10);
  // A state that ends nothing must leave the game open, even when it is sent with the next day's
  // time: the evening still gets the same game.
  await complete(gameId, 'yet_to_start');
  expect(await start(EVENING)).toEqual(game);

  const say = (clueSequenceNum: number, clue: string, wordId?: string) =>
    call(EVENING, '/bot_game/post_new_clue', { clue, clueSequenceNum, gameId, wordId });
  const [word] = words;
  const { response } = await say(1, 'It is an animal', word.wordId);
  expect(response.word).not.toBe(word.learnWordText);
  expect((await say(2, 'It is an animal')).response).not.toEqual(response);

  // It ends after midnight, and still is the day's only one.
  await complete(gameId, 'completed_guessed_right');
  // Completing is repeated on purpose: the ranking below must still show one win, not two.
  await complete(gameId, 'completed_guessed_right');
  // A refused game is an ordinary answer with status 200, as call checks, and has only an
  // errorMessage.
  expect(await start(EVENING)).toEqual({ errorMessage: expect.any(String) });
  expect(await say(3, 'It barks')).toEqual({ errorMessage: expect.any(String) });
  const next = await start(NEXT_DAY);
  expect(next.getCluesVersion.word).not.toEqual(game.getCluesVersion.word);

  const board = (time: string) => call(time, '/wordgame_leaderboard');
  const ranking = await board(NEXT_DAY);
  expect(ranking).toHaveLength(4);
  expect(ranking.at(-1)).toMatchObject({ userId: id, wins: 1 });
  // In Chicago it is still May, and then it is not.
  expect((await board('2024-06-01T06:00:00.000+02:00')).at(-1)).toMatchObject({ userId: id });
  // 08:00 at +02:00 is 01:00 on 1 June in Chicago. The request before, at 06:00, was still 23:00
  // on 31 May there, so the win drops out between the two.
  const june = await board('2024-06-01T08:00:00.000+02:00');
  expect(june.map(({ userId }: { userId: string }) => userId)).not.toContain(id);

  await call(EVENING, '/bot_game/reset_gameplays', {});
  expect(await start(EVENING)).toEqual(game);
});

test('a clue that was lost can be asked for again', async () => {
  const { call } = await startLearner('en-US_fr-FR');
  const { gameId } = (await call(NOON, '/bot_game/get_new_game_v2')).getCluesVersion;
  const ask = (clueSequenceNum: number) =>
    call(NOON, '/bot_game/get_new_clue', { clueSequenceNum, gameId, userResponse: 'chat' });
  // Number 2 is asked for twice, as after a lost answer, and 6 skips some numbers. Four answers
  // with one repeated leave three different words.
  const clues = [await ask(1), await ask(2), await ask(2), await ask(6)];
  expect(clues[1]).toEqual(clues[2]);
  expect(new Set(clues.map(({ response }) => response.word)).size).toBe(3);
});

test.each(QuickChatsEnabledLanguages)('%s: every conversation can be practised', async (pair) => {
  const { call } = await startLearner(pair);
  const scenarios = await call(NOON, '/quick_chats/scenarios');
  expect(scenarios.length).toBeGreaterThanOrEqual(6);
  for (const scenario of scenarios) {
    expect(isQuickChatsScenario(scenario)).toBe(true);
    const { messages } = await call(NOON, `/quick_chats/scenario_info/${scenario.id}`);
    expect(messages.every((message: unknown) => isQuickChatsScenarioMessage(message))).toBe(true);
    const texts = messages.map(({ learnText }: { learnText: string }) => learnText);
    expect([texts.length, new Set(texts).size]).toEqual([8, 8]);
  }
  // The second conversation is marked, not the first, so the check below also shows that
  // practising doesn't change the order of the list.
  await call(NOON, `/quick_chats/scenario/mark_practiced/${scenarios[1].id}`, {});
  const [first, second] = await call(NOON, '/quick_chats/scenarios');
  expect([first.practiced, second.practiced]).toEqual([undefined, 1]);
});
