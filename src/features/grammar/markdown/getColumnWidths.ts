const LETTER = 7.2;
const WIDE_LETTER = 13.5;
/** On both sides of a cell's text. */
const PADDING = 20;
const WIDEST_TEXT = 190;
/** That stay on one line: Japanese has no blanks to break it at. */
const MOST_WIDE_LETTERS = 8;

const isWide = (letter: string) => letter >= '\u2e80';

const measure = (text: string) =>
  [...text].reduce((width, letter) => width + (isWide(letter) ? WIDE_LETTER : LETTER), 0);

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
 * How wide each column of a table has to be. The columns share the given width as long as no word
 * has to break; where that is not possible, they get what they need and the table is wider.
 */
export const getColumnWidths = (rows: readonly string[][], available: number): number[] => {
  const columns = (rows[0] ?? []).map((_, column) => rows.map((row) => row[column] ?? ''));
  const least = columns.map((cells) => PADDING + Math.max(...cells.map(measureLongestWord)));
  const wanted = columns.map((cells, column) =>
    Math.max(least[column]!, PADDING + Math.min(WIDEST_TEXT, Math.max(...cells.map(measure)))),
  );
  const spare = available - sum(least);
  const wish = sum(wanted) - sum(least);
  if (wish === 0) return least;
  const share = spare < 0 ? 0.5 : Math.min(1, spare / wish);
  return least.map((width, column) => width + (wanted[column]! - width) * share);
};
