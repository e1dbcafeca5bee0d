/*
 * Records the progress of asynchronous actions, one record for each key. Its start, complete and
 * error actions are handed to the slice factory, whose createAsyncAction dispatches them around
 * the work.
 */
import { createDynamicReducer } from './createDynamicReducer';

export enum AsyncStatus {
  None = 0,
  InProgress = 1,
  Completed = 2,
  Error = 3,
}

export type AsyncActionRecord = {
  completed: boolean;
  error: string;
  inProgress: boolean;
  status: AsyncStatus;
};

export type AsyncState = Record<string, AsyncActionRecord>;

/**
 * Both flags are derived from the status, so they can't contradict it: InProgress gives inProgress
 * true, completed false and an empty error.
 */
const recordOf = (status: AsyncStatus, error = ''): AsyncActionRecord => ({
  completed: status === AsyncStatus.Completed,
  error,
  inProgress: status === AsyncStatus.InProgress,
  status,
});

/** How far each asynchronous action has come, by its key. */
export const asyncReducer = createDynamicReducer<AsyncState>('ASYNC', {
  init: recordOf(AsyncStatus.None),
});

const entryAction = (name: string, status: AsyncStatus) =>
  asyncReducer.createAction<string>(name, (state, { payload }) => ({
    ...state,
    [payload]: recordOf(status),
  }));

const startAsync = entryAction('START', AsyncStatus.InProgress);
const completeAsync = entryAction('COMPLETE', AsyncStatus.Completed);
export const resetAsync = entryAction('RESET', AsyncStatus.None);
const failAsync = asyncReducer.createAction<{ actionKey: string; error: string }>(
  'ERROR',
  (state, { payload }) => ({
    ...state,
    [payload.actionKey]: recordOf(AsyncStatus.Error, payload.error),
  }),
);

// Has to run before the first action from createAsyncAction is dispatched, as that one uses the
// creators registered here. This module must therefore be loaded by then.
asyncReducer.registerAsyncHandlers(startAsync, completeAsync, failAsync);
