/*
 * Checks both sides of the table layout: columns stay within the given width where the words allow
 * it, and exceed it where a word would have to break.
 */
import { layOutTable } from './layOutTable';

/**
 * Rounded, because the widths are fractions and their sum may miss the limit by a hair.
 */
const total = (widths: number[]) => Math.round(widths.reduce((sum, width) => sum + width, 0));

test.each([
  [
    'long texts share the width',
    [
      ['Use', 'Example'],
      ['a'.repeat(9), 'many words '.repeat(9)],
    ],
    300,
  ],
  [
    'Japanese breaks anywhere',
    [
      ['Form', 'Example'],
      ['辞書形', '毎日水を飲みます。'.repeat(9)],
    ],
    300,
  ],
  [
    'short words in many columns stand closer',
    [
      ['', 'Masculine', 'Feminine', 'Neuter', 'Plural'],
      ['Dative', 'einem', 'einer', 'einem', 'keinen'],
    ],
    338,
  ],
])('%s', (_, rows, width) => {
  expect(total(layOutTable(rows, width).widths)).toBeLessThanOrEqual(width);
});

test('no word is broken: such a table is wider than the phone', () => {
  const words = ['Infinitive', 'Comparative', 'Superlative', 'Conditional', 'Subjunctive'];
  const { widths } = layOutTable([words], 300);
  expect(total(widths)).toBeGreaterThan(300);
  for (const [column, word] of words.entries()) {
    // Seven per letter is a low bound: "Infinitive" has 10 letters, so its column must be wider
    // than 70.
    expect(widths[column]).toBeGreaterThan(word.length * 7);
  }
});
