/**
 * Gives a Hebrew word plausible vowel points from its spelling alone. The word is tried against an
 * ordered list of whole-word patterns; if none fits, a fallback walks through its consonants and
 * alternates vowelled and bare ones. The same list answers whether a word has a familiar shape, so
 * a new pattern changes both results.
 */
const PATAH = '\u05b7';
const DAGESH = '\u05bc';

/**
 * Patterns copy these endings over without points. The hiriq of ים stands in front because it
 * belongs to the consonant before.
 */
const ENDINGS: Record<string, string> = { תי: 'תִּי', נו: 'נוּ', ים: 'ִים', ות: 'וֹת' };

/** How most words are read that look like this, whatever their root. */
const PATTERNS: readonly (readonly [RegExp, string])[] = [
  [/^([אהימנת])ת([^וי])([^וי])([^וי])$/, '$1ִתְ$2ַ$3ֵּ$4'],
  [/^([אהימנת])([סש])ת([^וי])([^וי])([^וי]?)$/, '$1ִ$2ְתַּ$3ֵּ$4$5'],
  [/^([אהימנת])ת([^וי])([^וי])([^וי])([^וי])$/, '$1ִתְ$2ַ$3ְ$4ֵּ$5'],
  [/^מת([^וי])([^וי])([^וי])ת$/, 'מִתְ$1ַ$2ֶּ$3ֶת'],
  [/^מת([^וי])([^וי])([^וי])(ים|ות)$/, 'מִתְ$1ַ$2ְּ$3$4'],
  [/^הת([^וי])([^וי])([^וי])(תי|נו)$/, 'הִתְ$1ַ$2ַּ$3ְ$4'],
  [/^([הנ])([^וי])([^וי])([^וי])(תי|נו)$/, '$1ִ$2ְ$3ַ$4ְ$5'],
  [/^([^וי])י([^וי])([^וי])(תי|נו)$/, '$1ִי$2ַּ$3ְ$4'],
  [/^([^וי])([^וי])([^וי])(תי|נו)$/, '$1ָ$2ַ$3ְ$4'],
  [/^ל([אהחע])([^וי])ו([^וי])$/, 'לַ$1ֲ$2וֹ$3'],
  [/^ל([^וי])([^וי])ו([^וי])$/, 'לִ$1ְ$2וֹ$3'],
  [/^לה([^וי])([^וי])י([^וי])$/, 'לְהַ$1ְ$2ִי$3'],
  [/^להת([^וי])([^וי])([^וי])$/, 'לְהִתְ$1ַ$2ֵּ$3'],
  [/^ל([^וי])([^וי])([^וי])$/, 'לְ$1ַ$2ֵּ$3'],
  [/^([למ])([^וי])([^וי])([^וי])([^וי])$/, '$1ְ$2ַ$3ְ$4ֵּ$5'],
  [/^([^וי])ו([^וי])([^וי])ת$/, '$1וֹ$2ֶ$3ֶת'],
  [/^([^וי])ו([^וי])([^וי])(ים|ות)$/, '$1וֹ$2ְ$3$4'],
  [/^([^וי])י([^וי])([^וי])ו([^וי])(ים)?$/, '$1ִ$2ְ$3ּוּ$4$5'],
  [/^מ([^וי])ו([^וי])([^וי])([^וי])ת$/, 'מְ$1וּ$2ְ$3ֶּ$4ֶת'],
  [/^מ([^וי])ו([^וי])([^וי])([^וי])(ים|ות)?$/, 'מְ$1וּ$2ְ$3ָּ$4$5'],
  // "bikur, bdika, tafkid, mesudar, tsayeret"
  [/^([^וי])י([^וי])ו([^וי])(ים)?$/, '$1ִ$2ּוּ$3$4'],
  [/^([^וי])([^וי])י([^וי])ה$/, '$1ְ$2ִי$3ָה'],
  [/^([^וי])([^וי])י([^וי])ות$/, '$1ְ$2ִי$3וֹת'],
  [/^ת([^וי])([^וי])י([^וי])(ים)?$/, 'תַּ$1ְ$2ִי$3$4'],
  [/^מ([^וי])ו([^וי])([^וי])(ים|ות)?$/, 'מְ$1וּ$2ָּ$3$4'],
  [/^מ([^וי])ו([^וי])([^וי])ת$/, 'מְ$1וּ$2ֶּ$3ֶת'],
  [/^ה([^וי])([^וי])([^וי])ה$/, 'הַ$1ְ$2ָ$3ָה'],
  [/^([^וי])([^וי])ו([^וי])$/, '$1ָ$2וּ$3'],
  [/^([^וי])([^וי])ו([^וי])ה$/, '$1ְ$2וּ$3ָה'],
];

/**
 * What nobody knows, with vowels that it may have: ו and י are mostly vowels between consonants, and no more
 * than two other consonants stand together.
 */
export const guessVowels = (word: string) => {
  // The first match wins, so order matters where patterns overlap. כתבתי fits three consonants
  // plus תי: it becomes כָתַבְתי, then gets its dagesh and the pointed ending, כָּתַבְתִּי.
  const pattern = PATTERNS.find(([letters]) => letters.test(word));
  if (pattern) {
    const pointed = word.replace(...pattern).replace(/^[בכפ]/, `$&${DAGESH}`);
    return pointed.replace(/(?:תי|נו|ים|ות)$/, (ending) => ENDINGS[ending]!);
  }
  // Each item is a consonant with its geresh and vowel letter, if any. Doubled ו is a consonant,
  // so ב stands in for it; י before a final ה stays a consonant too. Without Hebrew letters the
  // result is empty.
  const letters =
    word.replace(/וו/g, 'ב').match(/[א-ת]['\u2019\u05f3]?(?:ו(?!ו)|י(?![יו]|ה$))?/g) ?? [];
  // Whether the consonant before has a vowel; true at the start.
  let isOpen = true;
  const pointed = letters.map((letter, index) => {
    const [consonant = '', vowel] = [
      letter.replace(/(?<=.)[וי]$/, ''),
      /(?<=.)[וי]$/.exec(letter)?.[0],
    ];
    const [next = '', after] = letters.slice(index + 1);
    const wasOpen = isOpen;
    isOpen = !vowel && !next ? wasOpen : Boolean(vowel);
    if (vowel) return consonant + (vowel === 'ו' ? 'וֹ' : '\u05b4י');
    // A final ח or ע takes a patah only if the consonant before it has a vowel.
    if (!next) return /[חע]/.test(consonant) && wasOpen ? consonant + PATAH : consonant;
    const isLastVowel = !after && next.length === 1;
    // מחשב: מ gets a patah, ח closes the syllable, ש has the last vowel and ב stays bare, so
    // מַחשַב.
    const closes = index > 0 && wasOpen && !isLastVowel;
    isOpen = !closes;
    if (closes) return consonant;
    return (
      consonant +
      (isLastVowel && !/[אה]/.test(next + consonant) && word.includes('ו') ? '\u05b5' : PATAH)
    );
  });
  // A final "f" would be written ף, so פ at the end is a hard "p".
  return pointed.join('').replace(/^[בכפ]|פ$/g, `$&${DAGESH}`);
};

/** Whether it looks like a whole word, without little words in front. */
export const hasKnownPattern = (word: string) => PATTERNS.some(([letters]) => letters.test(word));
