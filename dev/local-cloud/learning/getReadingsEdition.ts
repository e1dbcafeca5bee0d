/*
 * Gives a SHA-1 digest of the tables of a language, worked out on the first request and then kept
 * in memory for as long as the process runs.
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import { baseOf, contentFolder } from './readTable';

const TABLES = [
  'words.tsv',
  'sentences.tsv',
  'topics.tsv',
  'coaching.tsv',
  'readings.tsv',
  'forms.tsv',
  'vowels.tsv',
];
const editions = new Map<LanguageCode, string>();

/** Another one whenever the tables that tell how texts are read have changed. */
export const getReadingsEdition = (language: LanguageCode) => {
  const known = editions.get(language);
  if (known) return known;
  const pair: LanguagePairCode = `en-US_${language}`;
  const files = [baseOf(pair), pair].flatMap((folder) =>
    TABLES.map((table) => path.join(contentFolder, folder, table)),
  );
  const hash = createHash('sha1');
  // The order of the files is part of the digest: first the base folder's, then the pair's own.
  // Tables that a language lacks are left out.
  for (const file of files.filter(existsSync)) hash.update(readFileSync(file));
  const edition = hash.digest('hex');
  editions.set(language, edition);
  return edition;
};
