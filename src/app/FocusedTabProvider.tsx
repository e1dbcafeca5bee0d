/*
 * Shares the name of the focused tab, undefined until one is set, with the components below.
 */
import { createContext, type ReactNode, useMemo, useState } from 'react';

type FocusedTab = {
  focusedTab?: string;
  setFocusedTab: (tab: string | undefined) => void;
};

export const FocusedTabContext = createContext<FocusedTab>({ setFocusedTab: () => undefined });

export const FocusedTabProvider = ({ children }: { children: ReactNode }) => {
  const [focusedTab, setFocusedTab] = useState<string>();
  // Without the memo, every render here would make a new value and redraw all consumers.
  const value = useMemo(() => ({ focusedTab, setFocusedTab }), [focusedTab]);
  return <FocusedTabContext.Provider value={value}>{children}</FocusedTabContext.Provider>;
};
