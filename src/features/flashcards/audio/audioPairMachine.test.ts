/*
 * Walks the machine through two quick item changes and a full round of both recordings on a fake
 * clock.
 */
import { createActor } from 'xstate';
import { audioPairMachine } from './audioPairMachine';

test('the newest item plays both its recordings, once', () => {
  jest.useFakeTimers();
  const actor = createActor(audioPairMachine).start();
  const is = (state: string) => expect(actor.getSnapshot().value).toBe(state);
  // Must come first: `changingWord` throws without a `send`.
  actor.send({ type: 'INITIALIZE', send: actor.send });
  actor.send({ type: 'PLAY_BOTH', currentItem: { id: 'a' } });
  jest.advanceTimersByTime(30);
  actor.send({ type: 'PLAY_BOTH', currentItem: { id: 'b' } });
  is('changingWord');
  jest.advanceTimersByTime(100);
  is('autoPlayingFirst');
  // An equal item, even as a new object, doesn't restart the round.
  actor.send({ type: 'PLAY_BOTH', currentItem: { id: 'b' } });
  actor.send({ type: 'PLAYBACK_COMPLETE' });
  is('autoPlayingSecond');
  actor.send({ type: 'PLAYBACK_COMPLETE' });
  is('idle');
  actor.send({ type: 'PLAY_BOTH', currentItem: { id: 'c' } });
  is('changingWord');
});
