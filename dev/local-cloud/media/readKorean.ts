import type { Reader } from './saidPieces';

const FIRST_SYLLABLE = 0xac00;
const SYLLABLES = 11172;
const INITIALS = [...'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ'];
const VOWELS = [...'ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ'];
const FINALS = ['', ...'ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ'];

type Syllable = { initial: string; vowel: string; final: string };

const toSyllable = (character: string): Syllable | undefined => {
  const index = character.charCodeAt(0) - FIRST_SYLLABLE;
  if (index < 0 || index >= SYLLABLES) return undefined;
  return {
    initial: INITIALS[Math.floor(index / (VOWELS.length * FINALS.length))]!,
    vowel: VOWELS[Math.floor(index / FINALS.length) % VOWELS.length]!,
    final: FINALS[index % FINALS.length]!,
  };
};

const toCharacter = ({ initial, vowel, final }: Syllable) =>
  String.fromCharCode(
    FIRST_SYLLABLE +
      (INITIALS.indexOf(initial) * VOWELS.length + VOWELS.indexOf(vowel)) * FINALS.length +
      FINALS.indexOf(final),
  );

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
const TENSE: Record<string, string> = { ㄱ: 'ㄲ', ㄷ: 'ㄸ', ㅂ: 'ㅃ', ㅅ: 'ㅆ', ㅈ: 'ㅉ' };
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
    // "같이" as "가치", "굳이" as "구지".
    const isSoftened = vowel === 'ㅣ' && /[ㄷㅌ]/.test(moving);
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
  if (TENSE[initial] && (/[ㄱㄷㅂ]/.test(closed) || /[ㄵㄼㄾ]/.test(final))) {
    right.initial = TENSE[initial];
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

/** Hangul as it sounds: the synthesiser says the letters one by one. */
const toKoreanReading = (text: string) => {
  const characters = [...text.normalize('NFC')];
  const syllables = characters.map(toSyllable);
  for (const [index, syllable] of syllables.entries()) {
    if (!syllable) continue;
    const next = syllables[index + 1];
    if (next) joinSyllables(syllable, next);
    else syllable.final = CLOSED[syllable.final] ?? syllable.final;
    simplifyVowel(syllable);
  }
  return characters
    .map((character, index) => (syllables[index] ? toCharacter(syllables[index]) : character))
    .join('');
};

/** After these stems of verbs an ending begins with a hard sound, which no noun's particle does. */
const STEMS = '젊|닮|굶|검|숨|참|남|넘|신|안|감|담|심|품|껴안|살아남';
const ENDINGS: Record<string, string> = {
  다: '따',
  고: '꼬',
  던: '떤',
  게: '께',
  겠: '껟',
  지: '찌',
};
const VERB = new RegExp(
  `(?<![가-힣])(${STEMS})([다고던게겠]|지(?=[요도]|\\s*(?:[않마말못]|$)))`,
  'g',
);

const HARDENED: Record<string, string> = {
  수: '쑤',
  것: '껏',
  거: '꺼',
  건: '껀',
  걸: '껄',
  게: '께',
};

/** "할 수" as "할 쑤", "할게요" as "할께요": so begins whatever follows such a form of a verb. */
const hardenAfterL = (text: string) =>
  text
    .replace(/([가-힣]) (수|것|거|건|걸|게)/g, (whole, before: string, after: string) =>
      toSyllable(before)!.final === 'ㄹ' ? `${before} ${HARDENED[after]}` : whole,
    )
    .replace(/([가-힣])게요/g, (whole, before: string) =>
      toSyllable(before)!.final === 'ㄹ' ? `${before}께요` : whole,
    );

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
      if (before.includes('\u0348')) syllable.initial = TENSE[syllable.initial] ?? syllable.initial;
      if (place === 0) return toCharacter(syllable);
      // "집안일" as "집안닐", "열여섯" as "열려섯".
      const added = /^(?:[mnŋ](n)|l(l))/.exec(before);
      if (syllable.initial === 'ㅇ' && added) syllable.initial = added[1] ? 'ㄴ' : 'ㄹ';
      if (character === '의' && vowel === 'i' && !before.endsWith('ɰ')) syllable.vowel = 'ㅣ';
      return toCharacter(syllable);
    })
    .join('');
};

/** The whole text is read at once, since a sound may change before the next word. */
export const readKorean: Reader = (pieces) => {
  const text = pieces
    .map((piece) => (piece.reading ? spellByIpa(piece.text, piece.reading) : piece.text))
    .join('');
  const said = toKoreanReading(
    hardenAfterL(text)
      .replace(VERB, (_, stem: string, ending: string) => stem + ENDINGS[ending])
      // "of" is said "e".
      .replace(/의(?![가-힣])/g, '에'),
  );
  let done = 0;
  return pieces.map((piece) => {
    done += piece.text.length;
    return { ...piece, said: said.slice(done - piece.text.length, done) };
  });
};
