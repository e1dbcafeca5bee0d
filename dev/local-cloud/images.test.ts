/*
 * Tests picture search, a learner's own pictures and the pictures recommended for words, all
 * through the interface of a local cloud. Expected values come from the same language content that
 * the cloud uses, so the tests needn't know the ids of words. Each test signs up a learner, whose
 * token goes with the calls to the cloud.
 */
import { getContent } from './learning/languageContent';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const API = '/api/v1/en-US_es-MX';
const search = (token: string, query: Record<string, string>) => {
  // The query comes last and so can replace the defaults, such as the engine or the page.
  const parameters = new URLSearchParams({ engine: 'google', lang: 'es-MX', page: '1', ...query });
  return cloud.call(`${API}/image_search?${parameters}`, { token });
};

test('any text finds two pages of pictures, all different and all there', async () => {
  const { token } = await cloud.signUp();
  const pages = await Promise.all(
    ['1', '2'].map(async (page) => (await search(token, { q: 'perro', page })).body.data),
  );
  const urls: string[] = pages.flat().map(({ url }) => url);
  // The addresses of both pages are counted together, so a picture that appears on both would make
  // the set smaller than 36.
  expect(new Set(urls).size).toBe(36);
  const first = await fetch(urls[0]!);
  expect(first.headers.get('content-type')).toContain('image/svg+xml');
  const eTag = first.headers.get('etag')!;
  // Sending the tag back asks whether the picture has changed; 304 means that the copy at hand is
  // still good.
  const again = await fetch(urls[0]!, { headers: { 'if-none-match': eTag } });
  expect(again.status).toBe(304);

  // This text makes the engine "google" fail, so that the app's way of handling a 502 can be
  // tried. The same text works with "brave".
  expect((await search(token, { q: 'no google' })).status).toBe(502);
  expect((await search(token, { q: 'no google', engine: 'brave' })).status).toBe(200);
  expect((await search(token, { q: 'perro', page: '3' })).status).toBe(400);
});

test("a learner's own picture is found by its hash and known to be in use", async () => {
  const { id, token } = await cloud.signUp();
  const ask = async () =>
    (await cloud.call(`${API}/image_exists`, { token, body: { hash: 'abc' } })).body.data;
  expect(await ask()).toEqual({ assigned: false });

  const url = `images/${id}/abc.jpg`;
  const add = (to: string) =>
    cloud.call(`${API}/images`, { token, body: { hash: 'abc', source: 'camera', url: to } });
  // The folder in the address must be the learner's own id, or the picture is refused.
  expect((await add('images/somebody/abc.jpg')).status).toBe(403);
  await add(url);
  // Adding a picture makes it known by its hash, but it counts as assigned only once a word uses
  // it.
  expect(await ask()).toEqual({ ref: url, assigned: false });

  const images = [{ url, private: true }, { url: 'https://example.com/a.jpg' }];
  await cloud.call(`${API}/image_associations/word/casa`, { token, body: { images } });
  expect(await ask()).toEqual({ ref: url, assigned: true });
});

test('a word brings enough pictures of its own, a word of a sentence some', async () => {
  const { token } = await cloud.signUp();
  const recommend = async (to: string) =>
    (await cloud.call(`${API}/image_associations/${to}/search`, { token })).body.data;
  const { sentences, wordsById } = getContent('en-US_es-MX');
  const [word] = wordsById.values();
  const images = await recommend(`word/${word!.id}`);
  expect(images).toHaveLength(6);
  expect(images[0].url).toContain(word!.picture);
  // Some words of a sentence have no entry or no picture, so the first one that has both is taken.
  const inSentence = sentences[0]!.words.find(({ entry }) => entry?.picture);
  expect(await recommend(`sentence_word/${inSentence!.id}`)).toHaveLength(3);
  expect(await recommend('word/unknown')).toEqual([]);
});

test('a particle brings no pictures of the words that explain it', async () => {
  const { token } = await cloud.signUp();
  const particle = getContent('en-US_ja-JP').dictionary.find(({ learn }) => learn === 'は')!;
  const to = `/api/v1/en-US_ja-JP/image_associations/word/${particle.id}/search`;
  const urls = (await cloud.call(to, { token })).body.data.map(({ url }: { url: string }) => url);
  // Makes sure that the explanation does contain the word; otherwise the last check would pass
  // without showing anything.
  expect(particle.known).toContain('marks');
  expect(urls).toHaveLength(6);
  expect(urls.join(' ')).not.toMatch(/mark/);
});
