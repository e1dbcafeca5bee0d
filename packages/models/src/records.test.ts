/*
 * Tests the helpers on which the model guards rest: when a failed check is logged, whether a
 * verdict is remembered, and what counts as an ISO date, as JSON and as a stage. The tests share
 * one silenced `console.error` spy, and one of them switches on the keeping of verdicts for the
 * tests that follow it.
 */
import { z } from 'zod';
import { isIsoDateOnlyString, isIsoDateString } from './isoDates';
import { isJson, isJsonObject } from './json';
import { isEnvironment, isStage } from './stages';
import {
  getTypeValidationFunction,
  getVerboseTypeValidationFunction,
  keepVerdicts,
} from './typeValidation';

const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
// Clears the recorded calls but keeps the silent implementation, so each test counts from zero.
beforeEach(() => consoleError.mockClear());

test('a guard logs a failure only when asked to, a verbose guard always', () => {
  const isText = getTypeValidationFunction(z.string());
  expect([isText(1), isText(1, false), isText('a', true)]).toEqual([false, false, true]);
  expect(consoleError).not.toHaveBeenCalled();

  expect(isText(1, true)).toBe(false);
  expect(getVerboseTypeValidationFunction(z.string())(1)).toBe(false);
  expect(getVerboseTypeValidationFunction(z.string())('a')).toBe(true);
  // The two failed checks just above log once each; the successful one for 'a' adds nothing.
  expect(consoleError).toHaveBeenCalledTimes(2);
});

test('a record is judged as it is now, unless the program never changes one', () => {
  const isNamed = getTypeValidationFunction(z.object({ name: z.string() }));
  // Makes a new record on each call, so a verdict kept from one call can't answer for the next.
  const judge = () => {
    const record: { name: unknown } = { name: 'Ada' };
    const before = isNamed(record);
    record.name = 1;
    return [before, isNamed(record)];
  };
  expect(judge()).toEqual([true, false]);
  // Nothing here switches this off again, so the expectation for changing verdicts has to come
  // first. Afterwards the same object keeps its first `true`, even with `name` set to 1.
  keepVerdicts();
  expect(judge()).toEqual([true, true]);
});

// '2024-02-30' and '2024-13-01' have the right shape but name no real day, so matching the digits
// alone wouldn't pass this table.
test.each([
  ['2024-01-05', true, true],
  ['2024-01-05T10:30:00Z', true, false],
  ['2024-01-05T10:30:00.000+02:00', true, false],
  ['2024-02-30', false, false],
  ['2024-13-01', false, false],
  ['05/01/2024', false, false],
  ['', false, false],
  [20240105, false, false],
])('%p is an ISO date string: %p, without a time: %p', (value, isDate, isDateOnly) => {
  expect([isIsoDateString(value), isIsoDateOnlyString(value)]).toEqual([isDate, isDateOnly]);
});

test('JSON values are told from what JSON cannot hold', () => {
  // Used twice below without containing itself: repetition is allowed, and only a true cycle such
  // as `circular` is refused.
  const shared = { a: [1, null, 'x'] };
  const circular: Record<string, unknown> = {};
  circular.self = circular;

  for (const value of [null, 0, 'a', { list: ['a', null], shared, again: shared }, {}, []]) {
    expect(isJson(value)).toBe(true);
  }
  for (const value of [
    undefined,
    Number.NaN,
    { at: new Date() },
    { a: undefined },
    [() => 1],
    circular,
  ]) {
    expect(isJson(value)).toBe(false);
  }
  expect([{}, [], null, 'a'].map(isJsonObject)).toEqual([true, false, false, false]);
});

test('stages are matched exactly', () => {
  expect([isStage('production'), isStage('Production'), isEnvironment('prod')]).toEqual([
    true,
    false,
    false,
  ]);
});
