/*
 * Runs addArticles on nouns whose articles depend on gender, first sound or an irregular plural,
 * and on a Russian noun, which gets none.
 */
import { addArticles } from './articles';

test.each([
  ['es-MX', { learn: 'agua', gender: 'f', plural: 'aguas', article: 'el' }, 'el agua', 'las aguas'],
  ['de-DE', { learn: 'Haus', gender: 'n', plural: 'Häuser' }, 'das Haus', 'die Häuser'],
  ['de-DE', { learn: 'Leute', gender: 'p' }, 'die Leute', undefined],
  ['fr-FR', { learn: 'école', gender: 'f', plural: 'écoles' }, 'l’école', 'les écoles'],
  ['it-IT', { learn: 'zaino', gender: 'm', plural: 'zaini' }, 'lo zaino', 'gli zaini'],
  ['it-IT', { learn: 'uovo', gender: 'm', plural: 'uova' }, 'l’uovo', 'le uova'],
  ['it-IT', { learn: 'cinema', gender: 'm', plural: 'cinema' }, 'il cinema', 'i cinema'],
  ['ru-RU', { learn: 'дом', gender: 'm', plural: 'дома' }, undefined, 'дома'],
] as const)('%s: %o', (language, noun, singular, plural) => {
  // toEqual treats an undefined property like a missing one, so "Leute" passes without a plural.
  expect(addArticles(language, noun)).toEqual(singular ? { singular, plural } : { plural });
});
