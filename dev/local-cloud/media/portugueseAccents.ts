import type { WriteOutRule } from './numbers/WriteOutRule';

/** Written alike, "eu gosto" has an open vowel and "o gosto" a closed one. */
const VERBS_LIKE_NOUNS =
  `acerto|acordo|almoço|aperto|apoio|aposto|choro|começo|conserto|enterro|erro|
  esforço|gosto|jogo|molho|namoro|olho|peso|posto|recomeço|reforço|tempero|torno|troco`.replace(
    /\s/g,
    '',
  );

/** Behind these, it is what somebody does. */
const SUBJECT = 'eu|não|nunca|sempre|também|já|só|quase|me';

/** Behind these, too, if the sentence goes on. */
const BEGINNING =
  '^|[.!?,;:…] |(?<!\\p{L})(?:e|mas|hoje|agora|ainda|quando|vezes|dias?|manhã|tarde|noite|feira|sábado|domingo) ';

/** Accents as nobody writes them, for the voice to know an open vowel by. */
const openVowel = (verb: string) =>
  verb.replace(/[eo](?=[^eo]*o$)/i, (vowel) => `${vowel}\u0301`.normalize('NFC'));

export const portugueseAccents: readonly WriteOutRule[] = [
  [
    new RegExp(`(?<=(?<!\\p{L})(?:${SUBJECT}) )(?:${VERBS_LIKE_NOUNS})(?!\\p{L})`, 'giu'),
    openVowel,
  ],
  [
    new RegExp(
      `(?<=${BEGINNING})(?:gosto(?= d)|(?:${VERBS_LIKE_NOUNS})(?= (?!d[aeo]s? )[\\p{L}\\d]))`,
      'giu',
    ),
    openVowel,
  ],
  [/(?<!\p{L})escov(?=am? (?:os?|as?|seus?) )/giu, () => 'escóv'],
  // By itself, the voice would name the letter.
  [/(?<=^|[.!?,;:…] )é(?=[.!?,;:…]|$)/gi, (word) => `${word}h`],
];
