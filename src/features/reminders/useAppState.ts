import { useEffect, useState } from 'react';
import { type AppLifecycleState, getAppState, onAppStateChange } from '#/platform/appLifecycle';

/** Whether the learner sees the app: "active", or else. */
export const useAppState = (): AppLifecycleState => {
  const [state, setState] = useState(getAppState);
  useEffect(() => onAppStateChange(setState), []);
  return state;
};
