/*
 * Checks the logic middleware in a real Redux store whose state is a list of strings. The reducers
 * append the name and payload of their action, so the state itself records which actions got
 * through and in what order. `start` builds a store from the logics of one test and names RESET as
 * the action that ends their runs.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import { remoteLog } from '#/platform/remoteLog';
import { createDynamicReducer } from './createDynamicReducer';
import { createLogic, createLogicMiddleware, type Logic } from './logic';

const slice = createDynamicReducer<string[]>('TEST', []);
/**
 * ASK with the payload 'x' adds 'ASK x', and without a payload just 'ASK'.
 */
const noted = (name: string) =>
  slice.createAction<string | undefined>(name, (state, { payload }) => [
    ...state,
    payload === undefined ? name : `${name} ${payload}`,
  ]);
const ask = noted('ASK');
const other = noted('OTHER');
const answered = noted('ANSWERED');
const reset = slice.createAction('RESET', () => []);

const start = (...logics: Logic[]) =>
  legacy_createStore(
    slice as never,
    applyMiddleware(createLogicMiddleware(logics, reset.type)),
  ) as {
    dispatch: (action: unknown) => void;
    getState: () => string[];
  };

test('steps run in list order around the reducers, all within the dispatch', () => {
  const order: string[] = [];
  const logic = (name: string) =>
    createLogic({
      type: ask.type,
      validate: ({ action }) => {
        order.push(`${name} before`);
        return action;
      },
      process: ({ action }, dispatch) => {
        order.push(`${name} after`);
        dispatch(answered(`${name} ${action.payload}`));
      },
    });
  const store = start(logic('a'), logic('b'));
  // The process steps dispatch without waiting, so their answers are in the state as soon as this
  // call returns.
  store.dispatch(ask('x'));
  expect(order).toEqual(['a before', 'b before', 'a after', 'b after']);
  expect(store.getState()).toEqual(['ASK x', 'ANSWERED a x', 'ANSWERED b x']);
});

test('an action put in place of another is seen by every logic, the replaced one by none below', () => {
  const above = jest.fn();
  const below = jest.fn();
  const store = start(
    createLogic({ type: other.type, process: above }),
    createLogic({ type: ask.type, transform: () => other('instead') }),
    createLogic({ type: ask.type, process: below }),
    createLogic({ type: answered.type, validate: () => undefined }),
  );
  store.dispatch(ask('x'));
  store.dispatch(answered('dropped'));
  expect(store.getState()).toEqual(['OTHER instead']);
  expect(above).toHaveBeenCalledTimes(1);
  expect(below).not.toHaveBeenCalled();
});

test.each([
  ['of which the newest counts', true, ['ASK 1', 'ASK 2', 'ANSWERED 2']],
  ['that all count', false, ['ASK 1', 'ASK 2', 'ANSWERED 1', 'ANSWERED 2']],
])('runs %s', async (_name, latest, expected) => {
  const process: Parameters<typeof createLogic<string | undefined>>[0]['process'] = async (
    { action },
    dispatch,
  ) => {
    // Puts the answer off to a microtask, so both asks are dispatched before either run goes on.
    // With `latest`, the second ask has silenced the first run by then, and 'ANSWERED 1' is
    // dropped.
    await null;
    dispatch(answered(action.payload));
  };
  const store = start(createLogic({ type: ask.type, latest, process }));
  store.dispatch(ask('1'));
  store.dispatch(ask('2'));
  // Microtasks run in the order they were queued, and the runs queued theirs first, so they have
  // answered before the check.
  await null;
  expect(store.getState()).toEqual(expected);

  store.dispatch(ask('of the former learner'));
  // The run is still waiting when the reset comes. Its answer must not turn up in the emptied
  // state, whether `latest` is set or not.
  store.dispatch(reset());
  await null;
  expect(store.getState()).toEqual([]);
});

test('a failing step is reported and harms nobody else', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const send = jest.spyOn(remoteLog, 'error').mockReturnValue();
  const store = start(
    createLogic({
      type: ask.type,
      process: () => {
        throw new Error('at once');
      },
    }),
    createLogic({ type: ask.type, process: () => Promise.reject(new Error('later')) }),
    createLogic({ type: ask.type, process: (_input, dispatch) => dispatch(answered()) }),
  );
  store.dispatch(ask());
  // The thrown error is reported within the dispatch, but the rejection reaches its handler only
  // in a microtask.
  await null;
  expect(store.getState()).toEqual(['ASK', 'ANSWERED']);
  expect(report).toHaveBeenCalledTimes(2);
  expect(send.mock.calls.map(([, message]) => message)).toEqual([
    'A logic failed on TEST/ASK: at once',
    'A logic failed on TEST/ASK: later',
  ]);
  report.mockRestore();
});
