import type { ReadPiece } from '../learning/createPhraseReader';
import type { Reader } from './saidPieces';
import { nameSounds } from './voice';

/** In brackets, to be kept when a text is split by it. */
const WORD = /((?:\p{Script=Cyrillic}|\u0301)+(?:-(?:\p{Script=Cyrillic}|\u0301)+)*)/gu;
const VOWEL = /[аеёиоуыэюя]/g;
const STRESS = '\u0301';

/**
 * Little words that lean on the next one. The voice stresses them, or says their last sound as if nothing
 * followed: "is doma" for "из дома".
 */
const LEANING: Record<string, string> = {
  без: 'b;|i|z',
  до: 'd|V',
  из: 'I|z',
  к: 'k',
  ко: 'k|V',
  над: 'n|V|d',
  о: 'V',
  об: 'V|b',
  от: 'V|t',
  по: 'p|V',
  под: 'p|V|d',
  с: 's',
  со: 's|V',
  во: 'v|V',
};

/** What they are called by themselves. The voice would spell them. */
const ALONE = new Map([
  ['в', "v|'@"],
  ['к', "k|'@"],
  ['с', "s|'@"],
]);

/** A vowel by the letter that sounds like it, which isn't always the one that is written. */
type Vowel = { letter: string; isStressed: boolean };

/** Before the stress, "язы́к" begins like "ему́", "часы́" like "чеса́ть" and "эта́ж" like "ита́к". */
const weaken = (letter: string, before: string) => {
  if (letter === 'э' && !before) return 'и';
  return letter === 'я' || (letter === 'а' && /[чщ]$/.test(before)) ? 'е' : letter;
};

/** Of a word with its mark, `языка́х`, or one that needs none, `ещё`. */
const readSpelling = (word: string): Vowel[] => {
  const hasMark = word.includes(STRESS);
  const vowels = [...word.matchAll(VOWEL)].map(({ 0: letter, index }) => ({
    letter,
    before: word.slice(0, index),
    isStressed: hasMark ? word[index + 1] === STRESS : letter === 'ё',
  }));
  const stressed = vowels.findIndex(({ isStressed }) => isStressed);
  return vowels.map(({ letter, before, isStressed }, index) => ({
    letter: index < stressed ? weaken(letter, before) : letter,
    isStressed,
  }));
};

const readIpa = (word: string, ipa: string): Vowel[] => {
  const sounds = [...ipa.matchAll(/([^aɐəeɛɪiɨoɵuʊæʉ]*)([aɐəeɛɪiɨoɵuʊæʉ])/g)];
  return [...word.matchAll(VOWEL)].map(({ 0: letter, index }, place) => {
    const [, before = '', vowel = ''] = sounds[place] ?? [];
    // "Тест" is said like "тэст".
    const isHard = vowel === 'ɛ' && /[^аеёиоуыэюяжшцчщ]$/.test(word.slice(0, index));
    const isStressed = before.includes('ˈ');
    if (vowel === 'ɪ' && letter === 'э') return { letter: 'и', isStressed };
    if (vowel === 'ɪ' && /[ая]/.test(letter)) return { letter: 'е', isStressed };
    if (vowel === 'ɨ' && letter === 'а') return { letter: 'ы', isStressed };
    return { letter: isHard ? 'э' : letter, isStressed };
  });
};

/** The synthesiser's names for vowels, with stress and without. */
const STRONG: Record<string, string> = { а: 'A', е: 'e', о: 'o', э: 'E', я: 'A' };
const WEAK: Record<string, string> = { а: 'V', е: 'i', и: 'I', о: 'V', ы: 'y', э: 'E#', я: 'V' };

