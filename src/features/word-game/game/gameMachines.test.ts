/*
 * Plays both versions of the game against a mocked server and checks which requests go out, in
 * what order, and where the machines end up. Navigation, tracking and server calls all write to
 * the one list mockSteps, so a single comparison covers their order as well. mockAnswer decides
 * how the server replies and can be swapped in the middle of a test. After each event that starts
 * a request, a test has to wait with settle() before it looks at the outcome.
 */
import { createActor } from 'xstate';
import { settle, startAppStore } from '#/state/testStore';
import { botWordGameMachine } from './botWordGameMachine';
import { botWordGetCluesGameMachine } from './botWordGetCluesGameMachine';

/**
 * The "mock" prefix is needed: Jest lifts jest.mock calls above the imports and lets their
 * factories use only outer variables named so.
 */
const mockSteps: unknown[] = [];
let mockAnswer: (payload: object) => Promise<object>;

jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: { navigate: (route: string) => mockSteps.push(route) },
}));
jest.mock('#/services/analytics', () => ({
  analytics: {
    track: (name: string, { clues, status }: never) => mockSteps.push([name, clues, status]),
  },
}));
// completeBotGame is rejected every time, so the tests that close a game also show that a failed
// report disturbs nothing.
jest.mock('#/services/serviceClient', () => ({
  invokeInServer: (name: string, { params }: { params: { payload: object } }) => {
    mockSteps.push([name, params.payload]);
    return name === 'completeBotGame' ? Promise.reject(new Error()) : mockAnswer(params.payload);
  },
}));

const word = { images: [], knownWordText: 'cat', learnWordText: 'gato', wordId: 'w' };
const input = { gameId: 'g', langPairCode: 'en-US_es-MX', word } as const;
const perro = { word: 'perro.', translation: 'dog?' };

// The list is emptied in place, since the mocks keep writing to this same array.
beforeEach(() => {
  startAppStore();
  mockSteps.length = 0;
  mockAnswer = async () => ({ response: perro });
});
const startGiving = () => {
  const actor = createActor(botWordGameMachine, { input }).start();
  actor.send({ type: 'INITIALIZE', send: actor.send });
  const say = async (clue: string) => {
    actor.send({ type: 'SUBMITTED_CLUE', clue });
    await settle();
    return actor.getSnapshot().value;
  };
  return { actor, say };
};
/**
 * Returns after the first request has had time to settle, so with the default answer one clue has
 * been given and mockSteps holds one request.
 */
const startGetting = async () => {
  const actor = createActor(botWordGetCluesGameMachine, { input }).start();
  actor.send({ type: 'INITIALIZE', send: actor.send });
  actor.send({ type: 'USER_ASKED_FOR_FIRST_CLUE' });
  await settle();
  return actor;
};
const clueOf = (step: unknown) =>
  (step as [string, { clueSequenceNum: number }])[1].clueSequenceNum;

test('a clue counts when it is sent: each failure costs one, and the sixth the game', async () => {
  const { actor, say } = startGiving();
  // Four ways to fail: the call rejects, an error message comes along with a good response, the
  // word is a single letter once trimmed, and the response is missing.
  const failures = [
    () => Promise.reject(new Error('No connection')),
    async () => ({ errorMessage: 'No idea', response: perro }),
    async () => ({ response: { word: ' a ', translation: 'a' } }),
    async () => ({}),
  ];
  for (let number = 1; number <= 6; number++) {
    // The remainder cycles through the list: clue 1 gets failures[1], clue 4 gets failures[0] and
    // clue 6 gets failures[2].
    mockAnswer = failures[number % failures.length]!;
    const state = await say(`clue ${number}`);
    expect(state).toBe(number < 6 ? 'processedClueWithError' : 'closeAfterError');
    actor.send({ type: 'WANTS_TO_ENTER_NEW_CLUE' });
  }
  expect(mockSteps.map(clueOf)).toEqual([1, 2, 3, 4, 5, 6]);
  expect(mockSteps[0]).toMatchObject(['postNewClueToBotGame', { wordId: 'w', clue: 'clue 1' }]);
  // Only the first clue carries the word; from the second on its fields are undefined.
  expect(mockSteps[1]).toMatchObject(['postNewClueToBotGame', { wordId: undefined }]);

  // Drops the six requests, so that only the steps of closing are compared below.
  mockSteps.length = 0;
  actor.send({ type: 'CLOSE', status: 'completed_error' });
  await settle();
  expect(mockSteps).toEqual([
    'Home',
    ['completeBotGame', { cluesUsed: 6, gameId: 'g', gameState: 'completed_error' }],
    ['word_game_complete', 6, 'completed_error'],
  ]);
});

