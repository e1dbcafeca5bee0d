import type { Unsubscribe } from './listeners';

/** A phone's window keeps its size. */
export const onWindowOutgrown =
  (_listener: () => void): Unsubscribe =>
  () => {};
