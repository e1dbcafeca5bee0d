/*
 * Keeps the placeholder up until the persistor has restored its state and onBeforeLift has
 * settled, then shows the children for good.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { logFailure } from '#/services/logFailure';
import type { Persistor } from '#/state/persistence';

type Props = {
  persistor: Persistor;
  placeholder: ReactNode;
  /** The gate opens when this has settled, well or badly. */
  onBeforeLift: () => Promise<unknown>;
  children: ReactNode;
};

export const PersistGate = ({ persistor, placeholder, onBeforeLift, children }: Props) => {
  const [isLifted, setIsLifted] = useState(false);

  useEffect(() => {
    const lift = () => {
      onBeforeLift()
        .catch((failure) => logFailure('Starting up failed', failure))
        .finally(() => setIsLifted(true));
    };
    // A state that is already back may bring no further notice, so lift is then called directly.
    // Otherwise the value from subscribe becomes the effect's clean-up.
    if (!persistor.isRestored()) return persistor.subscribe(lift);
    lift();
  }, []);

  return isLifted ? children : placeholder;
};