test('an answer loses its last marks, and comes too late for a game that was closed', async () => {
  const { actor, say } = startGiving();
  await say('an animal');
  expect(actor.getSnapshot().context.lastResponse).toEqual({ word: 'perro', translation: 'dog' });
  // The second clue is still on its way when the game is closed, as nothing waits between the two
  // events.
  actor.send({ type: 'WANTS_TO_ENTER_NEW_CLUE' });
  actor.send({ type: 'SUBMITTED_CLUE', clue: 'it purrs' });
  actor.send({ type: 'CLOSE', status: 'in_progress' });
  const { messages } = actor.getSnapshot().context;
  await settle();
  // toBe compares identity: the late answer must not even have led to a new array.
  expect(actor.getSnapshot().context.messages).toBe(messages);
});

test('a clue that did not come is asked for again, at no cost but for the sixth', async () => {
  const actor = await startGetting();
  // The test itself decides that the guess was wrong, by asking for another clue straight after
  // it.
  const guess = async (text: string) => {
    actor.send({ type: 'SUBMITTED_GUESS', guess: text });
    actor.send({ type: 'WANTS_ANOTHER_CLUE' });
    await settle();
  };
  mockAnswer = () => Promise.reject(new Error('No connection'));
  await guess('perro');
  expect(actor.getSnapshot().value).toBe('gettingClueErrored');
  mockAnswer = async () => ({ response: perro });
  actor.send({ type: 'WANTS_ANOTHER_CLUE' });
  await settle();
  // The repeated request equals the failed one, number and guess included: a failure leaves
  // cluesGiven and lastGuess as they were.
  expect(mockSteps[1]).toEqual(mockSteps[2]);
  expect(actor.getSnapshot().context).toMatchObject({ cluesGiven: 2, lastGuess: undefined });
  expect(actor.getSnapshot().context.messages.at(-1)?.content).toEqual(perro);

  for (const text of ['uno', 'dos', 'tres']) await guess(text);
  mockAnswer = () => Promise.reject(new Error('No connection'));
  await guess('cuatro');
  // Clue 2 appears twice because its first request failed. The sixth fails as well, but at the
  // limit that ends the game, with five clues counted.
  expect(mockSteps.map(clueOf)).toEqual([1, 2, 2, 3, 4, 5, 6]);
  expect(actor.getSnapshot().value).toBe('closeAfterError');
  expect(actor.getSnapshot().context.cluesGiven).toBe(5);
});

test('who leaves before a clue has come has not begun', async () => {
  // A promise that never settles keeps the machine in gettingClue, before any clue has been
  // counted.
  mockAnswer = () => new Promise(() => {});
  const actor = await startGetting();
  mockSteps.length = 0;
  actor.send({ type: 'CLOSE', status: 'yet_to_start' });
  // toEqual passes over undefined properties, so cluesUsed may be missing here although the
  // payload has it as undefined.
  expect(mockSteps).toEqual([
    'Home',
    ['completeBotGame', { gameId: 'g', gameState: 'yet_to_start' }],
    ['word_game_complete', undefined, 'yet_to_start'],
  ]);
});
