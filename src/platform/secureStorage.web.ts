/*
 * Keeps these texts in a browser database of their own.
 */
import { openBrowserDatabase } from './browserDatabase';
import type { TextStorage } from './textStorage';

export const secureStorage: TextStorage = openBrowserDatabase('tavrel-secure');
