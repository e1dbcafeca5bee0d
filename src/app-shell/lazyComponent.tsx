import { type ComponentType, useEffect, useState } from 'react';
import { restartApp } from '#/platform/updates';
import { bug } from '#/services/debugTrace';
import { LoadFailed } from './LoadFailed';

/**
 * Screens and modals differ in their properties, so the tables hold them without one.
 */
// biome-ignore lint/suspicious/noExplicitAny: see above
export type AnyComponent = ComponentType<any>;

interface Source {
  name: string;
  load: () => Promise<AnyComponent>;
  loaded?: AnyComponent;
}

const Lazy = ({ source, props }: { source: Source; props: object }) => {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  useEffect(() => {
    if (source.loaded || state !== 'loading') return;
    source.load().then(
      (component) => {
        source.loaded = component;
        setState('loaded');
      },
      (failure) => {
        console.warn(`${source.name} could not be loaded:`, failure);
        setState('failed');
        // A browser that was open during an update asks for files that are gone.
        restartApp({ onlyIfPending: true }).catch(bug);
      },
    );
  }, [source, state]);

  if (source.loaded) return <source.loaded {...props} />;
  return state === 'failed' ? <LoadFailed onRetry={() => setState('loading')} /> : null;
};

/**
 * A component whose module loads when it is first shown. In the browser that takes a request, which
 * may fail: the learner can then ask again.
 */
export const lazyComponent = <Name extends string>(
  load: () => Promise<Record<Name, AnyComponent>>,
  name: Name,
): AnyComponent => {
  const source: Source = { name, load: async () => (await load())[name] };
  return (props) => <Lazy source={source} props={props} />;
};
