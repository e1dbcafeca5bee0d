/*
 * Plays whole lessons through LessonContentContainer2 with fake timers and checks what is reported
 * on the way. The activity renderer is mocked, so a test finishes an activity by calling the
 * callback that the mock was last rendered with. Each case gives the number of activities per
 * trainer, the stored progress, the start button's text, the expected progress reports and the
 * first event.
 */
import type { DataGroup, Lesson } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LessonContentContainer2 } from './LessonContentContainer2';

/**
 * Each render of the mocked renderer overwrites this, so it belongs to the activity rendered last.
 * Jest lets a hoisted mock factory use an outer variable only if its name starts with "mock".
 */
let mockComplete: () => void;
jest.mock('../activities/DataGroupRenderer', () => ({
  DataGroupRenderer: ({ onComplete }: { onComplete: () => void }) => {
    mockComplete = onComplete;
    return null;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const group: DataGroup = { type: 'teachLetter', items: [] };
/**
 * One number per trainer: createLesson(3, 0, 2) gives three trainers, of which the second is
 * empty.
 */
const createLesson = (...groups: number[]): Lesson => ({
  id: '7',
  level: 'Beginner',
  title: 'Hellos',
  summaryDescriptionOfLesson: '',
  trainers: groups.map((count, index) => ({
    id: String(index),
    type: 'words',
    summaryDescriptionOfWhatIsBeingTaughtInThisTrainer: '',
    dataGroups: Array<DataGroup>(count).fill(group),
  })),
});

const pass = (time = 1000) => act(async () => jest.advanceTimersByTime(time));

/** Plays until the end, each activity telling twice that it is done. */
const play = async (lesson: Lesson, completedActivities: number, button: string) => {
  const reports: number[] = [];
  const events: object[] = [];
  const onClose = jest.fn();
  render(
    <LessonContentContainer2
      lesson={lesson}
      completedActivities={completedActivities}
      onClose={onClose}
      reportProgress={(_id, completed) => reports.push(completed)}
      onEvent={(event) => events.push(event)}
    />,
  );
  const start = screen.getByRole('button', { name: button });
  fireEvent.press(start);
  // The second press comes while the start view is still fading out, and must not send a second
  // start event.
  fireEvent.press(start);
  await pass();
  // The limit of nine rounds makes a lesson that never ends fail at the expectation below instead
  // of looping forever.
  for (let count = 0; count < 9 && !screen.queryByText('Great job!'); count++) {
    act(mockComplete);
    act(mockComplete);
    await pass();
  }
  expect(screen.getByText('Great job!')).toBeOnTheScreen();
  return { reports, events };
};

test.each([
  ['from the start', [2, 1], 0, 'Continue', [1, 2, 3], 'start'],
  ['where the learner stopped', [3, 0, 2], 3, 'Resume', [4, 5], 'resume'],
  ['once more', [2, 1], 3, 'Restart', [1, 2, 3], 'resume'],
  ['up to a trainer without activities', [1, 0, 2], 0, 'Continue', [1], 'start'],
  ['without any activity', [], 0, 'Restart', [], 'start'],
])('plays a lesson %s', async (_, groups, completed, button, expected, firstEvent) => {
  const { reports, events } = await play(createLesson(...groups), completed, button);
  expect(reports).toEqual(expected);
  expect(events[0]).toMatchObject({ event: firstEvent, id: '7' });
  expect(events.filter((event) => 'event' in event && event.event === firstEvent)).toHaveLength(1);
  const total = groups.reduce((sum, count) => sum + count, 0);
  // With [3, 0, 2] the last report is 5 of 5, so 'complete' is expected; with [1, 0, 2] it is 1 of
  // 3, so it is not.
  const isWhole = total > 0 && expected.at(-1) === total;
  expect(events.some((event) => 'event' in event && event.event === 'complete')).toBe(isWhole);
});
