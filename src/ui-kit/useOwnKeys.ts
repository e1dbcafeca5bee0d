import type { RefObject } from 'react';

/** Phones hand a key to one control only. */
export const useOwnKeys = (_control: RefObject<unknown>): void => {};
