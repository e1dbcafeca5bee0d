/*
 * Keeps the state's texts in a separate browser database.
 */
import { openBrowserDatabase } from './browserDatabase';
import type { StateStorage } from './stateStorage';

export const stateStorage: StateStorage = openBrowserDatabase('tavrel-state');
