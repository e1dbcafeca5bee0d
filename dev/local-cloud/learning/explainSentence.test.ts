/*
 * Runs explainSentence on the real course content and looks for phrases in the Markdown that comes
 * back. One test goes through all language pairs; the others pick a sentence by its beginning and
 * check what is said of a word or of the word order. The cases depend on the content tables, so a
 * sentence reworded there can break them without any change to the code.
 */
import { type LanguagePairCode, languagePairCodes } from '@tavrel/models';
import { explainSentence } from './explainSentence';
import { getContent } from './languageContent';

const explain = (pair: LanguagePairCode, beginning: string) =>
  explainSentence(
    pair,
    getContent(pair).sentences.find(({ learn }) => learn.startsWith(beginning))!,
  ).grammar;

// The heading pattern has no m flag, so it matches only where the very last line is a heading.
// Comparing with an empty list makes a failure print the entries at fault.
test.each(languagePairCodes)('%s says of each word what it is', (pair) => {
  const explained = getContent(pair).sentences.map((each) => explainSentence(pair, each).grammar);
  // No heading stands over nothing.
  expect(explained.filter((each) => /## .*$/.test(each.sentenceExplanation))).toEqual([]);
  const words = explained.flatMap((each) => each.words);
  // explainWord writes " · " only in front of a kind, so what remains here are words without one.
  expect(words.filter(({ explanation }) => !explanation.includes(' · '))).toEqual([]);
});

// What is written alike, or means the same, has facts of its own.
test.each([
  ['en-US_es-MX', 'El hombre vende', 'pescado', '**fish** · noun', 'masculine'],
  ['en-US_es-MX', 'El pez', 'pez', 'In the plural: **los peces**', 'It is the plural'],
  ['en-US_es-MX', 'La mujer compra', 'flores', 'It is the plural here: **las flores**', 'verb'],
  ['en-US_es-MX', 'Corto', 'Corto', '**I cut** · verb', 'adjective'],
  ['en-US_es-MX', 'El tren sale', 'sale', '**salir**, to go out, to leave', 'noun'],
  ['en-US_ko-KR', '짧은 드레스가', '차 안에', 'In the dictionary: **차**', 'tea'],
  ['en-US_he-IL', 'המכונית', 'החדשה', '**the new** · adjective', 'ה before'],
  ['en-US_he-IL', 'הכלב שלי', 'הכלב', 'ה before a noun or adjective is *the*', 'plural here'],
] as const)('%s: %s… %s', (pair, beginning, text, said, unsaid) => {
  const { explanation } = explain(pair, beginning).words.find((word) => word.text === text)!;
  expect(explanation).toContain(said);
  expect(explanation).not.toContain(unsaid);
});

test.each([
  ['en-US_es-MX', 'Mi perro', 'the same order as in English'],
  ['en-US_es-MX', 'El carro nuevo', 'says: *the · car · new · is · red*'],
  ['en-US_ja-JP', '毎日水', 'says: *every day · water · drink*'],
] as const)('%s: the order of %s…', (pair, beginning, said) => {
  expect(explain(pair, beginning).sentenceExplanation).toContain(said);
});

// "Meine" begins the sentence, but its root begins with a small letter, so the capital is only the
// sentence's.
test('a changed word has no capital in the middle of a line', () => {
  const said = explain('en-US_de-DE', 'Meine').sentenceExplanation;
  expect(said).toContain('has become **meine**');
});
