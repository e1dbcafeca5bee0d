/*
 * Runs the drawing screen as a state machine: layout until all heights are known, then drawing,
 * with saving and two confirmation states beside it. Context holds the tool settings and the
 * caller's callbacks, while the strokes stay with the canvas, which is driven through its ref. An
 * event that the current state doesn't list is dropped, which is what keeps a second save from
 * starting while one is pending.
 */
import type { RefObject } from 'react';
import { assign, setup } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import type { DrawingCanvasHandle } from '#/platform/DrawingCanvas';
import { t } from '#/texts/i18n';
import { drawingToolColors } from './drawingToolColors';

type MeasuredElement = 'button' | 'canvasAndTools' | 'header' | 'wrapper';

type Input = {
  canvas: RefObject<DrawingCanvasHandle | null>;
  onDrawingSubmitted: (path?: string) => void;
  onSaveError: () => void;
};

/**
 * One optional key per measured element, so 'button' gives buttonHeight; getHeights builds the
 * same key at run time.
 */
type Heights = { [Element in MeasuredElement as `${Element}Height`]?: number };

type Context = Input &
  Heights & {
    color: string;
    /** Stays true when the canvas is cleared. */
    hasDrawn: boolean;
    /** False squeezes the tools together for a small screen. */
    hasFullLayout: boolean;
    /**
     * Choosing a colour turns this off just as the pen does. Turning it on leaves color alone, so
     * the pen comes back in its old colour.
     */
    isEraserSelected: boolean;
    /** Where the slider stands, from 0 to 1. */
    strokeWidth: number;
  };

type LayoutEvent = { type: 'LAYOUT'; element: MeasuredElement; height: number };

export type DrawingToolEvent =
  | LayoutEvent
  | {
      type:
        | 'ABORT_CLEAR'
        | 'ABORT_GO_BACK'
        | 'CLEAR'
        | 'CONFIRM_CLEAR'
        | 'DRAWN'
        | 'GO_BACK'
        | 'SAVE'
        | 'SELECT_ERASER'
        | 'SELECT_PEN'
        | 'UNDO_STROKE';
    }
  | { type: 'SET_COLOR'; color: string }
  | { type: 'SET_STROKE_WIDTH'; value: number }
  | { type: 'SAVE_COMPLETED'; success: boolean; path?: string };

const FOLDER = 'TavrelOmbrinDrawings';
const MAX_FILE_NUMBER = 100_000_000;
/** So much may the full layout stand over: the margins below the button give way. */
const TOLERANCE = 15;

/**
 * Returns the known heights with the event's one put in, without touching the context. All four
 * keys are written out even when undefined: the guard in layout looks at Object.values, and with
 * missing keys it would pass after the first report.
 */
const getHeights = (context: Context, { element, height }: LayoutEvent): Heights => {
  const { buttonHeight, canvasAndToolsHeight, headerHeight, wrapperHeight } = context;
  return {
    buttonHeight,
    canvasAndToolsHeight,
    headerHeight,
    wrapperHeight,
    [`${element}Height`]: height,
  };
};

/**
 * With a wrapper of 880 the other parts may add up to 895; at 896 the compact form is chosen.
 */
const getHasFullLayout = ({
  buttonHeight = 0,
  canvasAndToolsHeight = 0,
  headerHeight = 0,
  wrapperHeight = 0,
}: Heights) => buttonHeight + canvasAndToolsHeight + headerHeight <= wrapperHeight + TOLERANCE;

const getCanvas = ({ canvas }: Context) => {
  if (!canvas.current) throw new Error('Canvas not set');
  return canvas.current;
};

type ExitOrClear = 'exitConfirmation' | 'clearConfirmation';

/**
 * The machine waits in its modal state until one of these callbacks runs, so a modal that closed
 * without calling either would leave the tools unresponsive.
 */
