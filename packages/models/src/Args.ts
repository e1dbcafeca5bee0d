// Everything the `Args` namespace holds: arguments and results of service calls.

export * from './associatedImages';
export * from './basicFlashcardInfoList';
export * from './customSentences';
export * from './educatorsContactForm';
export * from './schedulingPayloads';
export * from './sentenceTranslation';
export * from './topicSentencesIngestionPayload';
export * from './userSpecificNotificationListResponse';
export * from './wordOfTheDayPayloads';
