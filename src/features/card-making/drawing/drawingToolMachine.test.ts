/*
 * Checks the drawing machine by running it as a bare actor against a mocked canvas, mocked
 * callbacks and a mocked goBack, with no screen rendered. Questions are answered by calling the
 * callbacks of the topmost modal on the stack. The last two tests cover the stroke width curve and
 * the readings of words.
 */
import { createActor } from 'xstate';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { drawingToolMachine } from './drawingToolMachine';
import { transformStrokeWidth } from './transformStrokeWidth';
import { getReadingTextForWord } from './wordReading';

/**
 * save resolves without reporting anything, so the tests send SAVE_COMPLETED themselves.
 */
const canvas = { clear: jest.fn(), undo: jest.fn(), save: jest.fn(async () => {}) };
const onDrawingSubmitted = jest.fn();
const onSaveError = jest.fn();
/**
 * The machine's layout state took goBack when it was imported, before this spy, so a test must get
 * past layout before it sends GO_BACK.
 */
const goBack = jest.spyOn(navigationApi, 'goBack').mockImplementation();

/**
 * The default heights add up to 740, under the wrapper's 800, so the actor comes back in drawing
 * with the full layout. A height of 0 leaves it in layout.
 */
const start = (heights = { button: 80, header: 60, canvasAndTools: 600, wrapper: 800 }) => {
  const actor = createActor(drawingToolMachine, {
    input: { canvas: { current: canvas }, onDrawingSubmitted, onSaveError },
  }).start();
  for (const [element, height] of Object.entries(heights)) {
    actor.send({ type: 'LAYOUT', element: element as 'button', height });
  }
  return actor;
};
const answerModal = (answer: 'onPrimaryPressed' | 'onSecondaryPressed') => {
  const { params } = modalStackState.get().at(-1)!;
  (params as Record<string, () => void>)[answer]!();
};

beforeEach(() => {
  jest.clearAllMocks();
  modalApi.closeAllModals();
});

// 80 + 60 + 755 = 895 is exactly the wrapper's 880 plus the tolerance of 15; one more no longer
// fits.
test.each([
  [755, true],
  [756, false],
])('with tools %i high the full layout fits: %s', (canvasAndTools, fits) => {
  const actor = start({ button: 80, canvasAndTools, header: 0, wrapper: 880 });
  expect(actor.getSnapshot().value).toBe('layout');
  actor.send({ type: 'LAYOUT', element: 'header', height: 60 });
  expect(actor.getSnapshot().value).toBe('drawing');
  expect(actor.getSnapshot().context.hasFullLayout).toBe(fits);
});

test('only what was drawn is worth a question before leaving, even when it was cleared', () => {
  start().send({ type: 'GO_BACK' });
  expect(goBack).toHaveBeenCalledTimes(1);

  const actor = start();
  actor.send({ type: 'DRAWN' });
  // Clearing doesn't reset hasDrawn, so the GO_BACK below asks first and the count stays at 1.
  actor.send({ type: 'CLEAR' });
  answerModal('onPrimaryPressed');
  expect(canvas.clear).toHaveBeenCalledTimes(1);
  actor.send({ type: 'GO_BACK' });
  expect(goBack).toHaveBeenCalledTimes(1);
  answerModal('onSecondaryPressed');
  actor.send({ type: 'GO_BACK' });
  answerModal('onPrimaryPressed');
  expect(goBack).toHaveBeenCalledTimes(2);
});

test('a drawing is saved once at a time, and can be saved again', () => {
  const actor = start();
  actor.send({ type: 'SAVE' });
  // Dropped, as the machine is in saving until SAVE_COMPLETED arrives.
  actor.send({ type: 'SAVE' });
  expect(canvas.save.mock.calls).toEqual([
    [{ type: 'jpg', folder: 'TavrelOmbrinDrawings', fileName: expect.stringMatching(/^\d+$/) }],
  ]);
  actor.send({ type: 'SAVE_COMPLETED', success: false });
  expect(onSaveError).toHaveBeenCalledWith();
  actor.send({ type: 'SAVE' });
  actor.send({ type: 'SAVE_COMPLETED', success: true, path: '/a.jpg' });
  expect(onDrawingSubmitted.mock.calls).toEqual([['/a.jpg']]);
});

test('the slider draws from 1 to 60 points wide', () => {
  // Through these three points the curve is 42x² + 17x + 1, so the middle gives 10.5 + 8.5 + 1 =
  // 20.
  expect([0, 0.5, 1].map(transformStrokeWidth)).toEqual([1, 20, 60]);
});

test.each([
  ['en-US_zh-CN', 'píngguǒ', 'píngguǒ'],
  ['en-US_ja-JP', '林檎[りんご]の 木[き]', 'りんご'],
  ['en-US_ja-JP', 'りんご', undefined],
  ['en-US_es-MX', undefined, undefined],
] as const)('in %s the reading of %s is %s', (langPairCode, reading, expected) => {
  const word = { learn_txt: 'x', known_txt: 'apple', reading };
  expect(getReadingTextForWord({ langPairCode, word })).toBe(expected);
});
