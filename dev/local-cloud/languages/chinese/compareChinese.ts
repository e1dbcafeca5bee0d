import { type Changes, changeSounds } from '../../media/changeSounds';
import type { Comparison } from '../../media/listen';
import { nameSounds } from '../../media/voice';

/** The voice's sounds and the tables' pinyin are both brought to one letter a sound. */
const FROM_VOICE: Changes = [
  [/[\sˈ]/g, ''],
  // The first letter of "T恤" has its English name.
  [/\(en\)tiː\(cmn\)/, 'T'],
  [/y/g, 'ü'],
  [/j/g, 'i'],
  [/w/g, 'u'],
  [/ts\.h/g, 'ĉ'],
  [/ts\./g, 'ẑ'],
  [/s\./g, 'ŝ'],
  [/tsh/g, 'c'],
  [/ts/g, 'z'],
  [/tɕh/g, 'q'],
  [/tɕ/g, 'j'],
  [/ɕ/g, 'x'],
  [/ʐ/g, 'r'],
  [/χ/g, 'h'],
  [/p(?!h)/g, 'b'],
  [/t(?!h)/g, 'd'],
  [/k(?!h)/g, 'g'],
  [/([ptk])h/g, '$1'],
  [/nɡ/g, 'ŋ'],
  [/i(?:\.|\u032a)/g, 'ɨ'],
  [/o-/g, 'ɤ'],
  [/[əɛ]/g, 'e'],
  [/[ɑæ]/g, 'a'],
];

/** The marks of the tones are still in it, each behind its vowel. */
const FROM_PINYIN: Changes = [
  [/^t /, 'T'],
  [/(?<![iüuy])e(?=[\u0300-\u0304\u030c](?!i|[nr](?![aeiouü])))/g, 'ɤ'],
  [/[\u0300-\u0304\u030c\s…]/g, ''],
  [/u\u0308/g, 'ü'],
  [/(?<=[jqxy])u/g, 'ü'],
  [/ng(?![aeiouüɤ])/g, 'ŋ'],
  [/(?<=[zcs]h|[zcsr])i/g, 'ɨ'],
  [/zh/g, 'ẑ'],
  [/ch/g, 'ĉ'],
  [/sh/g, 'ŝ'],
  [/ao/g, 'au'],
  [/iu/g, 'iou'],
  [/ui/g, 'uei'],
  [/([uü])n(?![aeiouü])/g, '$1en'],
  [/([iy])an(?![aeiouü])/g, '$1en'],
  [/’/g, ''],
  [/y/g, 'i'],
  [/w/g, 'u'],
  // Before an r at the end of a word, hardly more than the first vowel is left.
  [/(?:[ae][in]?|i(?=n)n|ɨ)r$/g, 'er'],
  [/([ou])r$/g, '$1er'],
];

const MERGED: Changes = [
  [/iü/g, 'ü'],
  [/([iu])\1+/g, '$1'],
];

const MARKS = ['\u0304', '\u0301', '\u030c', '\u0300'];

const listTones = (reading = '') =>
  Array.from(
    reading.normalize('NFD').matchAll(/(?:[aeiou]\p{M}*)+/giu),
    ([vowels]) => MARKS.findIndex((mark) => vowels.includes(mark)) + 1 || 5,
  );

/** The voice's own names for tones stand in what it is given. */
const listSaidTones = (said: string) =>
  Array.from(said.matchAll(/\d+/g), ([name]) => ['55', '35', '214', '51', '11'].indexOf(name) + 1);

/** The tones of what the voice is given, also where it is characters: in IPA, it names none. */
export const nameTones = async (said: string) => {
  let names = '';
  for (const [index, part] of said.split(/\[\[(.*?)\]\]/).entries())
    names += index % 2 || !part.trim() ? part : await nameSounds('cmn', part);
  return (names.match(/\d+/g) ?? []).join(' ').replace(/214(?= 214)/g, '35');
};

/** A low tone may rise before another, and must if that one stays low. */
const isRightTone = (
  said: number | undefined,
  written: number,
  saidNext?: number,
  next?: number,
) => (said === written ? said !== 3 || saidNext !== 3 : said === 2 && written === 3 && next === 3);

export const compareChinese: Comparison = ({ pieces, sounds }, after) => {
  const [piece] = pieces;
  if (!piece?.reading) return undefined;
  const heard = changeSounds(sounds.join(''), FROM_VOICE, MERGED);
  const wanted = changeSounds(piece.reading.toLowerCase().normalize('NFD'), FROM_PINYIN, MERGED);
  const neighbour = pieces.length === 1 ? after?.pieces[0] : undefined;
  const written = listTones(piece.reading);
  const said = listSaidTones(piece.said);
  const tones = [...written, ...listTones(neighbour?.reading)];
  const saidTones = [...said, ...listSaidTones(neighbour?.said ?? '')];
  const isRight =
    heard === wanted &&
    said.length === written.length &&
    written.every((tone, place) =>
      isRightTone(said[place], tone, saidTones[place + 1], tones[place + 1]),
    );
  return isRight ? undefined : `said "${heard}" ${said} instead of "${wanted}" ${written}`;
};
