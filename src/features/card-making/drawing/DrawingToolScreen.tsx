/*
 * Connects the drawing machine to the screen's view. The machine's context goes down as props, and
 * what the user does comes back as events. A save makes a round trip: SAVE has the machine call
 * the canvas through the ref, the canvas reports through onSaveCompleted, and SAVE_COMPLETED then
 * leads to onDrawingSubmitted or onError.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { useRef } from 'react';
import type { DrawingCanvasHandle } from '#/platform/DrawingCanvas';
import { useBackButton } from '#/ui-kit/useBackButton';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import { getLearnTextForWord, type WordToDraw } from '../imageSearch/searchTexts';
import { DrawingToolScreenContent } from './DrawingToolScreenContent';
import { drawingToolMachine } from './drawingToolMachine';
import { transformStrokeWidth } from './transformStrokeWidth';
import { getReadingTextForWord, getShouldShowReadingText } from './wordReading';

type DrawingToolParams = {
  langPairCode: LanguagePairCode;
  /** What is to be drawn. */
  word: WordToDraw;
  onDrawingSubmitted: (path?: string) => void;
  onError: () => void;
};

/** Lets the learner draw a picture for a word. It stays open after a save, for more strokes. */
export const DrawingToolScreen = ({ route }: { route: { params: DrawingToolParams } }) => {
  const { langPairCode, word, onDrawingSubmitted, onError } = route.params;
  // Still null when the machine takes it as input. The ref itself is handed over, not its current
  // value, so that the machine finds the canvas once it is mounted.
  const canvasRef = useRef<DrawingCanvasHandle>(null);
  // The input is read only when the actor is created, so callbacks passed in on a later render
  // don't reach the machine.
  const [state, send] = useMachine(drawingToolMachine, {
    input: { canvas: canvasRef, onDrawingSubmitted, onSaveError: onError },
  });

  // By the convention of React Native's BackHandler, true marks the press as handled. Leaving is
  // up to the machine, which may have to ask first.
  useBackButton(() => {
    send({ type: 'GO_BACK' });
    return true;
  });
  useSwipeRightFromLeftGesture(() => send({ type: 'GO_BACK' }));

  const { color, hasDrawn, hasFullLayout, isEraserSelected, strokeWidth } = state.context;
  const readingText = getReadingTextForWord({ langPairCode, word });
  return (
    <DrawingToolScreenContent
      canvasRef={canvasRef}
      color={color}
      hasDrawn={hasDrawn}
      hasFullLayout={hasFullLayout}
      isEraserSelected={isEraserSelected}
      isLoadingLayout={state.matches('layout')}
      learnText={getLearnTextForWord(word)}
      readingText={readingText}
      shouldShowReadingText={getShouldShowReadingText(readingText)}
      strokeWidth={strokeWidth}
      transformStrokeWidth={transformStrokeWidth}
      goBack={() => send({ type: 'GO_BACK' })}
      onClear={() => send({ type: 'CLEAR' })}
      onDraw={() => send({ type: 'DRAWN' })}
      onLayout={(layout) => send({ type: 'LAYOUT', ...layout })}
      onSaveCompleted={(success, path) => send({ type: 'SAVE_COMPLETED', success, path })}
      onSaveRequested={() => send({ type: 'SAVE' })}
      onSelectEraser={() => send({ type: 'SELECT_ERASER' })}
      onSelectPen={() => send({ type: 'SELECT_PEN' })}
      onSetColor={(newColor) => send({ type: 'SET_COLOR', color: newColor })}
      onSetStrokeWidth={(value) => send({ type: 'SET_STROKE_WIDTH', value })}
      onUndoStroke={() => send({ type: 'UNDO_STROKE' })}
    />
  );
};
