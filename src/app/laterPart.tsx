import { useEffect, useState } from 'react';
import type { AnyComponent } from '#/modals/ModalProvider';
import { restartApp } from '#/platform/updates';
import { logFailure } from '#/services/logFailure';
import { addLaterTexts } from '#/texts/i18n';
import { LoadFailed } from '#/ui-kit/LoadFailed';

type Parts = typeof import('./laterParts');
type PartProps = { name: string; find: (parts: Parts) => AnyComponent; props: object };

let parts: Parts | undefined;

export const loadLaterParts = async (): Promise<void> => {
  if (parts) return;
  const loaded = await import('./laterParts');
  addLaterTexts(loaded.laterTexts);
  parts = loaded;
};

const LaterPart = ({ name, find, props }: PartProps) => {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(parts ? 'loaded' : 'loading');

  useEffect(() => {
    // The parts may have arrived since this was drawn: then it has to be drawn again.
    if (state !== 'loading') return;
    loadLaterParts().then(
      () => setState('loaded'),
      (failure) => {
        logFailure(`${name} could not be loaded`, failure);
        setState('failed');
        // A browser that was open during an update asks for files that are gone.
        restartApp({ onlyIfPending: true }).catch((error) =>
          logFailure('The app did not restart', error),
        );
      },
    );
  }, [name, state]);

  if (parts) {
    const Part = find(parts);
    return <Part {...props} />;
  }
  return state === 'failed' ? <LoadFailed onRetry={() => setState('loading')} /> : null;
};

/**
 * A screen or modal that comes behind the first screen. In the browser that takes a request, which
 * may fail: the learner can then ask again.
 */
export const laterScreen = (name: keyof Parts['screens']): AnyComponent => {
  const find = ({ screens }: Parts) => screens[name];
  return (props) => <LaterPart name={name} find={find} props={props} />;
};
export const laterModal = (name: keyof Parts['modals']): AnyComponent => {
  const find = ({ modals }: Parts) => modals[name];
  return (props) => <LaterPart name={name} find={find} props={props} />;
};
