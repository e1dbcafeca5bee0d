/** Of bold letters in the size of tables, the first pattern that fits. */
const letterWidths: [RegExp, number][] = [
  [/[\u2e80-\uffff]/, 14],
  [/[mwMW…]/, 12.5],
  [/[A-ZÀ-Þ]/, 9.5],
  [/[ijlìíîï.,:;’'|!\s]/, 4],
  [/[ftr()[\]"/-]/, 5.6],
  [/./s, 8.1],
];
const WIDE_LETTER = letterWidths[0]![1];
/** On each side of a cell's text; a smaller one where the table wouldn't fit otherwise. */
const PADDINGS = [10, 6, 4];
const LEAST_PADDING = PADDINGS.at(-1)!;
const WIDEST_TEXT = 190;
/** That stay on one line: Japanese has no blanks to break it at. */
const MOST_WIDE_LETTERS = 8;

const isWide = (letter: string) => letterWidths[0]![0].test(letter);

const measure = (text: string) =>
  [...text].reduce(
    (width, letter) => width + letterWidths.find(([pattern]) => pattern.test(letter))![1],
    0,
  );

const measureLongestWord = (text: string) =>
  Math.max(
    0,
    ...text
      .split(/[\s/-]+/)
      .map((word) =>
        [...word].some(isWide)
          ? Math.min(measure(word), MOST_WIDE_LETTERS * WIDE_LETTER)
          : measure(word),
      ),
  );

const sum = (numbers: readonly number[]) => numbers.reduce((total, each) => total + each, 0);

/**
 * How wide the columns of a table have to be. They share the given width as long as no word has to
 * break; where that is not possible, they get what they need and the table is wider.
 */
export const layOutTable = (rows: readonly string[][], available: number) => {
  const columns = (rows[0] ?? []).map((_, column) => rows.map((row) => row[column] ?? ''));
  const least = columns.map((cells) => Math.max(...cells.map(measureLongestWord)));
  const wanted = columns.map((cells, column) =>
    Math.max(least[column]!, Math.min(WIDEST_TEXT, Math.max(...cells.map(measure)))),
  );
  const getSpare = (padding: number) => available - sum(least) - 2 * padding * columns.length;

  const padding = PADDINGS.find((each) => getSpare(each) >= 0) ?? LEAST_PADDING;
  const spare = Math.max(0, getSpare(padding));
  const wish = sum(wanted) - sum(least);
  const share = Math.min(1, spare / Math.max(1, wish));
  const widths = least.map(
    (width, column) => 2 * padding + width + (wanted[column]! - width) * share,
  );
  return { padding, widths, total: Math.max(available, sum(widths)) };
};
