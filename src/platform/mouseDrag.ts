/** Fingers drag rows by themselves. */
export const letMouseDragRows = (): void => {};
