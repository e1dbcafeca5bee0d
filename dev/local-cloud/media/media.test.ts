/*
 * Checks speech and pictures from the outside, through requests to one `TestCloud` that is started
 * before the first test and removed after the last, so its state is shared. Between those requests
 * stand tests that call the readers directly and compare the written sounds, with no audio
 * involved. Others drive a `SpeechMaker` of their own and compare lengths of recordings, since the
 * exact samples are not what matters there.
 */
import { toHebrewReading } from '../languages/hebrew/readVowelPoints';
import { readKorean } from '../languages/korean/readKorean';
import { TestCloud } from '../testCloud';
import { readAloud } from './readAloud';
import { joinSaid } from './saidPieces';
import { SpeechMaker } from './speechMaker';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const samples = {
  'de-DE': 'Guten Morgen',
  'en-US': 'Good morning',
  'es-ES': 'Buenos días',
  'es-MX': 'Buenos días',
  'fr-FR': 'Bonjour',
  'he-IL': 'בֹּקֶר טוֹב',
  'it-IT': 'Buongiorno',
  'ja-JP': '私は水を飲みます',
  'ko-KR': '안녕하세요',
  'nl-NL': 'Goedemorgen',
  'pt-BR': 'Bom dia',
  'ru-RU': 'Доброе утро',
  'zh-CN': '早上好',
};

test.each(Object.entries(samples))('%s is spoken aloud, then kept', async (language, text) => {
  const path = `/media/speech/${language}/${encodeURIComponent(text)}`;
  const { body, headers } = await cloud.call(path);
  expect(headers.get('content-type')).toBe('audio/wav');
  // A WAV header takes the first 44 bytes. The inner `Uint8Array` copies what follows: `subarray`
  // is only a view, and its `.buffer` would still hold the header.
  const samplesOnly = new Int16Array(new Uint8Array(body.subarray(44)).buffer);
  // The root mean square of the 16-bit samples, whose peak is 32768: silence gives 0 and fails the
  // check against 1000.
  const loudness = Math.sqrt(samplesOnly.reduce((sum, x) => sum + x * x, 0) / samplesOnly.length);
  // At 22050 samples a second, 0.4 seconds are 8820 samples.
  expect(samplesOnly.length / 22050).toBeGreaterThan(0.4);
  expect(loudness).toBeGreaterThan(1000);
  // Sending the tag back must give 304, which tells the client that its copy still holds.
  const again = await cloud.call(path, { headers: { 'if-none-match': headers.get('etag')! } });
  expect(again.status).toBe(304);
});

test('words are written as they sound before they are spoken', async () => {
  const hebrew = {
    שָׁלוֹם: "Sal'om",
    'בֹּקֶר טוֹב': "b'okeQ\" t'ov",
    תּוֹדָה: "tod'a",
    רוּחַ: 'Q"\'uaX',
    מַיִם: "m'ajim",
    בְּסֵדֶר: 'bes\'edeQ"',
    אֲנִי: "an'i",
    אִשָּׁה: "iS'a",
    אֲנַחְנוּ: "an'aXnu",
    'שֶׁמֶשׁ מֶלֶךְ': "S'emeS m'eleX",
    רוֹצֶה: 'Q"ots\'e',
    וּבְיוֹם: "uvj'om",
    'לָכֶם הַלַּיְלָה': "laX'em hal'ajla",
    'בִּֽירָה בִּירָֽה': 'b\'iQ"a biQ"\'a',
    'מַ֫שֶּׁהוּ ד֫וֹדָה': "m'aSehu d'oda",
    'חֹדֶשׁ דֶּרֶךְ רַעַשׁ תַּיִשׁ': "X'odeS d'eQ\"eX Q\"'a?aS t'ajiS",
    'אֵלַיִךְ שָׁוֶה': "el'ajiX Sav'e",
    'הִזְמִינוּ סוֹלְלָה': "hizm'inu solel'a",
    'מָצָאתִי רָאִיתִי אִתִּי': "mats'ati Q\"a?'iti it'i",
    מַשָּׂאִית: "masa?'it",
    'שֶׁלָּהּ גָּבוֹהַּ': "Sel'a gav'oa",
    'תַּנַ"ךְ': "tan'aX",
  };
  // Drops the brackets and bars around and between sounds, so that "[[b|a|b|'a|j|i|t]]" would be
  // compared as "bab'ajit". The stress mark stays and is compared, too.
  const read = (text: string) => toHebrewReading(text).replace(/[[\]|]/g, '');
  for (const [word, sound] of Object.entries(hebrew)) expect(read(word)).toBe(sound);
});

