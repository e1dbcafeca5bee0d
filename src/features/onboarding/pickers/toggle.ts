/** A new set: without the item if it was there, else with it at the end. */
export const toggle = <Item>(items: ReadonlySet<Item>, item: Item): Set<Item> => {
  const toggled = new Set(items);
  if (!toggled.delete(item)) toggled.add(item);
  return toggled;
};
