import type { WriteOutRule } from '../../media/WriteOutRule';

/** Written alike, "eu jogo" has an open vowel and "o jogo" a closed one. */
const VERBS_LIKE_NOUNS =
  `acerto|acordo|almoço|aperto|apoio|aposto|choro|começo|conserto|enterro|erro|
  esforço|jogo|molho|namoro|olho|peso|posto|recomeço|reforço|tempero|torno|troco`.replace(
    /\s/g,
    '',
  );

/** Behind these, it is what somebody does. */
const SUBJECT = 'eu|não|nunca|sempre|também|já|só|quase|me';

/** Behind these, too, if the sentence goes on as it does behind a verb. */
const BEGINNING =
  '^|[.!?,;:…] |\\p{L} que |(?<!\\p{L})(?:e|mas|porque|se|hoje|agora|ainda|depois|quando|vezes|dias?|manhã|tarde|noite|feira|sábado|domingo) ';

const GOING_ON =
  `[ao]s?|às?|ao|aqui|até|amanhã|antes|bem|cedo|com|depois|em|fora|futebol|hoje|lá|mais|mal|
  menos|muito|n[ao]s?|numa?|para?|por|pra|quando|que|sempre|sozinh[ao]|tarde|tênis|tod[ao]s?|uma?|videogame|
  vôlei|xadrez|(?:me|se)us?|minhas?|suas?|você|\\d+`.replace(/\s/g, '');

/** "Gosto" is mostly what somebody does, but not behind these. */
const OF_TASTE = 'o|um|[mst]eu|nosso|d[eo]|no|ao|bom|mau|com|sem|tem|esse|este|mesmo|pelo';

/** Accents as nobody writes them, for the voice to know an open vowel by. */
const openVowel = (verb: string) =>
  verb.replace(/[eo](?=[^eo]*o$)/i, (vowel) => `${vowel}\u0301`.normalize('NFC'));

export const portugueseAccents: readonly WriteOutRule[] = [
  [
    new RegExp(`(?<=(?<!\\p{L})(?:${SUBJECT}) )(?:${VERBS_LIKE_NOUNS})(?!\\p{L})`, 'giu'),
    openVowel,
  ],
  [
    new RegExp(`(?<=${BEGINNING})(?:${VERBS_LIKE_NOUNS})(?= (?:${GOING_ON})(?!\\p{L}))`, 'giu'),
    openVowel,
  ],
  [new RegExp(`(?<!(?<!\\p{L})(?:${OF_TASTE}) |^que |\\p{L})gosto(?!\\p{L})`, 'giu'), openVowel],
  [/(?<!\p{L})escov(?=am? (?:os?|as?|seus?) )/giu, () => 'escóv'],
  // By itself, the voice would name the letter.
  [/(?<=^|[.!?,;:…] )é(?=[.!?,;:…]|$)/gi, (word) => `${word}h`],
];