test.each([
  ['감사합니다, 먹는 학교', '감사함니다, 멍는 학꾜'],
  ['좋다, 좋아요, 많이', '조타, 조아요, 마니'],
  ['못해요, 앉히다, 닫혀', '모태요, 안치다, 다처'],
  ['여덟, 값이 없어요', '여덜, 갑씨 업써요'],
  ['같이, 독립, 설날', '가치, 동닙, 설랄'],
  ['할 수 있어요, 할게요', '할 쑤 이써요, 할께요'],
  ['신고 신발', '신꼬 신발'],
])('Korean "%s" is read as "%s"', async (text, sound) => {
  // Joined before comparing, so the test doesn't depend on how the reader parts the text into
  // pieces.
  expect((await readKorean([{ text }])).map(({ said }) => said).join('')).toBe(sound);
});

test('what no rule tells of a Korean word comes from its IPA, with endings too', async () => {
  const said = await readAloud('ko-KR', '손가락을 다쳤어요. 그의 담요, 알약, 맛없어요');
  expect(said.map((piece) => piece.said).join('')).toBe(
    '손까라글 다처써요. 그에 담뇨, 알략, 마덥써요',
  );
});

test('Hebrew says "in the" and "house" as one word, also where its sentence parts them', async () => {
  const said = await readAloud('he-IL', 'הכלב בבית.');
  // Each bracketed group is one spoken word: the full stop stays outside, and "בבית" must not fall
  // into two groups.
  expect(joinSaid(said)).toBe("[[h|a|k|'e|l|e|v]] [[b|a|b|'a|j|i|t]].");
});

test('languages that are asked for at the same time keep their own voices', async () => {
  const maker = new SpeechMaker();
  const together = [maker.make('he-IL', 'קקטוס'), maker.make('en-US', 'Good morning, my friend')];
  // Waits for both recordings, though only the Hebrew one is used: the one made "alone" must not
  // overlap with the English one.
  const [first] = await Promise.all(together);
  const alone = await maker.make('he-IL', 'קקטוס');
  // With one digit, `toBeCloseTo` allows a difference below 0.05. Another voice or text would be
  // expected to change the length by more.
  expect(first!.recording.length / alone.recording.length).toBeCloseTo(1, 1);
});

test('players may ask for a part of a recording', async () => {
  const path = '/media/speech/de-DE/Hallo';
  // Both ends of a byte range are included, so 0-3 asks for four bytes: the "RIFF" with which a
  // WAV file begins.
  const { status, headers, body } = await cloud.call(path, { headers: { range: 'bytes=0-3' } });
  expect([status, body.toString()]).toEqual([206, 'RIFF']);
  expect(headers.get('content-range')).toMatch(/^bytes 0-3\/\d+$/);
});

test.each([
  ['dog', 'en-US', 'dog'],
  ['Hund', 'de-DE', 'Hund'],
  ['犬', 'ja-JP', 'イヌ'],
  ['an xylograph', 'en-US', ''],
])('there are enough pictures for "%s"', async (word, lang, title) => {
  const search = (page: number) =>
    cloud.call(`/media/pictures?lang=${lang}&page=${page}&q=${encodeURIComponent(word)}`);
  const pictures = [...(await search(1)).body, ...(await search(2)).body];
  // Two pages of 18 make 36, and the set counts an id once, so a picture repeated on the second
  // page would fail here.
  expect(new Set(pictures.map(({ id }) => id)).size).toBe(36);
  expect(pictures[0].title).toContain(title);
  const drawn = await cloud.call(pictures[0].path);
  expect(drawn.headers.get('content-type')).toContain('image/svg+xml');
  expect(drawn.body.toString()).toContain('MIT License');
});

test('of a long text without a mark, each word is said', async () => {
  // 300 characters with spaces but no punctuation, so nothing in the text offers a place to pause
  // or to divide it.
  const { words } = await new SpeechMaker().make('ko-KR', '친구 '.repeat(100));
  expect(words).toHaveLength(100);
});

test.each([
  ['de-DE', 'Vögel', '„Vögel“'],
  ['es-ES', 'Llama', '¡Llama!'],
] as const)('%s: "%s" is as long as %s', async (language, plain, marked) => {
  const maker = new SpeechMaker();
  const [alone, beside] = await Promise.all(
    [plain, marked].map((text) => maker.make(language, text)),
  );
  // With zero digits the difference may be just under 0.5: the marks may change the melody a
  // little, but not add a spoken name that makes the word half as long again.
  expect(beside!.recording.length / alone!.recording.length).toBeCloseTo(1, 0);
});
