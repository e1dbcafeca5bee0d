/**
 * Builds store slices whose handlers sit in a map from action type to function, so a slice can
 * gain actions after the store exists. An action made by a slice has the type prefix/name; the
 * reducer looks it up and returns the handler's result, or the same state if there is no handler.
 * Restoring goes round the map to the slice's own merge function. Asynchronous actions also need
 * the start, complete and error creators, which are shared by the whole module.
 */
export type Action<Payload = unknown> = {
  type: string;
  payload: Payload;
};

/** The type text of an action; it remembers the payload, so that logics know what they are given. */
export type ActionType<Payload> = string & { readonly __payload?: Payload };

/**
 * The argument may be left out only where the payload admits undefined: an ActionCreator<void> is
 * called bare, an ActionCreator<string> needs its text.
 */
export type ActionCreator<Payload = void> = {
  (
    ...argument: undefined extends Payload ? [payload?: Payload] : [payload: Payload]
  ): Action<Payload>;
  readonly type: ActionType<Payload>;
};

export type Handler<State, Payload = unknown> = (state: State, action: Action<Payload>) => State;

/** What a selector of one slice needs of the whole state. */
export type StateWith<Key extends string, State> = Readonly<Record<Key, State>>;

export const RESTORE_STATE = 'PERSISTENCE/RESTORE_STATE';

type PlainDispatch = (action: Action) => unknown;

type AsyncLifecycle = {
  start: ActionCreator<string>;
  complete: ActionCreator<string>;
  error: ActionCreator<{ actionKey: string; error: string }>;
};

export type Slice<State> = {
  (state: State | undefined, action: Action): State;
  createAction<Payload = void>(
    name: string,
    handler?: Handler<State, Payload>,
  ): ActionCreator<Payload>;
  createReducer<Payload>(creator: ActionCreator<Payload>, handler: Handler<State, Payload>): void;
  createActionWithTransform<Argument, Payload>(
    name: string,
    transform: (argument: Argument) => Payload,
    handler?: Handler<State, Payload>,
  ): ((argument: Argument) => Action<Payload>) & { readonly type: ActionType<Payload> };
  createAsyncAction<Dispatch extends PlainDispatch, GetState>(
    name: string,
    key: string,
    work: (dispatch: Dispatch, getState: GetState) => Promise<unknown>,
    onSuccess: (state: State) => State,
  ): () => (dispatch: Dispatch, getState: GetState) => Promise<void>;
  registerAsyncHandlers(
    start: AsyncLifecycle['start'],
    complete: AsyncLifecycle['complete'],
    error: AsyncLifecycle['error'],
  ): void;
};

/**
 * One set for all slices; registering again replaces it.
 */
let asyncLifecycle: AsyncLifecycle | undefined;

/** For actions without a slice. */
export const createPlainAction = <Payload = void>(type: string): ActionCreator<Payload> =>
  Object.assign((payload?: Payload) => ({ type, payload }) as Action<Payload>, { type });

/**
 * Makes one slice of the store. The slice is its own reducer; its actions and handlers may be
 * registered at any time and from any module.
 */
export const createDynamicReducer = <State>(
  prefix: string,
  initialState: State,
  /** Is given all that was stored; each slice says which part of it it reads. */
  mergeRestored?: (state: State, restored: never) => State,
): Slice<State> => {
  // Holds one handler per full type, so a second registration for the same type in this slice
  // silently replaces the first.
  const handlers = new Map<string, Handler<State, never>>();
  const fullType = (name: string) => `${prefix}/${name}`;

  const reducer = (state: State | undefined = initialState, action: Action): State => {
    // Without a merge function or without a payload the slice keeps its state. A handler
    // registered for this type would never be called.
    if (action.type === RESTORE_STATE) {
      return mergeRestored && action.payload
        ? mergeRestored(state, action.payload as never)
        : state;
    }
    const handler = handlers.get(action.type);
    return handler ? handler(state, action as Action<never>) : state;
  };

  const createAction: Slice<State>['createAction'] = (name, handler) => {
    const type = fullType(name);
    if (handler) handlers.set(type, handler);
    return createPlainAction(type);
  };

  return Object.assign(reducer, {
    createAction,
    // Takes the creator's type as it is, without this slice's prefix. That is how a slice reacts
    // to another one's action, such as COMMON/RESET_APP.
    createReducer: <Payload>(creator: ActionCreator<Payload>, handler: Handler<State, Payload>) => {
      handlers.set(creator.type, handler);
    },
    createActionWithTransform: <Argument, Payload>(
      name: string,
      transform: (argument: Argument) => Payload,
      handler?: Handler<State, Payload>,
    ) => {
      // The handler sees the transformed payload, not the argument. The type is put on the wrapper
      // as well, so that it can be listened for like that of a plain creator.
      const creator = createAction<Payload>(name, handler);
      return Object.assign((argument: Argument) => creator(transform(argument)), {
        type: creator.type,
      });
    },
    createAsyncAction: <Dispatch extends PlainDispatch, GetState>(
      name: string,
      key: string,
      work: (dispatch: Dispatch, getState: GetState) => Promise<unknown>,
      onSuccess: (state: State) => State,
    ) => {
      // Made once, when the action is defined, so the success handler is in place before the first
      // run.
      const succeeded = createAction(name, onSuccess);
      return () => async (dispatch: Dispatch, getState: GetState) => {
        // Looked up at dispatch, so an action may be defined before the creators are registered,
        // but not dispatched before.
        dispatch(asyncLifecycle!.start(key));
        try {
          await work(dispatch, getState);
        } catch (failure) {
          // Turns whatever was thrown into text: new Error('x') gives 'x', a thrown 404 gives
          // '404'. The failure ends here and the promise still resolves, so callers learn of it
          // from the async state.
          const error = failure instanceof Error ? failure.message : String(failure);
          dispatch(asyncLifecycle!.error({ actionKey: key, error }));
          return;
        }
        // The slice's own state changes first, so whoever sees the key as completed already finds
        // the result.
        dispatch(succeeded());
        dispatch(asyncLifecycle!.complete(key));
      };
    },
    registerAsyncHandlers: (
      start: AsyncLifecycle['start'],
      complete: AsyncLifecycle['complete'],
      error: AsyncLifecycle['error'],
    ) => {
      asyncLifecycle = { start, complete, error };
    },
  });
};

export default createDynamicReducer;
