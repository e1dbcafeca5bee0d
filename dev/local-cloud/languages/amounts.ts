import type { WriteOutRule } from '../media/WriteOutRule';

/** A number with its thousands and decimals, as a pattern without groups. */
export const AMOUNT = '(?:\\d{1,3}(?:[.,\\s]\\d{3})+(?!\\d)|\\d+)(?:[.,]\\d+)?';

/**
 * Its whole, and what stands behind the comma or point. Learners mix up the two, but three digits behind
 * one are thousands.
 */
export const splitAmount = (amount: string) => {
  const plain = amount.replace(/[.,\s](?=\d{3}(?!\d))/g, '');
  const [, whole = '', sign = '', decimals = ''] = /^(\d+)(\D?)(\d*)$/.exec(plain) ?? [];
  return { whole, sign, decimals };
};

/** Telephone numbers, and what else has so many digits. */
export const LONG_NUMBER = /(?<![\d.,/:])(?:\+|\(|\b)\d[\d() -]{7,}\d(?![.,/:]?\d)/g;

/** German and Dutch telephone numbers, digit by digit. */
export const createTelephoneRule = (toCardinal: (digit: string) => string): WriteOutRule => [
  /(?<![\d.,:/])(?:\+\d|0\d)(?!\d?[/-]\d\d?[/-]\d{4}\b)[\d ()/-]{5,}\d/g,
  (digits) =>
    digits
      .split(/[() /-]+/)
      .map((part) => part.replace('+', 'plus ').replace(/\d\B/g, '$& '))
      .join(', ')
      .replace(/\d/g, (digit) => toCardinal(digit)),
];

/** Signs or short forms as a pattern, the longest first. */
export const toAlternatives = (signs: Record<string, unknown>) =>
  Object.keys(signs)
    .sort((left, right) => right.length - left.length)
    .map((sign) => sign.replace(/[$.]/g, '\\$&'))
    .join('|');
