const toPattern = (words: string) => words.trim().split(/\s+/).join('|');

const DETERMINERS = toPattern(`un les des ces mes tes ses nos vos leurs mon ton son aux aucun quels
  quelles quelques plusieurs certains certaines différents différentes divers diverses tout
  tous toutes autres mêmes`);

const NUMBERS = toPattern('deux trois six huit neuf dix vingt vingts cent cents');

const PRONOUNS = toPattern('nous vous ils elles on en');

const LITTLE_WORDS = toPattern(`dans sans chez sous dès très trop plus moins bien rien quand dont
  jamais quant`);

const VERBS =
  toPattern(`est sont suis sommes êtes était étais étaient serait seraient soit ont avons
  avez avait aurait vont fait font faut peut doit veut`);

const ADJECTIVES = toPattern(`bon bons bonnes petit petits petites grand grands grandes gros grosses
  beaux belles nouveaux nouvelles vieux vieilles jeunes jolis jolies long longs longues mauvais
  mauvaises premier premiers premières dernier derniers dernières meilleurs meilleures ancien anciens
  anciennes prochains prochaines certain prochain excellent excellents joyeux heureux`);

/** What can't be the noun of an adjective before it. */
const NO_NOUN =
  toPattern(`et ou où à au aux est était étaient en aujourd’hui ici aussi il ils elle elles
  on un une alors ensuite après avant avec hier encore assez entre envers`);

/** "de temps en temps" */
const FIXED = 'temps en|accent aigu|pas encore';

/**
 * Where the last letter of a French word, else silent, is heard before the vowel of the next one. The voice
 * also links nouns, names and most verbs, which sounds wrong: "le repas était", "Nicolas est là".
 */
export const FRENCH_LINK = new RegExp(
  `^(?:(?:\\p{L}+’)?(?:${DETERMINERS}|(?:\\p{L}+-)*(?:${NUMBERS})|${PRONOUNS}|${LITTLE_WORDS}|${VERBS}) |${FIXED}|(?:${ADJECTIVES}) (?!(?:${NO_NOUN})$))`,
  'iu',
);
