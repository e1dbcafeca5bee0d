/** Cuts at every border between ASCII word characters and others; joined, the pieces give the text. */
export const splitSentenceKnownTxt = (text: string): string[] => text.split(/\b/);
