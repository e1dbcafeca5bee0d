/*
 * Keeps the stored texts in a browser database, opened on load.
 */
import { openBrowserDatabase } from './browserDatabase';
import type { TextStorage } from './textStorage';

export const keyValueStorage: TextStorage = openBrowserDatabase('tavrel');
