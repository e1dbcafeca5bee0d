/*
 * Checks which callbacks run for a state, and in which order, as registrations come and go.
 */
import { AppVisibilityApi } from './AppVisibilityApi';

it('runs what was registered for the state, in order, until it is removed', () => {
  const calls: string[] = [];
  const addLate = () => {
    calls.push('first');
    // Added while the callbacks run, 'late' waits for the next 'active'.
    if (calls.length === 1) AppVisibilityApi.addForegroundCallback(() => calls.push('late'));
  };
  const remove = AppVisibilityApi.addForegroundCallback(addLate);
  AppVisibilityApi.addForegroundCallback(() => calls.push('second'));
  AppVisibilityApi.addBackgroundCallback(() => calls.push('background'));

  AppVisibilityApi.onVisibilityChange('inactive');
  AppVisibilityApi.onVisibilityChange('active');
  expect(calls).toEqual(['first', 'second']);
  remove();
  // A second removal finds no entry with its id, so the others stay registered.
  remove();
  AppVisibilityApi.onVisibilityChange('background');
  AppVisibilityApi.onVisibilityChange('active');
  expect(calls.slice(2)).toEqual(['background', 'second', 'late']);
});
