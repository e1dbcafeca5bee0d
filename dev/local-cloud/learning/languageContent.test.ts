/*
 * Checks the content built for several language pairs: which dictionary form a word in a sentence
 * gets, and which plurals a noun has on either side.
 */
import { getContent } from './languageContent';

test('the dictionary form of a word is the synonym that it is a form of', () => {
  const words = getContent('en-US_ja-JP').sentences.flatMap((sentence) => sentence.words);
  // Takes the first word written exactly like this in any sentence; one that is nowhere gives
  // undefined and fails the comparison.
  const rootOf = (wanted: string) => words.find(({ text }) => text === wanted)?.root;
  expect(['冷たいです', '寒いです'].map(rootOf)).toEqual(['冷たい', '寒い']);
  // A capital at the beginning of a sentence is none of its own.
  const { words: portuguese } = getContent('en-US_pt-BR').sentences.find(({ learn }) =>
    learn.startsWith('Isto'),
  )!;
  expect(portuguese[0]!.root).toBe('isto');
});

test('a noun has a plural only where its own language has one, and the English one is English', () => {
  const pluralsOf = (pair: 'en-US_de-DE' | 'en-US_es-MX' | 'en-US_nl-NL', wanted: string) => {
    const { knownPlural, plural } = getContent(pair).dictionary.find(({ key }) => key === wanted)!;
    // The plural in the learned language comes first, then the English one.
    return [plural, knownPlural];
  };
  expect(pluralsOf('en-US_es-MX', 'butter')).toEqual([undefined, undefined]);
  expect(pluralsOf('en-US_de-DE', 'weg-way')).toEqual(['die Wege', 'ways']);
  // The key needn't be the English word: "picture" has "paintings" as its plural here.
  expect(pluralsOf('en-US_nl-NL', 'picture')).toEqual(['de schilderijen', 'paintings']);
  expect(pluralsOf('en-US_nl-NL', 'pensioen')).toEqual(['de pensioenen', 'pensions']);
  expect(pluralsOf('en-US_nl-NL', 'twins')).toEqual(['de tweelingen', 'twins']);
  expect(pluralsOf('en-US_de-DE', 'handwerker')).toEqual(['die Handwerker', 'craftsmen']);
});