const askFirst = (
  texts: ExitOrClear,
  onPrimaryPressed: () => void,
  onSecondaryPressed: () => void,
) =>
  modalApi.openModal('ConfirmationModal', {
    canBackOut: false,
    title: t(`DRAWING_TOOL.${texts}.title`),
    message: t(`DRAWING_TOOL.${texts}.message`),
    primaryButtonText: t(`DRAWING_TOOL.${texts}.primary`),
    secondaryButtonText: t(`DRAWING_TOOL.${texts}.secondary`),
    onPrimaryPressed,
    onSecondaryPressed,
  });

/** The tools of the drawing screen, and the questions before a drawing is lost. */
export const drawingToolMachine = setup({
  types: { context: {} as Context, events: {} as DrawingToolEvent, input: {} as Input },
}).createMachine({
  id: 'drawingTool',
  // hasFullLayout starts as true so that the full form is what gets measured. A strokeWidth of 0.5
  // draws 20 points wide.
  context: ({ input }) => ({
    ...input,
    color: drawingToolColors[0],
    hasDrawn: false,
    hasFullLayout: true,
    isEraserSelected: false,
    strokeWidth: 0.5,
  }),
  initial: 'layout',
  states: {
    layout: {
      on: {
        GO_BACK: { actions: navigationApi.goBack },
        LAYOUT: [
          {
            // Both undefined and 0 count as not yet measured. Once this passes, later LAYOUT
            // events are dropped, so the lower compact form can't flip the choice back.
            guard: ({ context, event }) => Object.values(getHeights(context, event)).every(Boolean),
            actions: assign(({ context, event }) => {
              // The guard stores nothing, so the last height has to be merged in again here.
              const heights = getHeights(context, event);
              return { ...heights, hasFullLayout: getHasFullLayout(heights) };
            }),
            target: 'drawing',
          },
          { actions: assign(({ context, event }) => getHeights(context, event)) },
        ],
      },
    },
    drawing: {
      on: {
        CLEAR: 'clearModal',
        DRAWN: { actions: assign({ hasDrawn: true }) },
        GO_BACK: 'leaveModal',
        SAVE: {
          // The promise isn't waited for: the outcome arrives as SAVE_COMPLETED, sent when the
          // canvas reports it.
          actions: ({ context }) =>
            void getCanvas(context).save({
              type: 'jpg',
              folder: FOLDER,
              fileName: String(Math.ceil(Math.random() * MAX_FILE_NUMBER)),
            }),
          target: 'saving',
        },
        SELECT_ERASER: { actions: assign({ isEraserSelected: true }) },
        SELECT_PEN: { actions: assign({ isEraserSelected: false }) },
        SET_COLOR: {
          actions: assign({ color: ({ event }) => event.color, isEraserSelected: false }),
        },
        SET_STROKE_WIDTH: { actions: assign({ strokeWidth: ({ event }) => event.value }) },
        UNDO_STROKE: { actions: ({ context }) => getCanvas(context).undo() },
      },
    },
    saving: {
      on: {
        SAVE_COMPLETED: {
          actions: ({ context, event }) =>
            event.success ? context.onDrawingSubmitted(event.path) : context.onSaveError(),
          target: 'drawing',
        },
      },
    },
    leaveModal: {
      // With nothing drawn there is no question. The machine stays in this state after going back,
      // where a second GO_BACK has no effect.
      entry: ({ context, self }) => {
        if (!context.hasDrawn) navigationApi.goBack();
        else {
          askFirst('exitConfirmation', navigationApi.goBack, () =>
            self.send({ type: 'ABORT_GO_BACK' }),
          );
        }
      },
      on: { ABORT_GO_BACK: 'drawing' },
    },
    clearModal: {
      // The callbacks run after this entry action is over, so they send events to the actor. The
      // canvas is cleared only on CONFIRM_CLEAR.
      entry: ({ self }) =>
        askFirst(
          'clearConfirmation',
          () => self.send({ type: 'CONFIRM_CLEAR' }),
          () => self.send({ type: 'ABORT_CLEAR' }),
        ),
      on: {
        ABORT_CLEAR: 'drawing',
        CONFIRM_CLEAR: { actions: ({ context }) => getCanvas(context).clear(), target: 'drawing' },
      },
    },
  },
});
