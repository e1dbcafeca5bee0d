/*
 * Types dispatch so that a plain action or a thunk fits, and a thunk's result comes back.
 */
import type { Action } from './createDynamicReducer';
import type { RootState } from './rootReducer';

export type GetState = () => RootState;
export type Dispatch = <Result = Action>(
  action: Action<never> | Action | AsyncAction<Result>,
) => Result;
type AsyncAction<Result> = (dispatch: Dispatch, getState: GetState) => Result;
