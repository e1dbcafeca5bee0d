/*
 * Checks the feedback on a spoken phrase, with the server's own speech in place of a learner's
 * voice. A recording is uploaded under the learner's id first, then feedback is asked for by its
 * path. The answer holds a score for each recognised word and a text that explains a missing
 * score.
 */
import {
  isFeedbackExampleResponsePayload,
  isFeedbackResponsePayloadSchema,
  PronunciationFeedbackEnabledLanguages,
} from '@tavrel/models';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const PAIR = '/api/v1/en-US_es-MX/pronunciation';

const startLearner = async () => {
  // Uploading takes the session, while asking for feedback takes the token.
  const { id, session, token } = await cloud.signUp();
  const recording = `audio/${id}/take.wav`;
  return {
    recording,
    record: (sound: Uint8Array) =>
      cloud.call(`/cloud/files/${recording}`, { method: 'PUT', token: session, body: sound }),
    // What a test passes comes last, so it can name another recording than the learner's own.
    ask: (body: object) =>
      cloud.call(`${PAIR}/feedback`, { token, body: { duration: 2000, recording, ...body } }),
  };
};

const speak = async (text: string): Promise<Buffer> =>
  (await cloud.call(`/media/speech/es-MX/${encodeURIComponent(text)}`)).body;

const scoresOf = ({ wordsAccuracy }: { wordsAccuracy: Record<string, number>[] }) =>
  wordsAccuracy.flatMap((word) => Object.values(word));

test('the phrase itself scores high, and words that were not said get no score', async () => {
  const { ask, record } = await startLearner();
  await record(await speak('¿Dónde está la estación?'));
  const right = (await ask({ phrase: '¿Dónde está la estación?' })).body.data;
  expect(isFeedbackResponsePayloadSchema(right)).toBe(true);
  // The words keep their order and their punctuation, as the app has to find them in the phrase.
  expect(right.wordsAccuracy.flatMap(Object.keys)).toEqual(['¿Dónde', 'está', 'la', 'estación?']);
  expect(Math.min(...scoresOf(right))).toBeGreaterThan(80);
  expect(right.feedbackText).toContain('every word came close');
  const wrong = (await ask({ phrase: 'Mi perro come pan con queso' })).body.data;
  expect(wrong.wordsAccuracy).toEqual([]);
  expect(wrong.feedbackText).toContain('Was it another one');
  const unnamed = (await ask({})).body.data;
  expect(unnamed.wordsAccuracy).toEqual([]);
  expect(unnamed.feedbackText).toContain('Nobody told which phrase this is');
});

test('silence gets no score, and neither does what is no sound or somebody else’s', async () => {
  const [learner, other] = [await startLearner(), await startLearner()];
  const spoken = await speak('hola');
  // Keeps the 44 bytes of the header and fills the rest with zeros: a valid recording of the same
  // length, but silent.
  await learner.record(Buffer.concat([spoken.subarray(0, 44), Buffer.alloc(spoken.length - 44)]));
  const silent = (await learner.ask({ phrase: 'hola' })).body.data;
  expect(silent).toMatchObject({ wordsAccuracy: [] });
  expect(silent.feedbackText).toContain('no speech to be heard');
  expect((await other.ask({ recording: learner.recording })).status).toBe(403);
  // This must come before the upload below. The learner's own path has no file yet, which gives
  // 404; with a file that is no sound, it gives 400.
  expect((await other.ask({})).status).toBe(404);
  await other.record(Buffer.from('not a sound'));
  expect((await other.ask({})).status).toBe(400);
});

test.each(PronunciationFeedbackEnabledLanguages)('%s has phrases to speak', async (pair) => {
  const { token } = await cloud.signUp();
  const { data } = (await cloud.call(`/api/v1/${pair}/pronunciation/sentence`, { token })).body;
  expect(isFeedbackExampleResponsePayload(data)).toBe(true);
});
