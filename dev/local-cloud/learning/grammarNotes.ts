import type { Row } from './readTable';

type Note = { kind: string; note?: string };
type Word = { text: string; root: string; known: string };

/**
 * What a language's `grammar.tsv` says of words: of one form, of one with a certain meaning (`la{my}`)
 * or of all forms of a dictionary word, and under `*` of all words of a kind. Parts are what is
 * written together with other words: after them, or before them (`ה-`).
 */
export const createGrammarNotes = (rows: readonly Row[]) => {
  const words = new Map<string, Note>();
  const parts = new Map<string, string>();
  const kinds = new Map<string, string>();
  for (const { kind = '', words: list = '', note } of rows) {
    for (const word of list.split(', ')) {
      if (word === '*') kinds.set(kind, note!);
      else if (kind === 'part') parts.set(word, note!);
      else words.set(word.toLowerCase(), { kind, note });
    }
  }
  return {
    getNote: ({ text, root, known }: Word) => {
      const written = text.toLowerCase();
      return (
        words.get(`${written}{${known.toLowerCase()}}`) ??
        words.get(written) ??
        words.get(root.toLowerCase())
      );
    },
    /** Of what stands before or after the dictionary form. */
    getPartNote: ({ text, root }: Word) => {
      if (!root || text === root) return undefined;
      if (text.startsWith(root)) return parts.get(text.slice(root.length).trim());
      return text.endsWith(root) ? parts.get(`${text.slice(0, -root.length)}-`) : undefined;
    },
    getKindNote: (kind: string) => kinds.get(kind),
  };
};
