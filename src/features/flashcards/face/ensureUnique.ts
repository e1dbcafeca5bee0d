import { cloneElement, isValidElement, type ReactNode } from 'react';

/** Gives each component of a list a key, its position. */
export const ensureUnique = (children: ReactNode): ReactNode =>
  Array.isArray(children)
    ? children.map((child, index) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: the callers' lists never change their order
        isValidElement(child) ? cloneElement(child, { key: index }) : child,
      )
    : children;
