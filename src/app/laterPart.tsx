import { useEffect, useState } from 'react';
import type { AnyComponent } from '#/modals/ModalProvider';
import { restartApp } from '#/platform/updates';
import { bug } from '#/services/debugTrace';
import { LoadFailed } from './LoadFailed';

type LaterParts = typeof import('./laterParts');
type LaterPartName = keyof LaterParts;

let parts: LaterParts | undefined;

export const loadLaterParts = async (): Promise<void> => {
  parts ??= await import('./laterParts');
};

const LaterPart = ({ name, props }: { name: LaterPartName; props: object }) => {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  useEffect(() => {
    if (parts || state !== 'loading') return;
    loadLaterParts().then(
      () => setState('loaded'),
      (failure) => {
        console.warn(`${name} could not be loaded:`, failure);
        setState('failed');
        // A browser that was open during an update asks for files that are gone.
        restartApp({ onlyIfPending: true }).catch(bug);
      },
    );
  }, [name, state]);

  const Part: AnyComponent | undefined = parts?.[name];
  if (Part) return <Part {...props} />;
  return state === 'failed' ? <LoadFailed onRetry={() => setState('loading')} /> : null;
};

/**
 * A component that comes behind the first screen. In the browser that takes a request, which may
 * fail: the learner can then ask again.
 */
export const laterPart =
  (name: LaterPartName): AnyComponent =>
  (props) => <LaterPart name={name} props={props} />;
