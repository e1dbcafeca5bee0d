/*
 * Runs the live part of the cloud over HTTP as apps use it: documents that merge and wake their
 * listeners, borders between learners, survival of a kill, and input that can't be used. The tests
 * share one TestCloud, and one of them kills and restarts it, so they must run one after another.
 * Where a test waits for news, it starts the listening request first and awaits it after the
 * write.
 */
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const documentOf = (id: string) => `/cloud/documents/user-app-data/${id}`;

test('writes merge, lists grow, and a listener hears of it at once', async () => {
  const { id, session: token } = await cloud.signUp();
  const write = (body: object) => cloud.call(documentOf(id), { method: 'PATCH', token, body });
  const listen = (version: number) =>
    cloud.call('/cloud/listen', {
      token,
      body: { documents: [{ collection: 'user-app-data', doc: id, version }] },
    });
  // A document that doesn't exist stands at version 0, so a listener that claims -1 is behind and
  // gets its answer without any write.
  expect((await listen(-1)).body.documents).toMatchObject([{ exists: false, version: 0 }]);

  // Left without await: awaiting it here would hold back the very write that it waits for.
  const heard = listen(0);
  await write({ merge: { taps: { home: 1 }, seen: [1, 2] } });
  expect((await heard).body.documents).toMatchObject([{ exists: true, version: 1 }]);
  // Merging goes into nested objects, so `home` must still be there beside `words` at the end.
  await write({ merge: { taps: { words: 2 } } });
  const { body } = await write({ append: { field: 'seen', values: [3] } });
  expect(body).toMatchObject({
    data: { taps: { home: 1, words: 2 }, seen: [1, 2, 3] },
    version: 3,
  });
});

test('two learners reach neither the documents nor the files of each other', async () => {
  const ada = await cloud.signUp();
  const ben = await cloud.signUp();
  const picture = `/cloud/files/images/${ada.id}/cat.png`;
  const bytes = Uint8Array.from([1, 2, 3]);
  await cloud.call(documentOf(ada.id), {
    method: 'PATCH',
    token: ada.session,
    body: { merge: { a: 1 } },
  });
  expect(
    (await cloud.call(picture, { method: 'PUT', token: ada.session, body: bytes })).status,
  ).toBe(200);
  expect([...(await cloud.call(picture, { token: ada.session })).body]).toEqual([1, 2, 3]);

  // Each entry is sent with Ben's session. The last path begins in his own folder and climbs into
  // Ada's by encoded slashes, so a check of the beginning alone would let it through.
  const refused: [string, object][] = [
    [documentOf(ada.id), {}],
    [documentOf(ada.id), { method: 'PATCH', body: { merge: { a: 2 } } }],
    ['/cloud/documents/accounts/x', {}],
    [
      '/cloud/listen',
      { body: { documents: [{ collection: 'user-app-data', doc: ada.id, version: 0 }] } },
    ],
    [
      `/cloud/documents/user-achievements/${ben.id}`,
      { method: 'PATCH', body: { merge: { a: 2 } } },
    ],
    [
      '/cloud/documents/tavrel-ombrin/configuration',
      { method: 'PATCH', body: { merge: { a: 2 } } },
    ],
    [picture, {}],
    [picture, { method: 'PUT', body: bytes }],
    [`/cloud/files/images/${ben.id}%2F..%2F${ada.id}%2Fcat.png`, {}],
  ];
  for (const [path, options] of refused) {
    const { status } = await cloud.call(path, { ...options, token: ben.session });
    // 400 to 403 count as a refusal; a 404 or a 500 fails the test. The path stands on both sides
    // so that a failure shows which request it was.
    expect([path, status >= 400 && status < 404]).toEqual([path, true]);
  }
  expect((await cloud.call(picture)).status).toBe(401);
});

test('a closed language pair reaches an app that listens before anybody has signed in', async () => {
  const doc = { collection: 'tavrel-ombrin', doc: 'configuration' };
  const before = await cloud.call(`/cloud/documents/${doc.collection}/${doc.doc}`);
  expect(Object.values(before.body.data.languagePairs)).toHaveLength(13);
  const { version } = before.body;
  // Asks from the version just read, so the request waits for the change made by the switch below.
  const heard = cloud.call('/cloud/listen', { body: { documents: [{ ...doc, version }] } });
  await cloud.call('/control/state', { method: 'PATCH', body: { disabledPairs: ['en-US_ja-JP'] } });
  const { languagePairs } = (await heard).body.documents[0].data;
  expect(languagePairs).toMatchObject({
    'en-US_ja-JP': { enabled: false },
    'en-US_de-DE': { enabled: true },
  });
});

test('every answered write outlives a kill while others are under way', async () => {
  const { id, session: token } = await cloud.signUp();
  const answered: number[] = [];
  let next = 0;
  // Several streams, so that writes of the same document meet. Each ends with the cloud.
  const stream = async () => {
    for (;;) {
      // Nothing is awaited between reading and raising `next`, so no two streams take the same
      // number. Each number has a field of its own, and a later write can't hide the loss of an
      // earlier one.
      const number = next++;
      const body = { merge: { [`n${number}`]: number } };
      const options = { method: 'PATCH', token, body };
      // The kill makes the call fail, which becomes undefined and ends this stream.
      if (!(await cloud.call(documentOf(id), options).catch(() => undefined))) return;
      answered.push(number);
      // Numbers are added one by one, so the length is 100 once and the kill is sent once. It
      // isn't awaited, and the other streams may still have writes under way.
      if (answered.length === 100) void cloud.stop('SIGKILL');
    }
  };
  await Promise.all([stream(), stream(), stream(), stream()]);
  await cloud.start();
  const { data } = (await cloud.call(documentOf(id), { token })).body;
  // A write that was cut off may be there or not; what was answered must be.
  for (const number of answered) expect(data[`n${number}`]).toBe(number);
});

test('what no program can use is refused or repaired, and stops nobody', async () => {
  const { id, session, token } = await cloud.signUp();
  const put = (name: string) =>
    cloud.call(`/cloud/files/images/${id}/${name}`, {
      method: 'PUT',
      token: session,
      body: Uint8Array.from([1]),
    });
  expect((await put('cat.png')).status).toBe(200);
  // "cat.png" is already a file, so it can't serve as a folder.
  expect((await put('cat.png/below')).status).toBe(400);
  expect((await put('a'.repeat(3000))).status).toBe(400);

  const pair = '/api/v1/en-US_de-DE';
  // Decoded once, "%25" is a lone percent sign, which would throw if it were decoded a second
  // time.
  expect((await cloud.call(`${pair}/audio/tts?text=%25`, { token })).status).toBe(400);
  const nested = JSON.parse(`${'{"a":'.repeat(3000)}1${'}'.repeat(3000)}`);
  expect((await cloud.call('/cloud/events', { body: nested })).status).toBe(400);

  // The text ends in half of a surrogate pair, which has no form in UTF-8. It must neither fail
  // the request nor spoil the reading of the deck afterwards.
  const wordEntry = { text: 'Hund \ud83d', knownText: 'dog' };
  const body = { wordEntry, images: [] };
  const made = await cloud.call(`${pair}/flashcards/extended_word/custom`, { token, body });
  const deck = await cloud.call(`${pair}/my_flashcard_entries?offset=0&limit=100`, { token });
  expect([made.status, deck.status]).toEqual([200, 200]);
});
