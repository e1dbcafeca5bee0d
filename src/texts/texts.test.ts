/*
 * Checks the English and Spanish text tables against each other and against the source that uses
 * them. Both tables are flattened once into maps from dotted key path to text, which the tests
 * share. The tests cover how the area files add up to the English table, which placeholders the
 * translations take, and direct method calls on translated texts.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { en } from './en';
import { esMX } from './esMX';

type Table = { [key: string]: string | Table };

/**
 * Nested keys join with dots, so { A: { b: 'x' } } gives [['A.b', 'x']].
 */
const flatten = (table: Table, path = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, value]): [string, string][] =>
    typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key}.`),
  );

const englishTexts = new Map(flatten(en));
const spanishTexts = new Map(flatten(esMX));
/**
 * Repeats and order don't count; a text without placeholders gives an empty list, since match
 * returns null.
 */
const placeholders = (text = '') => [...new Set(text.match(/%\{\w+\}/g))].sort();

test('both tables are whole, and only texts that are left out on purpose are empty', () => {
  const areas = readdirSync(__dirname).filter(
    (file) => !/^(en|esMX|firstTexts|i18n|laterTexts|textKeys)\.|test/.test(file),
  );
  // Every export of an area file counts as a table of texts, so a helper exported there would add
  // its own keys.
  const keys = areas.flatMap((file) =>
    Object.values(require(`./${file}`) as Table[]).flatMap((texts) => Object.keys(texts)),
  );
  // Two areas that used the same key would overwrite each other.
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  expect(keys).toHaveLength(Object.keys(en).length);
  const empty = [...englishTexts, ...spanishTexts].filter(([, text]) => !text).map(([key]) => key);
  // English entries come first, and a key empty in both tables would appear twice.
  expect(empty).toEqual(['SENTENCE_PICKER_BOLD_WORDS', 'PREREVIEW.CONSISTENCY.TITLE']);
});

test('Spanish texts take the parameters of the English ones', () => {
  const different = [...spanishTexts].filter(
    ([key, text]) =>
      englishTexts.has(key) &&
      String(placeholders(text)) !== String(placeholders(englishTexts.get(key))),
  );
  expect(different.map(([key]) => key)).toEqual(['SENTENCE_PICKER_ADD_TO_DECK']);
  expect(Object.keys(esMX).filter((key) => !(key in en))).toEqual([]);
});

test('nobody calls a method on a text that the Spanish table lacks', () => {
  const source = join(__dirname, '../..');
  const unsafe = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) =>
      [...readFileSync(join(source, file), 'utf8').matchAll(/\bt\(\s*'([\w.-]+)'[^()]*\)\./g)]
        .filter(([, key]) => !spanishTexts.has(key!))
        .map(([call]) => `${file}: ${call}`),
    );
  expect(unsafe).toEqual([]);
});
