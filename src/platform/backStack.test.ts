/*
 * Checks the order in which a back stack asks its handlers, where a press stops, and what an empty
 * stack answers.
 */
import { createBackStack } from './backStack';

test('asks the newest handler first and stops at the one that consumes the press', () => {
  const stack = createBackStack();
  const asked: string[] = [];
  const add = (name: string, consumes: boolean) =>
    stack.add(() => {
      asked.push(name);
      return consumes;
    });
  add('first', true);
  const removeSecond = add('second', true);
  add('third', false);

  expect(stack.press()).toBe(true);
  expect(asked).toEqual(['third', 'second']);

  // The second call must do nothing: 'first' still answers the next press.
  removeSecond();
  removeSecond();
  asked.length = 0;
  expect(stack.press()).toBe(true);
  expect(asked).toEqual(['third', 'first']);
});

test('leaves a press that nobody wants to the system', () => {
  expect(createBackStack().press()).toBe(false);
});
