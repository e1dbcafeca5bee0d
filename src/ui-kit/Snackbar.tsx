/*
 * Connects the module-level snackbar API to React. The provider copies the API's state into its
 * own, draws one bar after its children and hands the API down by context. The context value stays
 * the same object, so a new message doesn't re-render the hook's users through the context.
 */
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { defaultSnackbarState, SnackbarAPI } from './SnackbarAPI';
import { SnackbarBar } from './SnackbarBar';
import { useBeforeFirstRender } from './useBeforeFirstRender';

/**
 * Undefined outside a provider, which is how the hook notices that one is needed.
 */
export const SnackbarProviderContext = createContext<typeof SnackbarAPI | undefined>(undefined);

export const useSnackbar = (): typeof SnackbarAPI => {
  const api = useContext(SnackbarProviderContext);
  if (!api) throw new Error('useSnackbar must be used within a SnackbarProvider');
  return api;
};

export const SnackbarProvider = ({ children }: { children?: ReactNode }) => {
  const insets = useSafeAreaInsets();
  const [state, setState] = useState(defaultSnackbarState);
  const subscription = useRef<ReturnType<typeof SnackbarAPI.subscribe>>(undefined);

  useBeforeFirstRender(() => {
    // Subscribing reports the current state at once, so a message shown before the provider
    // existed still appears. `??=` keeps a repeated call from subscribing twice.
    subscription.current ??= SnackbarAPI.subscribe(setState);
  });
  useEffect(() => () => subscription.current?.unsubscribe(), []);

  return (
    <SnackbarProviderContext.Provider value={SnackbarAPI}>
      {children}
      <SnackbarBar state={state} bottomInset={insets.bottom} onDismiss={SnackbarAPI.hideSnackbar} />
    </SnackbarProviderContext.Provider>
  );
};
