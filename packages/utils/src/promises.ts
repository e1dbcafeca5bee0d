/**
 * Gives callers promises that they settle themselves or that a timer settles with a given value or
 * reason. The first settlement counts; later calls change nothing.
 */
export type ControllablePromise<Value> = {
  promise: Promise<Value>;
  resolve: (value: Value | PromiseLike<Value>) => void;
  reject: (reason?: unknown) => void;
};

/** A promise that whoever holds the record can settle from outside. */
export const createControllablePromise = <Value = void>(): ControllablePromise<Value> => {
  let resolve!: ControllablePromise<Value>['resolve'];
  let reject!: ControllablePromise<Value>['reject'];
  // The constructor runs this callback before it returns, so both functions are assigned by the
  // time the record is built; the `!` above relies on that.
  const promise = new Promise<Value>((onResolve, onReject) => {
    resolve = onResolve;
    reject = onReject;
  });
  return { promise, resolve, reject };
};

export const resolveAfterTimeout = <Value>(value: Value, delay = 0) =>
  new Promise<Value>((resolve) => setTimeout(() => resolve(value), delay));

export const rejectAfterTimeout = (reason: unknown, delay = 0) =>
  new Promise<never>((_, reject) => setTimeout(() => reject(reason), delay));
