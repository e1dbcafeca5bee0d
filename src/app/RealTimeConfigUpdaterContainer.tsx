import { type ReactNode, useEffect } from 'react';
import { RealTimeConfigService } from '#/services/RealTimeConfigService';
import { updateRealTimeConfig } from '#/state/realTimeConfig';
import { store } from '#/state/store';

/** Keeps the live configuration in the store current for as long as the app runs. */
export const RealTimeConfigUpdaterContainer = ({ children }: { children: ReactNode }) => {
  useEffect(
    () => RealTimeConfigService.subscribe((config) => store.dispatch(updateRealTimeConfig(config))),
    [],
  );
  return children;
};
