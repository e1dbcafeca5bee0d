/*
 * Checks that the local site serves the pages and videos that the app links to from its own lists,
 * and that the support page shows request data as text. The lists are imported from the app
 * itself, so an entry added there without its page fails here.
 */
import { defaultArticles } from '../../src/services/defaultArticles';
import { defaultMethodVideos } from '../../src/services/defaultMethodVideos';
import { createGrammarArticles } from './grammarArticles';
import { TestCloud } from './testCloud';

// Jest lifts this above the imports, so the lists are built with these settings; `virtual` spares
// it from having to find the module. Videos get paths under `/media` on this server.
jest.mock(
  '#/platform/buildSettings',
  () => ({ buildSettings: { SITE_URL: '', MEDIA_BUCKET_URL: '/media' } }),
  { virtual: true },
);

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

test('the articles and videos that the app lists by itself are there', async () => {
  for (const { title, description, url } of defaultArticles) {
    const { body, status } = await cloud.call(url);
    // Quotes are escaped in the page but not in the list. A trailing " ..." is cut from the
    // description below, since the page goes on with the full text.
    const text = String(body).replaceAll('&#34;', '"');
    expect([url, status]).toEqual([url, 200]);
    expect(text).toContain(`<h1>${title}</h1>\n<p>${description.replace(/ \.\.\.$/, '')}`);
  }
  for (const { url } of defaultMethodVideos) {
    // Bytes 4 to 7 are a part of the file, so the answer must be 206; players ask for ranges in
    // order to seek.
    const { headers, status } = await cloud.call(url, { headers: { range: 'bytes=4-7' } });
    expect([url, status, headers.get('content-type')]).toEqual([url, 206, 'video/mp4']);
  }
  for (const { link, title } of Object.values(createGrammarArticles('')).flat()) {
    expect(String((await cloud.call(link)).body)).toContain(`<h1>${title}</h1>`);
  }
  expect(String((await cloud.call('/blog')).body)).toContain(defaultArticles[0]!.title);
  // The encoded slash must not lead out of the blog to another page.
  expect((await cloud.call('/blog/..%2Fmethod')).status).toBe(404);
});

test('the support page shows what the app tells about the learner, and never runs it', async () => {
  // Accented letters and signs beyond ASCII show whether the decoded bytes are read as UTF-8; the
  // tag shows whether they are escaped.
  const request = { email: 'ada+é@example.com', device: '<b>Ünit</b> ≥>?' };
  const app = Buffer.from(JSON.stringify(request)).toString('base64');
  const { body } = await cloud.call(`/help/requests/new?app=${app}`);
  expect(String(body)).toContain('<dd>ada+é@example.com</dd>');
  expect(String(body)).toContain('&#60;b&#62;Ünit');
  // Data that cannot be decoded must still leave the learner with a page.
  expect((await cloud.call('/help/requests/new?app=nonsense')).status).toBe(200);
  expect(String((await cloud.call('/help/faq')).body)).toContain('Suspend All Flashcards');
});
