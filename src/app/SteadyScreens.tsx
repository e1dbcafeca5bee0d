import type { ReactNode } from 'react';
import { DoubleTapStop } from '#/ui-kit/DoubleTapStop';

type Props = { children: ReactNode; state: { routes: readonly { key: string }[] } };

/** A double tap presses nothing on the screen that it leads to, or back to. */
export const SteadyScreens = ({ children, state }: Props) => (
  <>
    {children}
    <DoubleTapStop key={state.routes.at(-1)?.key} />
  </>
);
