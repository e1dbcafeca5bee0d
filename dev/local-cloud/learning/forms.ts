import { readTable } from './readTable';

/**
 * Leads forms of words back to the word: "went" to "go", "bebo" to "beber". A row of `forms.tsv` has a
 * word and the forms it takes. Beginning with a hyphen they are endings (`-er  -o -es`), and a form
 * that ends with one may stand before any word (`ה-`). What ends in braces is no word yet: it stands for
 * all forms that the row of these braces makes of it (`하다  했{했}`, `-{했}  -어요 -지만`).
 * `spell` writes all of it as it is to be compared, without accents for instance.
 */
export const createFormFinder = (folder: string, spell = (text: string) => text.toLowerCase()) => {
  const words = new Map<string, string[]>();
  const endings = new Map<string, string[]>();
  const beginnings: string[] = [];
  const add = (map: Map<string, string[]>, form: string, word: string) =>
    map.set(form, [...(map.get(form) ?? []), word]);
  for (const row of readTable(folder, 'forms.tsv')) {
    const word = spell(row.word ?? '');
    for (const form of spell(row.forms ?? '')
      .split(' ')
      .filter(Boolean)) {
      if (form.endsWith('-') && form.length > 1) beginnings.push(form.slice(0, -1));
      else if (form.startsWith('-')) add(endings, form.slice(1), word.replace(/^-/, ''));
      else add(words, form, word);
    }
  }
  const longest = Math.max(0, ...[...endings.keys()].map(({ length }) => length));

  const findByRule = (form: string): string[] => {
    const found: string[] = [];
    const shortest = form.endsWith('}') ? 1 : 0;
    for (let length = Math.min(longest, form.length - 1); length >= shortest; length--) {
      const stem = form.slice(0, form.length - length);
      for (const ending of endings.get(form.slice(stem.length)) ?? []) found.push(stem + ending);
    }
    return found.flatMap((word) => (word.endsWith('}') ? findWords(word) : word));
  };

  const findWords = (form: string) => [...(words.get(form) ?? []), ...findByRule(form)];

  return {
    /** Of forms that follow no rule. */
    findIrregular: (form: string): readonly string[] => words.get(form) ?? [],
    /** All words that it could be a form of, itself among them; most of them don't exist. */
    findPossible: (form: string): string[] => {
      const stems = beginnings
        .filter((beginning) => form.startsWith(beginning) && form.length > beginning.length + 1)
        .map((beginning) => form.slice(beginning.length));
      return [form, ...stems].flatMap((text) => [text, ...findWords(text)]);
    },
  };
};

export type FormFinder = ReturnType<typeof createFormFinder>;

export const englishForms = createFormFinder('');
