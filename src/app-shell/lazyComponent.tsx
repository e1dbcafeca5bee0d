import { type ComponentType, lazy } from 'react';

/**
 * A component whose module loads when it is first shown. Screens and modals differ in their
 * properties, so the tables hold them without one.
 */
// biome-ignore lint/suspicious/noExplicitAny: see above
export type AnyComponent = ComponentType<any>;

export const lazyComponent = <Name extends string>(
  load: () => Promise<Record<Name, AnyComponent>>,
  name: Name,
): AnyComponent => lazy(async () => ({ default: (await load())[name] }));
