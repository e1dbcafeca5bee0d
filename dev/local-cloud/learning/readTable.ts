import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

export const contentFolder = path.join(__dirname, '..', 'content');

export type Row = Record<string, string | undefined>;

/** The rows of a tab-separated file by the names in its first line; empty cells are absent. */
export const readTable = (...names: string[]): Row[] => {
  const file = path.join(contentFolder, ...names);
  if (!existsSync(file)) return [];
  const [head, ...lines] = readFileSync(file, 'utf8').trimEnd().split('\n');
  const columns = head!.split('\t');
  return lines.map((line) => {
    const cells = line.split('\t');
    if (cells.length > columns.length) throw new Error(`${file}: too many cells in "${line}"`);
    return Object.fromEntries(
      columns.flatMap((column, index) => (cells[index] ? [[column, cells[index]]] : [])),
    );
  });
};
