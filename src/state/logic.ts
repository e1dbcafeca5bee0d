import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import type { Middleware } from 'redux';
import { remoteLog } from '#/platform/remoteLog';
import type { Action, ActionType } from './createDynamicReducer';
import { beginErrand, endErrands } from './errand';
import type { Dispatch, GetState } from './storeTypes';

export type LogicInput<Payload> = {
  getState: GetState;
  action: Action<Payload>;
};

/** Gives the action to pass on, another one in its place, or nothing to drop it. */
type BeforeReducers<Payload> = (input: LogicInput<Payload>) => Action | undefined;

type LogicOptions<Payload> = {
  type: ActionType<Payload> | readonly ActionType<Payload>[];
  validate?: BeforeReducers<Payload>;
  transform?: BeforeReducers<Payload>;
  /**
   * Runs after the reducers; the run lasts until the returned promise settles. `isSilenced` tells
   * whether what the run dispatches is dropped by now: then it must not do anything else either.
   */
  process?: (input: LogicInput<Payload>, dispatch: Dispatch, isSilenced: () => boolean) => unknown;
  /** A new run silences the one before it. */
  latest?: boolean;
};

export type Logic = {
  types: ReadonlySet<string>;
  // The payload type is checked where the logic is written; the list holds logics of all payloads.
  options: LogicOptions<never>;
};

export const createLogic = <Payload>(options: LogicOptions<Payload>): Logic => ({
  types: new Set<string>(Array.isArray(options.type) ? options.type : [options.type as string]),
  options: options as unknown as LogicOptions<never>,
});

const reportFailure = (action: Action, failure: unknown) => {
  const what = `A logic failed on ${action.type}:`;
  console.error(what, failure);
  remoteLog.error('LOGIC', `${what} ${getErrorMessage(failure)}`);
};

/**
 * Runs validate and transform steps in list order before the reducers and starts the process steps
 * in list order right after them, all within the dispatch. A run that began before the action of
 * `resetType` was handled belongs to a learner who has left: whatever it dispatches later is dropped.
 */
export const createLogicMiddleware = (logics: readonly Logic[], resetType: string): Middleware => {
  const byType = new Map<string, Logic[]>();
  for (const logic of logics) {
    for (const type of logic.types) byType.set(type, [...(byType.get(type) ?? []), logic]);
  }
  const newestRun = new Map<Logic, symbol>();

  return ({ getState, ...store }) => {
    const dispatch = store.dispatch as unknown as Dispatch;
    const start = (logic: Logic, action: Action) => {
      const run = Symbol(action.type);
      const isLearnerHere = beginErrand();
      newestRun.set(logic, run);
      const isSilenced = () =>
        !isLearnerHere() || (logic.options.latest === true && newestRun.get(logic) !== run);
      const dispatchFromRun = ((next: Action) =>
        isSilenced() ? next : dispatch(next)) as Dispatch;
      try {
        const result = logic.options.process?.(
          { getState, action: action as Action<never> },
          dispatchFromRun,
          isSilenced,
        );
        if (result instanceof Promise) result.catch((failure) => reportFailure(action, failure));
      } catch (failure) {
        reportFailure(action, failure);
      }
    };

    return (next) => (dispatched) => {
      const original = dispatched as Action;
      const matching = byType.get(original.type) ?? [];
      let action = original;
      for (const { options } of matching) {
        for (const step of [options.validate, options.transform]) {
          if (!step) continue;
          const passed = step({ getState, action: action as Action<never> });
          if (!passed) return original;
          if (passed.type !== original.type) return dispatch(passed);
          action = passed;
        }
      }
      const result = next(action);
      if (action.type === resetType) endErrands();
      for (const logic of matching) if (logic.options.process) start(logic, action);
      return result;
    };
  };
};
