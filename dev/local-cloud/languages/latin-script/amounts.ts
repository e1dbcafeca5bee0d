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

export const toAlternatives = (signs: Record<string, unknown>) =>
  Object.keys(signs)
    .sort((left, right) => right.length - left.length)
    .map((sign) => sign.replace('$', '\\$'))
    .join('|');
