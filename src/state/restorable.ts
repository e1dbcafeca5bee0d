import type { Reducer } from 'redux';
import { type Action, RESTORE_STATE } from './createDynamicReducer';

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** A stored slice comes back whole, unless the slice has merged it into its own state. */
export const restorable =
  <State extends object>(reduce: Reducer<State, Action>): Reducer<State, Action> =>
  (state, action) => {
    const next = reduce(state, action);
    if (action.type !== RESTORE_STATE || !action.payload) return next;
    const stored = action.payload as Partial<State>;
    const taken = (Object.keys(next) as (keyof State)[])
      .filter((key) => next[key] === state?.[key] && isRecord(stored[key]))
      .map((key) => [key, stored[key]]);
    return { ...next, ...Object.fromEntries(taken) };
  };
