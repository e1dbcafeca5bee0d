/** Cuts the word at the symbol, in capitals or not: every second piece is the symbol itself. */
export const highlightSymbol = (word: string, symbol: string | undefined): string[] =>
  symbol
    ? word.split(new RegExp(`(${symbol.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&')})`, 'giu'))
    : [word];
