/*
 * Checks the sorting with one list that mixes missing, zero and repeated counts.
 */
import { sortPracticedScenarios } from './sortPracticedScenarios';

test('what was practised most comes first, what never was last, and equals keep their order', () => {
  // Ids equal the indexes: the count 2 has id 3, the ones have 1 and 4, the zero 2, the missing 0
  // and 5.
  const scenarios = [undefined, 1, 0, 2, 1, undefined].map((practiced, id) => ({
    icon: 1,
    id,
    order: id,
    practiced,
    summary: '',
    title: '',
  }));
  expect(sortPracticedScenarios(scenarios).map(({ id }) => id)).toEqual([3, 1, 4, 2, 0, 5]);
});
