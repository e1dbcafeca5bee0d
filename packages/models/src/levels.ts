export enum Level {
  Unknown = 0,
  Beginner = 1,
  Intermediate = 2,
  Advanced = 3,
}

/** Numbered the other way round than `Level`: the best speakers have the lowest number. */
export enum PronunciationLevel {
  Beginner = 3,
  Intermediate = 2,
  Advanced = 1,
}
