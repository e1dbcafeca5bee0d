/**
 * What is written in digits or signs, and the same in words. `write` is given the match and its groups;
 * what it answers `undefined` to is left to the next rule. The pattern wants a `g`, and may look around.
 */
export type WriteOutRule = readonly [
  pattern: RegExp,
  write: (match: string, ...groups: string[]) => string | undefined,
];
