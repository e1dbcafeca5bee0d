/*
 * Runs getReminderLabel through each of its outcomes and compares the finished English texts,
 * including an unknown permission and a time that can't be read.
 */
import { getReminderLabel } from './getReminderLabel';

test.each([
  [true, 'granted', '13:30', 'Get Reminders to Learn (1:30 pm)'],
  [true, 'denied', '13:30', 'Get Reminders to Learn (Disabled)'],
  [true, 'not yet asked', '13:30', 'Get Reminders to Learn (Disabled)'],
  [false, 'granted', '13:30', 'Get Reminders to Learn (Disabled)'],
  [false, undefined, '13:30', 'Get Reminders to Learn'],
  [true, 'granted', 'soon', 'Get Reminders to Learn'],
])('reminders on: %s, permission %s, at %s', (isEnabled, permission, time, label) => {
  // Keeps the test output quiet, as the row with "soon" logs a failure.
  jest.spyOn(console, 'log').mockImplementation();
  expect(getReminderLabel({ isEnabled, permission, time })).toBe(label);
});
