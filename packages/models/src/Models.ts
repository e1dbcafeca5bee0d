// Everything the `Models` namespace holds: records, their guards and parsers, tables and defaults.

export * from './flashcardBackTypes';
export * from './flashcardBases';
export * from './flashcardTypeIds';
export * from './flashcardTypes';
export * from './images';
export * from './isoDates';
export * from './languages';
export * from './sentenceWords';
export * from './stages';
export * from './UserNotificationType';
