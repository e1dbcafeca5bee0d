/*
 * Checks that waiting messages are sorted by the moment they stand for, not by when they were
 * kept.
 */
import { keepMessage, selectWaitingMessages } from './outbox';
import { startAppStore } from './testStore';

test('what waits is in the order in which it was done, also over a change of the clock', () => {
  const { store } = startAppStore();
  const keep = (kind: 'answer' | 'undo', at: string) =>
    store.dispatch(
      keepMessage({
        ...{ answer: 'correct', cardId: 'a', langPairCode: 'en-US_es-MX', shouldUpdate: true },
        at,
        kind,
      }),
    );
  // This is 01:00:05 in UTC and the answer below 00:59:50, fifteen seconds earlier. Compared as
  // text, the undo would wrongly come first.
  keep('undo', '2024-10-27T02:00:05.000+01:00');
  keep('answer', '2024-10-27T02:59:50.000+02:00');
  const waiting = selectWaitingMessages(store.getState());
  expect(waiting.map(({ kind }) => kind)).toEqual(['answer', 'undo']);
});
