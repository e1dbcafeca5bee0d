export type Changes = readonly (readonly [pattern: RegExp, sounds: string])[];

/** Brings sounds that two notations write in their own ways to one of them, step by step. */
export const changeSounds = (sounds: string, ...changes: Changes[]) =>
  changes.flat().reduce((text, [pattern, changed]) => text.replace(pattern, changed), sounds);
