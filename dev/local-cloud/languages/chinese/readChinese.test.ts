import { readAloud } from '../../media/readAloud';
import { compareChinese } from './compareChinese';

test.each([
  // Pinyin tells how characters are read, and where syllables end.
  ['lǎoshi 老实', "'lAu214s.i.11"],
  ['xī’ān xiān', "'S;i55'a55n 'S;iE55n"],
  ['xióng lǜ nǚ’ér', "'S;jong35 'ly51 'ny214'@r35"],
  // Of low tones in a row, the ones before another rise.
  ['wǒ hěn hǎo', "'wo214 'X@35n 'XAu214"],
  ['zhǎnlǎnguǎn', "'ts.a35n'la35n'kua214n"],
  ['你好，我是安娜。', "'ni35 'XAu214，'wo214's.i.51'a55n'nA51。"],
  ['一会儿', "'ji35'Xw@r51"],
  // One character is read in several ways, by its sentence, its word, or its company.
  ['我明天得工作。', "'wo214'mi35N'thiE55n'tei214'kong55'tsuo51。"],
  ['长大', "'ts.A214N'tA51"],
  ['酋长', '酋长'],
  ['他不认识穷人', "他'pu35'z.@51ns.i.11'tS;hjong35人"],
])('"%s" is said as a teacher would', async (text, sounds) => {
  const said = (await readAloud('zh-CN', text)).map((piece) => piece.said).join('');
  expect(said.replace(/[[\]]/g, '')).toBe(sounds);
});

test.each([
  ['mǎi', "'mai214", ['m', 'ai'], true],
  ['mǎi', "'mai51", ['m', 'ai'], false],
  ['mǎi', "'mai35", ['m', 'ai'], false],
  ['nǐ hǎo', "'ni214 'XAu214", ['n', 'i', 'χ', 'ɑu'], false],
  ['chuán', "'ts.hwA35N", ['ts.h', 'w', 'ɑ', 'ŋ'], false],
  ['tè', "'th@51", ['th', 'ə'], false],
])('"%s" may be said "%s": %#', (reading, said, sounds, isRight) => {
  const problem = compareChinese({ pieces: [{ text: '', reading, said }], sounds });
  expect(problem === undefined).toBe(isRight);
});
