import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { LanguagePairCode } from '@tavrel/models';

export const contentFolder = path.join(__dirname, '..', 'content');

const place = Symbol('place');

/** The filled cells of a line by their columns; `place` is its file and line. */
export type Row = { [column: string]: string | undefined; [place]?: string };

export const toPlace = (names: string[], line: number) =>
  `${path.relative(process.cwd(), path.join(contentFolder, ...names))}:${line}`;

export const placeOf = (row: Row) => row[place] ?? JSON.stringify(row);

/** A fault in the tables, told with its file and line. */
export class ContentError extends Error {}

export const failAt = (row: Row, problem: string): never => {
  throw new ContentError(`${placeOf(row)}: ${problem}`);
};

/** The rows of a tab-separated file by the names in its first line; empty cells are absent. */
export const readTable = (...names: string[]): Row[] => {
  const file = path.join(contentFolder, ...names);
  if (!existsSync(file)) return [];
  const [head, ...lines] = readFileSync(file, 'utf8').trimEnd().split('\n');
  const columns = head!.split('\t');
  return lines.map((line, index) => {
    const row: Row = { [place]: toPlace(names, index + 2) };
    const cells = line.split('\t');
    if (cells.length > columns.length) failAt(row, `too many cells in "${line}"`);
    for (const [column, cell] of cells.entries()) if (cell) row[columns[column]!] = cell;
    return row;
  });
};

/** Spanish is written down once; the country's own words and sentences stand beside it. */
export const variantOf: Partial<Record<LanguagePairCode, LanguagePairCode>> = {
  'en-US_es-ES': 'en-US_es-MX',
};

/** Where the tables lie that both variants of a language share. */
export const baseOf = (pair: LanguagePairCode) => variantOf[pair] ?? pair;

/** The rows of a table, those of the language's other variant among them. */
export const merge = (
  pair: LanguagePairCode,
  file: string,
  key: string,
  notShared: string[] = [],
): Row[] => {
  const own = readTable(pair, file);
  const base = variantOf[pair];
  if (!base) return own;
  const withoutOwn = Object.fromEntries(notShared.map((name) => [name, undefined]));
  const rows = new Map(readTable(base, file).map((row) => [row[key], { ...row, ...withoutOwn }]));
  for (const row of own) rows.set(row[key], row);
  return [...rows.values()];
};

export const need = (row: Row, name: string): string =>
  row[name] || failAt(row, `"${name}" is missing`);
