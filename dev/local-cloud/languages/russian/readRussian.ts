import type { ReadPiece } from '../../learning/createPhraseReader';
import type { Reader } from '../../media/saidPieces';
import { nameSounds } from '../../media/voice';
import { readInContext } from './russianContexts';
import { markVowel, stressRussianVerb } from './stressRussianVerb';

/** In brackets, to be kept when a text is split by it. */
const WORD = /((?:\p{Script=Cyrillic}|\u0301)+(?:-(?:\p{Script=Cyrillic}|\u0301)+)*)/gu;
/** The next word, also one in quotation marks or another script. */
const NEXT = /^[ \u00a0][«"„“(]*([\p{L}\p{N}]+)/u;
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
  'из-под': 'I|s|p|V|d',
  к: 'k',
  ко: 'k|V',
  над: 'n|V|d',
  о: 'V',
  об: 'V|b',
  обо: 'V|b|V',
  от: 'V|t',
  по: 'p|V',
  под: 'p|V|d',
  про: 'p|r|V',
  с: 's',
  со: 's|V',
  в: 'v',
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

/** Behind the stress, "я" is only heard in endings: "лю́бят", but "по́нел" for "по́нял". */
const isLikeE = (letter: string, after: string) =>
  letter === 'я' && !/^(?:|[мх]|т(?:ся)?|ми|[юя])$/.test(after);

/** Of a word with its mark, `языка́х`, or one that needs none, `ещё`. */
const readSpelling = (word: string): Vowel[] => {
  const hasMark = word.includes(STRESS);
  const vowels = [...word.matchAll(VOWEL)].map(({ 0: letter, index }) => ({
    letter,
    before: word.slice(0, index),
    after: word.slice(index + 1),
    isStressed: hasMark ? word[index + 1] === STRESS : letter === 'ё',
  }));
  const stressed = vowels.findIndex(({ isStressed }) => isStressed);
  return vowels.map(({ letter, before, after, isStressed }, index) => {
    if (index < stressed) return { letter: weaken(letter, before), isStressed };
    const isBehind = stressed >= 0 && index > stressed;
    return { letter: isBehind && isLikeE(letter, after) ? 'е' : letter, isStressed };
  });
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
  // "Жела́ть" and "жила́" begin alike.
  const isHard = letter === 'и' ? plain.startsWith('y') : /^[yE]/.test(plain) && letter === 'е';
  const names = isStressed ? STRONG : WEAK;
  const named = isHard ? (isStressed && letter === 'е' ? 'E' : 'y') : (names[letter] ?? plain);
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

/** Where no table tells of the stress, the voice's guess does: it still says weak vowels as if strong. */
const markAsHeard = (word: string, own: readonly string[]) => {
  const heard = own.filter(isVowelName);
  const stressed = heard.findIndex((name) => name.startsWith("'"));
  return heard.length === word.match(VOWEL)?.length ? markVowel(word, stressed) : word;
};

/** Endings whose е has dots when it is stressed, whether these are written or not: "даёшь", "вернётся". */
const DOTTED =
  /е\u0301(?=(?:(?:шь|т|м)ся|тесь)$|(?<=[аеу]..)(?:шь|те?|м)$|(?<=ш..)л$|(?<=[бвдлрст]..)нок$)/;

const readWord = async (text: string, reading = text): Promise<string> => {
  // Who marks the stress wants to hear it.
  const marked = (text.includes(STRESS) ? text : reading).toLowerCase();
  const isSpelled = /\p{Script=Cyrillic}/u.test(marked);
  const word = (isSpelled ? marked : text.toLowerCase()).replaceAll(STRESS, '');
  const own = (await nameSounds('ru', word)).split('_').filter((name) => name && name !== '@-');
  const isMarked = /[\u0301ё]/.test(marked) || word.match(VOWEL)?.length === 1;
  const spelled = isMarked ? marked : (stressRussianVerb(word) ?? markAsHeard(word, own));
  if (!isMarked && DOTTED.test(spelled)) return readWord(text, spelled.replace(DOTTED, 'ё'));
  const vowels = isSpelled ? readSpelling(spelled) : readIpa(word, marked);
  const asWritten = word === text.toLowerCase() ? text : word;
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
  if (!/^[кпстфхцчшщ]/.test(next)) return sounds;
  return sounds.replace(/[dv]$/, (last) => (last === 'd' ? 't' : 'f'));
};

export const readRussian: Reader = (pieces) => {
  const whole = pieces.map(({ text }) => text.toLowerCase()).join('');
  let end = 0;
  const parts = pieces.flatMap(splitWords).map(({ text, reading }) => {
    const begin = end;
    end += text.length;
    const word = whole.slice(begin, end);
    return {
      text,
      reading: readInContext(word, whole.slice(0, begin), whole.slice(end)) ?? reading,
    };
  });
  const readPart = async ({ text, reading }: ReadPiece, index: number) => {
    const word = text.toLowerCase();
    const after = parts.slice(index + 1, index + 3).map((part) => part.text);
    const next = NEXT.exec(after.join(''))?.[1]?.toLowerCase();
    const sounds = next ? LEANING[word] && lean(LEANING[word], next) : ALONE.get(word);
    return sounds ? `[[${sounds}]]` : readWord(text, reading);
  };
  return Promise.all(
    parts.map(async (part, index) => ({ ...part, said: await readPart(part, index) })),
  );
};
