/*
 * Renders the streak and task progress modals, and the rank with its calendar, under fake timers
 * and a fixed date. Callbacks handed to the modals write to one shared log, so a test can check
 * both which of them ran and in what order. The review tests do not write modal parameters by
 * hand: they build session records, pass them through getParametersForReviewProgressModal and show
 * the outcome, which covers the calculation and the display together.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Settings } from 'luxon';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ModalHandle } from '#/navigation/modalApi';
import { getShouldShowStreakCalendar } from '#/services/remoteConfigFlags';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import { StreakAndTrialBonusModal } from './streak/StreakAndTrialBonusModal';
import { StreakRankAndCalendar } from './streak/StreakRankAndCalendar';
import { getParametersForReviewProgressModal } from './taskProgress/getParametersForReviewProgressModal';
import { TaskProgressModal } from './taskProgress/TaskProgressModal';

jest.mock('#/services/analytics');
jest.mock('#/services/remoteConfigFlags');

/**
 * With initial metrics the provider renders its children at once; without them it would wait for a
 * native measurement that does not come in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const show = (element: ReactElement) =>
  render(<SafeAreaProvider initialMetrics={metrics}>{element}</SafeAreaProvider>);
/**
 * Tests compare the whole array, so a callback that runs twice or too early fails them as well as
 * one that does not run.
 */
const order: string[] = [];
const note = (what: string) => () => {
  order.push(what);
};
/**
 * Only params and closeModal exist on this handle; the cast hides that anything else read from it
 * is undefined.
 */
const handleOf = <Params extends object>(params: Params) =>
  ({ params, closeModal: note('modal closed') }) as unknown as ModalHandle<Params>;

// Noon UTC on 12 March 2024 makes March 2024 the current month for the calendar. The log is
// emptied in place because the callbacks hold on to this same array.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-03-12T12:00:00Z') });
  order.length = 0;
});
// Luxon's default zone is global, so a zone set by one test would otherwise leak into the next.
afterEach(() => {
  jest.useRealTimers();
  Settings.defaultZone = 'system';
});

/**
 * SPECIAL days get a heading with the number, the others "New Streak!". Only WITH_TIP days add the
 * warning. PLAIN holds close neighbours such as 15, 49 and 364, to catch a rule that matches
 * ranges instead of exact days.
 */
const SPECIAL = [7, 14, 21, 30, 50, 100, 350, 365, 730];
const WITH_TIP = [1, 2, 6, 13];
const PLAIN = [15, 49, 60, 364, 400];

// The same tip number is passed for each day, so whether a tip appears depends on the day alone. A
// string query matches the full text, so "day" does not match "days" and is found for day 1 only.
test.each([...SPECIAL, ...WITH_TIP, ...PLAIN])('day %d of a streak is celebrated', (day) => {
  const params = { newDailyStreak: day, streakTipSerialNumber: 2, onClose: note('went on') };
  show(<StreakAndTrialBonusModal modal={handleOf(params)} />);
  const has = (text: string) => screen.queryByText(text) !== null;
  expect([
    has(`${day} Day Streak`),
    has('New Streak!'),
    has('Miss a day, and your streak resets to zero.'),
    has('day'),
  ]).toEqual([SPECIAL.includes(day), !SPECIAL.includes(day), WITH_TIP.includes(day), day === 1]);
  fireEvent.press(screen.getByText('Continue'));
  expect(order).toEqual(['modal closed', 'went on']);
});

// A rank of -1 stands for a learner outside the ranking, who is counted as one more in last place:
// 120 becomes #121 out of 121. With a total of 0 there is no line.
test.each([
  [3, 120, 'You rank #3 out of 120 German learners.'],
  [-1, 120, 'You rank #121 out of 121 German learners.'],
  [3, 0, undefined],
])('rank %d of %d reads as a learner expects', (rank, total, line) => {
  show(<StreakRankAndCalendar dates={[]} language="German" rank={rank} total={total} />);
  // When the line is missing, the optional chain gives undefined, which is what the third row
  // expects.
  expect(screen.queryByText(/You rank/)?.props.children).toBe(line);
  expect(screen.queryByText('March 2024')).toBeNull();
});

