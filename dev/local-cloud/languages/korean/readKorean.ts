import type { ReadPiece } from '../../learning/createPhraseReader';
import type { SaidPiece } from '../../media/saidPieces';
import { canHarden, harden, type Syllable, toCharacter, toSyllable } from './koreanSyllables';
import { respellKorean } from './respellKorean';

/** Of two consonants at the end of a syllable, the second moves on to a vowel. */
const SPLIT: Record<string, [string, string]> = {
  ㄳ: ['ㄱ', 'ㅅ'],
  ㄵ: ['ㄴ', 'ㅈ'],
  ㄶ: ['ㄴ', 'ㅎ'],
  ㄺ: ['ㄹ', 'ㄱ'],
  ㄻ: ['ㄹ', 'ㅁ'],
  ㄼ: ['ㄹ', 'ㅂ'],
  ㄽ: ['ㄹ', 'ㅅ'],
  ㄾ: ['ㄹ', 'ㅌ'],
  ㄿ: ['ㄹ', 'ㅍ'],
  ㅀ: ['ㄹ', 'ㅎ'],
  ㅄ: ['ㅂ', 'ㅅ'],
};

/** At the end of a syllable only seven consonants are heard. */
const CLOSED: Record<string, string> = {
  ㄲ: 'ㄱ',
  ㅋ: 'ㄱ',
  ㄳ: 'ㄱ',
  ㄺ: 'ㄱ',
  ㅅ: 'ㄷ',
  ㅆ: 'ㄷ',
  ㅈ: 'ㄷ',
  ㅊ: 'ㄷ',
  ㅌ: 'ㄷ',
  ㅎ: 'ㄷ',
  ㅍ: 'ㅂ',
  ㅄ: 'ㅂ',
  ㄿ: 'ㅂ',
  ㄵ: 'ㄴ',
  ㄶ: 'ㄴ',
  ㄻ: 'ㅁ',
  ㄼ: 'ㄹ',
  ㄽ: 'ㄹ',
  ㄾ: 'ㄹ',
  ㅀ: 'ㄹ',
};

const ASPIRATED: Record<string, string> = { ㄱ: 'ㅋ', ㄷ: 'ㅌ', ㅂ: 'ㅍ', ㅈ: 'ㅊ', ㅅ: 'ㅆ' };
const NASAL: Record<string, string> = { ㄱ: 'ㅇ', ㄷ: 'ㄴ', ㅂ: 'ㅁ' };

const PLAIN_VOWELS: Record<string, string> = {
  ㅑ: 'ㅏ',
  ㅒ: 'ㅐ',
  ㅕ: 'ㅓ',
  ㅛ: 'ㅗ',
  ㅠ: 'ㅜ',
  ㅖ: 'ㅔ',
};

/** How the end of a syllable and the beginning of the next change each other. */
const joinSyllables = (left: Syllable, right: Syllable) => {
  const { final } = left;
  const { initial, vowel } = right;
  const [kept, moving] = SPLIT[final] ?? ['', final];
  if (final === 'ㅇ' && initial === 'ㄹ') right.initial = 'ㄴ';
  if (!final || final === 'ㅇ') return;
  if (initial === 'ㅇ') {
    if (moving === 'ㅎ') {
      // "좋아요" as "조아요", "많이" as "마니".
      left.final = '';
      if (kept) right.initial = kept;
      return;
    }
    left.final = kept;
    // "같이" as "가치", "굳이" as "구지", "붙여" as "부처".
    const isSoftened = /[ㅣㅕ]/.test(vowel) && /[ㄷㅌ]/.test(moving);
    if (isSoftened) right.initial = moving === 'ㄷ' ? 'ㅈ' : 'ㅊ';
    // "없어요" as "업써요".
    else right.initial = kept && moving === 'ㅅ' ? 'ㅆ' : moving;
    return;
  }
  if (moving === 'ㅎ' && ASPIRATED[initial]) {
    // "좋다" as "조타", "싫습니다" as "실씀니다".
    left.final = kept;
    right.initial = ASPIRATED[initial];
    return;
  }
  if (initial === 'ㅎ') {
    // "못해요" as "모태요", "입학" as "이팍", "앉히다" as "안치다", "닫혀" as "다처".
    const closed = kept ? moving : (CLOSED[final] ?? final);
    const sound =
      final === 'ㅈ' || (closed === 'ㄷ' && /[ㅣㅕ]/.test(vowel) && final === 'ㄷ') ? 'ㅈ' : closed;
    if (ASPIRATED[sound] && sound !== 'ㅅ') {
      left.final = kept;
      right.initial = ASPIRATED[sound];
      return;
    }
  }
  const closed = CLOSED[final] ?? final;
  left.final = closed;
  if (canHarden(right) && (/[ㄱㄷㅂ]/.test(closed) || /[ㄵㄼㄾ]/.test(final))) {
    harden(right);
  } else if (/[ㄴㅁ]/.test(initial) && NASAL[closed]) {
    left.final = NASAL[closed];
    // "칼날" as "칼랄".
  } else if (initial === 'ㄴ' && closed === 'ㄹ') {
    right.initial = 'ㄹ';
  } else if (initial === 'ㄹ' && closed === 'ㄴ') {
    left.final = 'ㄹ';
  } else if (initial === 'ㄹ' && closed !== 'ㄹ') {
    right.initial = 'ㄴ';
    left.final = NASAL[closed] ?? closed;
  }
};

