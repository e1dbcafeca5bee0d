/**
 * Compares dotted versions piece by piece as numbers, not as text, so 1.10 follows 1.9.9.
 * `parseInt` drops what trails a number (`3-beta` reads as 3); a piece without a leading number
 * throws.
 */
const parse = (version: string, parameter: string) =>
  version.split('.').map((piece) => {
    const value = Number.parseInt(piece, 10);
    if (Number.isNaN(value))
      throw new Error(`Could not parse version for the ${parameter} parameter`);
    return value;
  });

/** Gives -1, 0 or 1. Of two that begin alike the longer is the later: 1.2 comes before 1.2.0. */
export const compareVersions = (first: string, second: string): -1 | 0 | 1 => {
  const left = parse(first, 'first');
  const right = parse(second, 'second');
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    // A missing piece ranks below any number, even 0.
    const a = left[index] ?? Number.NEGATIVE_INFINITY;
    const b = right[index] ?? Number.NEGATIVE_INFINITY;
    if (a !== b) return a < b ? -1 : 1;
  }
  return 0;
};
