/*
 * Checks request against a replaced global fetch: how answers are parsed, what an error carries
 * and when waiting ends. withQuery is checked on its own, as it needs no network.
 */
import { request, withQuery } from './http';

const answerWith = (status: number, text: string) => {
  // A Response with status 204 refuses even an empty string as its body, hence the null.
  global.fetch = jest.fn(async () => new Response(text || null, { status })) as typeof fetch;
};

describe('request', () => {
  it.each([
    [200, '{"data":1}', { data: 1 }],
    [200, 'plain', 'plain'],
    [204, '', undefined],
  ])('answers %i %s', async (status, text, body) => {
    answerWith(status, text);
    await expect(request({ method: 'GET', url: 'https://a' })).resolves.toMatchObject({
      status,
      body,
    });
  });

  it('fails with status and body when the answer is an error, without a status when none came', async () => {
    answerWith(403, '{"reason":"BLOCKED"}');
    await expect(request({ method: 'POST', url: 'https://a' })).rejects.toMatchObject({
      status: 403,
      body: { reason: 'BLOCKED' },
    });
    // With no answer there is no status, and the message must not repeat the query with its token.
    global.fetch = jest.fn().mockRejectedValue(new Error('offline'));
    await expect(request({ method: 'GET', url: 'https://a/b?token=secret' })).rejects.toMatchObject(
      { status: undefined, message: 'GET https://a/b failed: offline' },
    );
  });

  it('gives up where it may not wait for ever', async () => {
    jest.useFakeTimers();
    global.fetch = jest.fn(
      (_url, init) =>
        new Promise((_resolve, reject) => {
          // Like the real fetch, this one settles only through the abort signal, so the timeout
          // alone can end it.
          init?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
        }),
    ) as typeof fetch;
    // The expectation is attached but not awaited yet: awaiting it before the clock moves would
    // hang, since the fake timer fires only in advanceTimersByTime.
    const outcome = expect(
      request({ method: 'GET', url: 'https://a', timeoutMs: 5000 }),
    ).rejects.toThrow('timed out');
    jest.advanceTimersByTime(5000);
    await outcome;
    jest.useRealTimers();
  });

  it('writes a query, leaving out what has no value', () => {
    expect(withQuery('https://a', { q: 'ä b', none: undefined, ids: [1, 2] })).toBe(
      'https://a?q=%C3%A4%20b&ids[]=1&ids[]=2',
    );
  });
});
