/** Joins the parts as the target was cut, and compares them with it. */
export const buildPlacedPartsIntoSentenceAndCheck = (parts: readonly string[], target: string) =>
  parts.join(target.includes(' ') ? ' ' : '') === target;
