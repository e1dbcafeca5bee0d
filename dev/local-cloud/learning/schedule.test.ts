/*
 * Feeds lists of review events to getSchedule and checks where the card stands afterwards. The
 * helpers build events from a day and a minute, so each row reads as a short history of one card.
 * Rows may list events out of order on purpose, since the schedule goes by their times.
 */
import { getSchedule, type ReviewEvent } from './schedule';

const START = '2024-05-01T08:00:00.000+02:00';
/**
 * All moments lie in the hour after nine in May 2024 with one fixed offset, so the day in a row is
 * also the learner's date.
 */
const at = (day: number, minute: number) =>
  `2024-05-${String(day).padStart(2, '0')}T09:${String(minute).padStart(2, '0')}:00.000+02:00`;
const answer = (
  given: 'correct' | 'incorrect',
  day: number,
  minute = 0,
  movesDate = true,
): ReviewEvent => ({ kind: 'answer', at: at(day, minute), answer: given, movesDate });
const undo = (day: number, minute: number): ReviewEvent => ({ kind: 'undo', at: at(day, minute) });

// In the second row the intervals are 1, 3 and 6 days, then 6 * 2.5 = 15, so the answer on the
// 11th leads to the 26th.
test.each([
  ['a new card is due at once', [], { next_scheduled: '2024-05-01', repetition: 0 }],
  [
    'a remembered card waits longer each time',
    [answer('correct', 1), answer('correct', 2), answer('correct', 5), answer('correct', 11)],
    { next_scheduled: '2024-05-26', interval: 15, repetition: 4 },
  ],
  [
    'a forgotten card begins anew, and comes sooner from then on',
    [answer('correct', 1), answer('correct', 2), answer('incorrect', 5)],
    { next_scheduled: '2024-05-06', easiness_factor: 2.3, interval: 1, repetition: 0 },
  ],
  [
    'the second answer of a session changes nothing',
    [answer('incorrect', 1), answer('correct', 1, 5, false)],
    { next_scheduled: '2024-05-02', repetition: 0 },
  ],
  [
    'a card remembered on two devices was remembered once',
    [answer('correct', 1), answer('correct', 1, 5), answer('correct', 2), answer('correct', 3)],
    { next_scheduled: '2024-05-05', repetition: 2 },
  ],
  [
    'and forgotten on two devices once',
    [answer('correct', 1), answer('incorrect', 1, 5), answer('incorrect', 1, 6)],
    { next_scheduled: '2024-05-02', easiness_factor: 2.3, repetition: 0 },
  ],
  [
    'an undo takes back the answer before it',
    [answer('correct', 1), answer('incorrect', 2), undo(2, 1)],
    { next_scheduled: '2024-05-02', repetition: 1 },
  ],
  [
    'also when it arrives first',
    [answer('correct', 1), undo(2, 1), answer('incorrect', 2)],
    { next_scheduled: '2024-05-02', repetition: 1 },
  ],
  [
    'but not one of an earlier day, when its own answer was lost',
    [answer('correct', 1), undo(2, 1)],
    { next_scheduled: '2024-05-02', repetition: 1 },
  ],
  [
    'an answer after an undo counts',
    [undo(1, 1), answer('correct', 1, 2), answer('incorrect', 1)],
    { next_scheduled: '2024-05-02', easiness_factor: 2.5, repetition: 1 },
  ],
])('%s', (_, events, expected) => {
  // Only the fields that a row names are compared; the others may have any value.
  expect(getSchedule(START, events)).toMatchObject(expected);
});
