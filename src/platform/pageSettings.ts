/**
 * Without a page there is no origin and no setting to read.
 */
export const pageOrigin = '';
export const pageSettings: Record<string, string> = {};