/** `own` is what the voice would say, with a sound of "j" before it in `ja` and `ju`. */
const nameVowel = (own: string, { letter, isStressed }: Vowel) => {
  const plain = own.replace(/^[',]+/, '');
  const isHard = /^[yE]/.test(plain) && letter === 'е';
  const names = isStressed ? STRONG : WEAK;
  const named = isHard ? (isStressed ? 'E' : 'y') : (names[letter] ?? plain);
  const mark = isStressed ? "'" : '';
  if (!plain.startsWith('ja')) return mark + named;
  return letter === 'я' ? `${mark}ja` : `j|${mark}${named}`;
};

const isVowelName = (name: string) => /^[',]*(?:j[au]|[AEIVaeiouy8])/.test(name) && name !== 'I^';

/** What the voice says, with other vowels where it is wrong. */
const correct = (own: readonly string[], word: string, vowels: readonly Vowel[]) => {
  const written = [...word.matchAll(VOWEL)];
  const places = [...own.keys()].filter((place) => isVowelName(own[place]!));
  // Abbreviations are spelled.
  if (places.length !== written.length) return own;
  const sounds = [...own];
  for (const [index, vowel] of vowels.entries()) {
    const place = places[index]!;
    const name = own[place]!;
    const isSame = written[index]![0] === vowel.letter && vowel.isStressed === name.startsWith("'");
    if (isSame && !name.startsWith(',')) continue;
    sounds[place] = nameVowel(name, vowel);
    if (vowel.letter === 'э' && place) sounds[place - 1] = own[place - 1]!.replace(';', '');
  }
  return sounds
    .filter(Boolean)
    .join('|')
    .replace(/z;$/, 's;')
    .replace(/x(?=\|'?[eiI])/g, 'x|;')
    .split('|');
};

/** Where no vowel follows, the voice would say the soft sounds of "день" and "соль" hard. */
const soften = (sounds: readonly string[], word: string) => {
  const letters = [...word.matchAll(/[лн](ь(?![аеёиоуыэюя]))?/g)];
  const places = [...sounds.keys()].filter((place) => /^[ln]$/.test(sounds[place]!));
  if (letters.length !== places.length) return sounds;
  return sounds.map((name, place) => (letters[places.indexOf(place)]?.[1] ? `${name}^` : name));
};

const readWord = async (text: string, reading = text): Promise<string> => {
  // Who marks the stress wants to hear it.
  const marked = (text.includes(STRESS) ? text : reading).toLowerCase();
  const isSpelled = /\p{Script=Cyrillic}/u.test(marked);
  const word = (isSpelled ? marked : text.toLowerCase()).replaceAll(STRESS, '');
  const vowels = isSpelled ? readSpelling(marked) : readIpa(word, marked);
  const asWritten = word === text.toLowerCase() ? text : word;
  const own = (await nameSounds('ru', word)).split('_').filter((name) => name && name !== '@-');
  const isForced = vowels.length === 1 && marked.includes(STRESS);
  // Words of one syllable are stressed or lean on another as the voice thinks, unless asked: "не́ был".
  if (vowels.length === 1)
    vowels[0]!.isStressed = isForced || own.some((name) => name.startsWith("'"));
  if (!vowels.some(({ isStressed }) => isStressed)) return asWritten;
  const sounds = soften(correct(own, word, vowels), word);
  return sounds.join() === own.join() && !isForced ? asWritten : `[[${sounds.join('|')}]]`;
};

/** The words of a piece and what is between them, each word with its part of the reading. */
const splitWords = ({ text, reading }: ReadPiece): ReadPiece[] => {
  const words = text.match(WORD) ?? [];
  const readings = words.length > 1 ? (reading?.split(/[ ‿]/) ?? []) : [reading];
  return text
    .split(WORD)
    .map((part, index) => ({
      text: part,
      reading: index % 2 ? readings[(index - 1) / 2] : undefined,
    }))
    .filter((part) => part.text);
};

/** Stops and "s" take on the voice of what follows: "z drugom" for "с другом". */
const lean = (sounds: string, next: string) => {
  if (/^[бгджз]/.test(next)) return sounds.replace(/[kst]$/, (last) => 'gzd'['kst'.indexOf(last)]!);
  return /^[кпстфхцчшщ]/.test(next) ? sounds.replace(/d$/, 't') : sounds;
};

export const readRussian: Reader = (pieces) => {
  const parts = pieces.flatMap(splitWords);
  const readPart = async ({ text, reading }: ReadPiece, index: number) => {
    const word = text.toLowerCase();
    const next = parts[index + 1]?.text === ' ' ? parts[index + 2]?.text.toLowerCase() : undefined;
    const sounds = next ? LEANING[word] && lean(LEANING[word], next) : ALONE.get(word);
    const said = sounds ? `[[${sounds}]]` : await readWord(text, reading);
    // After a quotation mark, the synthesiser doesn't see them.
    return said.startsWith('[[') && /\S$/.test(parts[index - 1]?.text ?? '') ? ` ${said}` : said;
  };
  return Promise.all(
    parts.map(async (part, index) => ({ ...part, said: await readPart(part, index) })),
  );
};
