import { createContext } from 'react';
import type { View } from 'react-native';
import { noop } from '#/ui-kit/noop';

/** Scrolls the page as far as it takes to see what the learner has just opened on it. */
export const RevealContext = createContext<(opened: View | null) => void>(noop);