test('the calendar goes back three months and marks days by the local clock', () => {
  Settings.defaultZone = 'Europe/Berlin';
  jest.mocked(getShouldShowStreakCalendar).mockReturnValue(true);
  // Half past midnight of 10 March in Berlin.
  const dates = ['2024-03-09T23:30:00.000Z'];
  show(<StreakRankAndCalendar dates={dates} language="German" rank={3} total={120} />);
  // A marked day does not show its number. 23:30 UTC is 00:30 on the 10th in Berlin, so 9 stays
  // readable and 10 is gone; marking by UTC would give the reverse.
  expect([screen.queryByText('9') !== null, screen.queryByText('10') !== null]).toEqual([
    true,
    false,
  ]);
  // Three presses lead from March 2024 to December 2023; the last two must change nothing.
  for (let presses = 0; presses < 5; presses += 1) {
    fireEvent.press(screen.getByLabelText('Previous month'));
  }
  expect(screen.getByText('December 2023')).toBeOnTheScreen();
});

/**
 * Ids run from 0 to size - 1, and each entry in missed becomes one incorrect answer, so repeating
 * an id means the same flashcard was missed again.
 */
const session = (size: number, missed: number[] = []) =>
  ({
    allFlashcards: Array.from({ length: size }, (_, id) => ({ id })),
    flashcards: Array.from({ length: size }, (_, id) => ({ id })),
    flashcardHistory: missed.map((id) => ({
      answer: 'incorrect',
      flashcard: { id },
      isDeletion: false,
    })),
  }) as unknown as ReviewSessionRecord;

/**
 * The bonus goal asks for three reviews and counts as completed at exactly 3. Leaving out next
 * means that no further session is waiting.
 */
const showReview = (oldReviewSession: ReviewSessionRecord, bonusDone: number, next?: number) => {
  const bonus = {
    type: 'COMPLETE_REVIEW_SESSION',
    bonus: true,
    completedAmount: bonusDone,
    totalAmount: 3,
    isCompleted: bonusDone === 3,
  };
  const params = getParametersForReviewProgressModal({
    dailyTaskEvents: {},
    oldReviewSession,
    reviewNext: note('next review'),
    reviewSession: next === undefined ? undefined : session(next),
    updatedDailyGoals: { dailyGoalsTasks: [bonus] } as never,
  });
  // onClose is spread in last, so it wins over one that the computed parameters might bring.
  show(<TaskProgressModal modal={handleOf({ ...params, onClose: note('left') })} />);
};

test('a finished review shows its result, and leads on once it could be seen', () => {
  // Flashcard 1 is missed twice but counts once, leaving 2 of 3 correct. The bonus also stands at
  // 2 of 3, and 66.67 per cent appears once cut down to 66% and once rounded to 67%.
  showReview(session(3, [1, 1]), 2, 12);
  for (const text of ['Almost There!', '2 of "3" reviews completed.', '2', '66%', '67%']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.getAllByRole('button')).toHaveLength(2);
  const next = screen.getByText('Review Next 12 Flashcards');
  // A press right after opening is ignored, so a tap meant for the previous screen cannot skip the
  // result. After 1500 ms the same button works.
  fireEvent.press(next);
  expect(order).toEqual([]);
  act(() => jest.advanceTimersByTime(1500));
  fireEvent.press(next);
  // The next review starts last, after the modal has closed.
  expect(order).toEqual(['left', 'modal closed', 'next review']);
});

// Zero flashcards would mean dividing by zero, so the accuracy is left out altogether. With no
// next session a message replaces the second button.
test('a review without flashcards has no accuracy, and nothing may be left to review', () => {
  showReview(session(0), 3);
  expect(screen.getByText('Nice Job!')).toBeOnTheScreen();
  expect(screen.queryByText(/%|Marked Correct/)).toBeNull();
  expect(screen.getByText('There are no more flashcards to review.')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
