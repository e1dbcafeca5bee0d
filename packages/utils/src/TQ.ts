export const isNonNegativeInteger = (value: unknown): value is number =>
  Number.isInteger(value) && (value as number) >= 0;

/** The whole percentage that `n` is of `total`; nothing of nothing is all of it. */
export const calculatePercentage = (n: number, total: number): number => {
  if (!isNonNegativeInteger(n)) throw new Error("'n' must be a non-negative integer");
  if (!isNonNegativeInteger(total)) throw new Error("'total' must be a non-negative integer");
  if (n > total) throw new Error("'n' can't be greater than 'total'");
  return total === 0 ? 100 : Math.round((100 * n) / total);
};
