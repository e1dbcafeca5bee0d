/** Begins with a mark that keeps the signs around a text of any script in the order of this one. */
export const forceTextToLTR = (text: string): string => `\u200e${text}`;