/** "져" is said as "저", and an "ㅖ" after a consonant as "ㅔ". */
const simplifyVowel = (syllable: Syllable) => {
  const { initial, vowel } = syllable;
  if (/[ㅈㅉㅊ]/.test(initial)) syllable.vowel = PLAIN_VOWELS[vowel] ?? vowel;
  else if (vowel === 'ㅖ' && !/[ㅇㄹ]/.test(initial)) syllable.vowel = 'ㅔ';
  // "희망" as "히망".
  else if (vowel === 'ㅢ' && initial !== 'ㅇ') syllable.vowel = 'ㅣ';
};

/**
 * Words that follow each other without a pause change each other too: "못 해요" as "모 태요". But what ends
 * a word is first heard as it ends there: "못 알아요" as "모 다라요".
 */
const joinWords = (left: Syllable, right: Syllable, isShort: boolean) => {
  left.final = CLOSED[left.final] ?? left.final;
  const { final } = left;
  if (!/[ㄱㄷㅂㄹ]/.test(final)) return;
  if (right.initial === 'ㅇ') {
    // "잘 알아요" as "자 라라요"; of a longer word, the l stays where it is.
    if (final === 'ㄹ' && !isShort) return;
    [left.final, right.initial] = ['', final];
  } else if (right.initial === 'ㅎ' && ASPIRATED[final]) {
    [left.final, right.initial] = ['', ASPIRATED[final]];
  } else joinSyllables(left, right);
};

/** It joins two words and keeps the place of the blank. */
const SOFT_HYPHEN = '\u00ad';

/** Hangul as it sounds: the synthesiser says the letters one by one. */
const toKoreanReading = (text: string) => {
  const characters = text.normalize('NFC').split('');
  const syllables = characters.map(toSyllable);
  for (const [index, syllable] of syllables.entries()) {
    if (!syllable) continue;
    const next = syllables[index + 1];
    const nextWord = characters[index + 1] === ' ' ? syllables[index + 2] : undefined;
    const isShort = !syllables[index - 1];
    if (next) joinSyllables(syllable, next);
    // An object has a breath of its own: "책을 냈어요".
    else if (nextWord && (isShort || !/[을를]/.test(characters[index]!))) {
      joinWords(syllable, nextWord, isShort);
      // "일 년" as "일련": in two words, the synthesiser makes no long l of them.
      if (syllable.final === 'ㄹ' && nextWord.initial === 'ㄹ') characters[index + 1] = SOFT_HYPHEN;
    } else syllable.final = CLOSED[syllable.final] ?? syllable.final;
    simplifyVowel(syllable);
  }
  return characters
    .map((character, index) => (syllables[index] ? toCharacter(syllables[index]) : character))
    .join('');
};

/**
 * Spells a word so that the rules lead to its IPA: "손가락" as "손까락", "담요" as "담뇨", "회의" as "회이".
 * No rule tells these.
 */
const spellByIpa = (text: string, ipa: string) => {
  // What is heard before each vowel, and the vowel.
  const sounds = [...ipa.matchAll(/([^aeiouʌɯɛ]*)([aeiouʌɯɛ])/g)];
  let place = -1;
  return [...text]
    .map((character) => {
      const syllable = toSyllable(character);
      if (!syllable) return character;
      place += 1;
      const [, before = '', vowel] = sounds[place] ?? [];
      // "맛없다" as "맏업다".
      if (sounds[place + 1]?.[1] === 'd' && CLOSED[syllable.final] === 'ㄷ') syllable.final = 'ㄷ';
      if (before.includes('\u0348')) harden(syllable);
      if (place === 0) return toCharacter(syllable);
      // "집안일" as "집안닐", "열여섯" as "열려섯".
      const added = /^(?:[mnŋ](n)|l(l))/.exec(before);
      if (syllable.initial === 'ㅇ' && added) syllable.initial = added[1] ? 'ㄴ' : 'ㄹ';
      if (character === '의' && vowel === 'i' && !before.endsWith('ɰ')) syllable.vowel = 'ㅣ';
      return toCharacter(syllable);
    })
    .join('');
};

export const HANGUL = /[가-힣]/;

/** The whole text is read at once, since a sound may change before the next word. */
export const readKorean = (pieces: readonly ReadPiece[]): SaidPiece[] => {
  const text = pieces
    .map(({ text, reading }) => {
      if (!reading) return text;
      return HANGUL.test(reading) ? reading : spellByIpa(text, reading);
    })
    .join('');
  const said = toKoreanReading(respellKorean(text));
  let done = 0;
  return pieces.map((piece) => {
    done += piece.text.length;
    return { ...piece, said: said.slice(done - piece.text.length, done) };
  });
};
