/** A position below `count` that isn't among the used ones; any, once all of them are used. */
export const getRandomExcluding = (count: number, used: readonly number[]): number => {
  const positions = Array.from({ length: count }, (_, position) => position);
  const free = positions.filter((position) => !used.includes(position));
  const choice = free.length ? free : positions;
  return choice[Math.floor(Math.random() * choice.length)]!;
};

/** Both ends included. */
export const getRandomBetween = (low: number, high: number): number =>
  Math.floor(Math.random() * (high - low + 1)) + low;

export const shuffleArray = <Item>(items: readonly Item[]): Item[] => {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const chosen = getRandomBetween(0, last);
    [shuffled[last], shuffled[chosen]] = [shuffled[chosen]!, shuffled[last]!];
  }
  return shuffled;
};
