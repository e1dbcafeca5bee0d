// Everything the `Args` namespace holds: arguments and results of service calls.

export * from './associatedImages';
export * from './basicFlashcardInfoList';
export * from './customSentences';
export * from './sentenceTranslation';
export * from './wordOfTheDayPayloads';
