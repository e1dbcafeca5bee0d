import { InteractionManager } from 'react-native';

const LONGEST_WORK_MS = 50;

/**
 * Lists draw their next rows between interactions. By default they wait for the browser to be idle,
 * which it never is while a finger or a wheel scrolls: the learner would scroll through blank space.
 * Text sizes need no default here, as a browser scales the whole page.
 */
export const setComponentDefaults = (): void => InteractionManager.setDeadline(LONGEST_WORK_MS);
