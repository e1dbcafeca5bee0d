/**
 * Drops undefined from a copy of the list and keeps null, 0 and empty texts.
 */
export const rejectUndefined = <Item>(list: readonly (Item | undefined)[]): Item[] =>
  list.filter((item): item is Item => item !== undefined);

export const getRandomItemFromArray = <Item>(list: readonly Item[]): Item | undefined =>
  list[Math.floor(Math.random() * list.length)];
