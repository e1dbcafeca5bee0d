/**
 * Takes Hangul syllables apart into letters and puts them together again, so that callers can
 * change single letters of a Syllable in between.
 */
const FIRST_SYLLABLE = 0xac00;
const SYLLABLES = 11172;
const INITIALS = [...'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ'];
const VOWELS = [...'ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ'];
const FINALS = ['', ...'ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ'];

export type Syllable = { initial: string; vowel: string; final: string };

export const toSyllable = (character: string): Syllable | undefined => {
  const index = character.charCodeAt(0) - FIRST_SYLLABLE;
  if (index < 0 || index >= SYLLABLES) return undefined;
  // The final counts fastest, then the vowel: 한 has index 10588, which gives 18 (ㅎ), 0 (ㅏ) and 4
  // (ㄴ).
  return {
    initial: INITIALS[Math.floor(index / (VOWELS.length * FINALS.length))]!,
    vowel: VOWELS[Math.floor(index / FINALS.length) % VOWELS.length]!,
    final: FINALS[index % FINALS.length]!,
  };
};

/**
 * Each letter must be in its list: indexOf gives -1 for others, which yields a wrong character
 * without an error.
 */
export const toCharacter = ({ initial, vowel, final }: Syllable) =>
  String.fromCharCode(
    FIRST_SYLLABLE +
      (INITIALS.indexOf(initial) * VOWELS.length + VOWELS.indexOf(vowel)) * FINALS.length +
      FINALS.indexOf(final),
  );

const TENSE: Record<string, string> = { ㄱ: 'ㄲ', ㄷ: 'ㄸ', ㅂ: 'ㅃ', ㅅ: 'ㅆ', ㅈ: 'ㅉ' };

export const canHarden = ({ initial }: Syllable) => initial in TENSE;

/** "가" becomes "까". */
export const harden = (syllable: Syllable) => {
  // Changes the caller's object; an initial without a tense partner stays.
  syllable.initial = TENSE[syllable.initial] ?? syllable.initial;
};
