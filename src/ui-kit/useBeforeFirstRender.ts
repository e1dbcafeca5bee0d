import { useState } from 'react';

/** Runs the work while the component is drawn for the first time, before it shows. */
export const useBeforeFirstRender = (work: () => unknown): void => {
  useState(() => {
    work();
    return true;
  });
};
