/*
 * Checks the translation and speech of a learner's own texts through the running server. A known
 * sentence is found despite a leading space, a small first letter and a missing full stop; an
 * unknown one gives 404.
 */
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

test('own texts are spoken, and translated where the translation is known', async () => {
  const { token } = await cloud.signUp();
  const ask = async (path: string, text: string) => {
    const { body } = await cloud.call(
      `/api/v1/en-US_es-MX${path}?text=${encodeURIComponent(text)}`,
      { token },
    );
    return body.data ?? body.statusCode;
  };
  expect(await ask('/translate_sentence', ' my dog is big')).toEqual({
    text: 'Mi perro es grande.',
  });
  expect(await ask('/translate_sentence', 'the dog')).toEqual({ text: 'perro' });
  expect(await ask('/translate_sentence', 'My dog is a lawyer.')).toBe(404);

  // The text is encoded here and again in ask, yet the address must hold it encoded once.
  const url = await ask('/audio/tts', encodeURI('¿Qué? 100 %'));
  expect(decodeURIComponent(new URL(url).pathname)).toBe('/media/speech/es-MX/¿Qué? 100 %');
  expect((await fetch(url)).headers.get('content-type')).toMatch(/audio/);
});
