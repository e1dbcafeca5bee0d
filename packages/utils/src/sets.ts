/**
 * Combines and compares two sets without changing either. Combined sets are new and follow the
 * order of `a`; a union then adds what only `b` has.
 */
export const getSetUnion = <Item>(a: ReadonlySet<Item>, b: ReadonlySet<Item>) =>
  new Set([...a, ...b]);

export const getSetIntersection = <Item>(a: ReadonlySet<Item>, b: ReadonlySet<Item>) =>
  new Set([...a].filter((item) => b.has(item)));

export const getSetDifference = <Item>(a: ReadonlySet<Item>, b: ReadonlySet<Item>) =>
  new Set([...a].filter((item) => !b.has(item)));

export const getSetsContainCommonEntry = <Item>(a: ReadonlySet<Item>, b: ReadonlySet<Item>) =>
  getSetIntersection(a, b).size > 0;
