import type { ReadPiece } from '../../learning/createPhraseReader';

/** Behind these, 得 belongs to no verb before it. */
const WHO_OR_WHEN =
  '[，,。.；;！!？?]\\s*|[我你您他她它们谁妈爸哥姐弟妹师友子人天周月年]|大家|[学医先]生|' +
  '(?:周|星期)[一二三四五六日末]|晚上|早上|[上中下]午|现在|必须|一定|[还也就都又]';

/** An illness, a prize or points. */
const GOT = '过(?![来去])|[奖病癌第满]|流感|感冒|[一二三四五六七八九十百零]+分(?!钟)';

/** Characters with several readings, where their neighbours tell which is meant. */
const BY_NEIGHBOURS: [RegExp, string][] = [
  [new RegExp(`(?<=${WHO_OR_WHEN})得(?=${GOT})`, 'g'), 'dé'],
  [new RegExp(`(?<=${WHO_OR_WHEN})得(?!${GOT}|[到了分意知罪])(?=\\p{Script=Han})`, 'gu'), 'děi'],
  // Left behind, not fallen.
  [/(?<=把[^，,。]{1,8})落(?=在)/g, 'là'],
  // Holidays: 请两天假.
  [/(?<=[请放休]\p{Script=Han}{1,4})假(?![期的装如])/gu, 'jià'],
];

/** Adds readings where the tables have none. */
export const readInContext = (pieces: readonly ReadPiece[]): ReadPiece[] => {
  const whole = pieces.map(({ text }) => text).join('');
  const found = new Map<number, string>();
  for (const [pattern, reading] of BY_NEIGHBOURS)
    for (const { index } of whole.matchAll(pattern)) found.set(index, reading);
  let end = 0;
  return pieces.flatMap((piece) => {
    const begin = end;
    end += piece.text.length;
    if (piece.reading !== undefined) return [piece];
    const parts: ReadPiece[] = [];
    let done = begin;
    for (let place = begin; place < end; place += 1) {
      const reading = found.get(place);
      if (!reading) continue;
      if (place > done) parts.push({ text: whole.slice(done, place) });
      parts.push({ text: whole[place]!, reading });
      done = place + 1;
    }
    return done < end ? [...parts, { text: whole.slice(done, end) }] : parts;
  });
};
