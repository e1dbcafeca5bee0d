import type { Reader } from './saidPieces';

const FIRST_SYLLABLE = 0xac00;
const SYLLABLES = 11172;
const FINALS = 28;
const VOWELS = 21;

const NASAL_INITIALS = [2, 6]; // ㄴ, ㅁ
/** Final consonants by the nasal that they turn into before ㄴ or ㅁ: ㅇ, ㄴ, ㅁ. */
const NASAL_FINALS: [nasal: number, finals: number[]][] = [
  [21, [1, 2, 3, 9, 24]],
  [4, [7, 19, 20, 22, 23, 25, 27]],
  [16, [17, 18, 26]],
];

const indexOf = (character: string | undefined) => {
  const index = (character?.charCodeAt(0) ?? 0) - FIRST_SYLLABLE;
  return index >= 0 && index < SYLLABLES ? index : undefined;
};

/** The synthesiser says the letters one by one; "-습니다" must sound like "-슴니다". */
export const toKoreanReading = (text: string) => {
  const characters = [...text.normalize('NFC')];
  return characters
    .map((character, position) => {
      const syllable = indexOf(character);
      const next = indexOf(characters[position + 1]);
      if (syllable === undefined || next === undefined) return character;
      if (!NASAL_INITIALS.includes(Math.floor(next / (VOWELS * FINALS)))) return character;
      const final = syllable % FINALS;
      const nasal = NASAL_FINALS.find(([, finals]) => finals.includes(final))?.[0] ?? final;
      return String.fromCharCode(FIRST_SYLLABLE + syllable - final + nasal);
    })
    .join('');
};

/** A sound may change before the next piece: the text is read as one. */
export const readKorean: Reader = (pieces) => {
  const text = pieces.map((piece) => piece.text).join('');
  return [{ text, said: toKoreanReading(text) }];
};
