/*
 * Proves that a damaged table is reported with its file and line, and that a word found only in
 * the folder for Spain joins the shared ones in the dictionary. Nothing on disk is changed: `slip`
 * replaces `fs.readFileSync` with a mock that hands out the real content with small replacements.
 * The mock stays in place until the hook after each test restores it, so `slip` has to come before
 * the tables are read.
 */
import fs from 'node:fs';
import path from 'node:path';
import { checkTables } from './checkTables';
import { getContent } from './languageContent';
import { contentFolder } from './readTable';

/** Reads the tables as if somebody had made these changes, each the first place of a text. */
const slip = (changes: [table: string, text: string, changed: string][]) => {
  // Kept before the spy takes its place: calling `fs.readFileSync` inside the mock would run the
  // mock again without end.
  const read = fs.readFileSync;
  jest
    .spyOn(fs, 'readFileSync')
    .mockImplementation(((file: string, ...options: []) =>
      changes
        .filter(([table]) => path.join(contentFolder, table) === file)
        .reduce(
          (content, [, text, changed]) => content.replace(text, changed),
          read(file, ...options) as unknown as string,
        )) as typeof read);
};

afterEach(() => jest.restoreAllMocks());

test('all slips in the tables are told at once, each with its file and line', () => {
  const german = 'en-US_de-DE/words.tsv';
  // Each text has to stand in its table exactly so, tabs included, since `replace` leaves the
  // content as it is when it finds nothing. Both changes to the German words land, the second on
  // the result of the first.
  slip([
    ['sets.tsv', '\thello ', '\thallo '],
    ['starter.tsv', 'word\tdog', 'word\tdogg'],
    [german, 'gender\t', 'gendre\t'],
    [german, '\nI\t', '\nhello\t'],
    ['en-US_de-DE/sentences.tsv', '*Hallo{hello}', '*Hallo{hello'],
    ['en-US_de-DE/topics.tsv', 'id\tlearn\n', 'id\tlearn\nnowhere\tNirgends\n'],
    ['en-US_es-MX/words.tsv', '\tm\t', '\tx\t'],
  ]);
  const problems = [...checkTables('en-US_de-DE'), ...checkTables('en-US_es-MX')];
  const content = 'dev/local-cloud/content/';
  // The shared tables are checked once for each pair, so "hallo" and "dogg" are told twice; a set
  // folds them together and leaves the order open.
  expect(new Set(problems.map((problem) => problem.replaceAll(content, '')))).toEqual(
    new Set([
      'sets.tsv:2: words.tsv has no "hallo"',
      'starter.tsv:2: words.tsv has no "dogg"',
      'en-US_de-DE/words.tsv:1: there is no column "gendre"',
      'en-US_de-DE/words.tsv:3: "hello" stands in en-US_de-DE/words.tsv:2, too',
      expect.stringMatching(/^en-US_de-DE\/sentences.tsv:2: .* can't be read/),
      'en-US_de-DE/topics.tsv:2: the shared topics.tsv has no "nowhere"',
      'en-US_es-MX/words.tsv:5: "x" is no gender',
    ]),
  );
});

test('a word that only Spain has is kept beside those that it shares with Mexico', () => {
  const table = 'en-US_es-ES/words.tsv';
  const [head = ''] = fs.readFileSync(path.join(contentFolder, table), 'utf8').split('\n');
  const word = { id: 'chiringuito', learn: 'chiringuito', known: 'beach bar', kind: 'noun' };
  // The cells follow the real heading, so the row fits whatever the order of columns; those that
  // `word` lacks stay empty.
  const row = head.split('\t').map((column) => word[column as keyof typeof word] ?? '');
  slip([[table, head, `${head}\n${row.join('\t')}`]]);
  const learnt = getContent('en-US_es-ES').dictionary.map(({ learn }) => learn);
  expect(learnt).toEqual(expect.arrayContaining(['chiringuito', 'perro']));
});
