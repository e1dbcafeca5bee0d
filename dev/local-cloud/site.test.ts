import { defaultArticles } from '../../src/services/defaultArticles';
import { defaultMethodVideos } from '../../src/services/defaultMethodVideos';
import { TestCloud } from './testCloud';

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
    const text = String(body).replaceAll('&#34;', '"');
    expect([url, status]).toEqual([url, 200]);
    expect(text).toContain(`<h1>${title}</h1>\n<p>${description.replace(/ \.\.\.$/, '')}`);
  }
  for (const { url } of defaultMethodVideos) {
    const { headers, status } = await cloud.call(url, { headers: { range: 'bytes=4-7' } });
    expect([url, status, headers.get('content-type')]).toEqual([url, 206, 'video/mp4']);
  }
  expect(String((await cloud.call('/blog')).body)).toContain(defaultArticles[0]!.title);
  expect((await cloud.call('/blog/..%2Fmethod')).status).toBe(404);
});
