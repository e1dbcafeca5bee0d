import { readAloud } from '../../media/readAloud';
import { SpeechMaker } from '../../media/speechMaker';
import { compareJapanese } from './compareJapanese';

test.each([
  // As the row of the sentence has it.
  ['これは何ですか。', 'kor`ewa nandeska'],
  ['年に一度、日本に行きます。', 'nenni it_s\\ido nihonni ikimas'],
  // Words of the tables and their forms, as far as the text means them.
  ['市場で弾いた', 'it_s\\ibade Ciita'],
  ['一人で行った', 'Citor`ide itta'],
  ['十一人と一人', 'd_z\\uuit_s\\ininto Citor`i'],
  ['東京で思う', 'took_joode omou'],
  // Numbers with what they count.
  ['三本、六匹、4階、何分', 'samboN\\ r`oppiki joNkai nampuN\\'],
  ['2024年5月1日9時', 'nisennid_z\\uujoneN\\ gogat_su t_suitat_s\\i kud_z\\i'],
  ['300円と8,600円', 'samb_jakuento hassenr`opp_jakueN\\'],
  // In kana, the dictionary takes this for two words.
  ['がくせいです', 'gakuseedes'],
  // An arrow stands for the pitch only within kana.
  ['↑右へ', 'migie'],
])('%s is said as %s', async (text, sounds) => {
  const words = await readAloud('ja-JP', text);
  const said = words.map((word) => word.said.replace(/\[\[|\]\].*|[|']/g, '').trim());
  expect(said.join(' ')).toBe(sounds);
});

test('a word that sounds otherwise than its reading is found', () => {
  const compare = (reading: string, sounds: string) =>
    compareJapanese({ pieces: [{ text: '', said: '', reading }], sounds: sounds.split(' ') });
  expect(compare('水[みず]を', 'm ˈi z ɯᵝ o̞')).toBeUndefined();
  expect(compare('水[みず]を', 's ˈɯᵝ i o̞')).toBe('sounds like すいお, not みずお');
  for (const [reading, sounds] of [
    ['塔[とう]', 't ˈo̞ ɯᵝ'],
    ['母[はは]は', 'h ˈä h ä h ä'],
    ['切手[きって]', 'k ˈi t e̞'],
    ['新聞[しんぶん]', 'ɕ ˈi ũ b ɯᵝ ɴ'],
  ] as const) {
    expect(compare(reading, sounds)).toBeDefined();
  }
});

test('each word has its time', async () => {
  const { words } = await new SpeechMaker().make('ja-JP', '「はい」と、Peterは水を飲みます。');
  expect(words.map(({ text }) => text)).toEqual([
    '「はい」',
    'と、',
    'Peter',
    'は',
    '水を',
    '飲みます。',
  ]);
  const times = words.map(({ seconds }) => seconds);
  expect(times).toEqual([...new Set(times)].sort((one, other) => one - other));
});
