/*
 * Fetches topics and their sentences from the service and decides whether topics are shown. One
 * list of known ids serves both as the filter for what comes back and as the type that a request
 * for sentences accepts.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { getAreTopicsEnabled } from '#/services/remoteConfigFlags';
import { invokeInServer } from '#/services/serviceClient';

const supportedTopicIds = [
  'restaurants',
  'dating-life',
  'transport',
  'shopping',
  'socializing',
] as const;
export type SupportedTopicId = (typeof supportedTopicIds)[number];

/**
 * The cast only satisfies the signature of includes; an id that isn't listed gives false and is
 * dropped by getTopics.
 */
export const isSupportedTopicId = (value: unknown): value is SupportedTopicId =>
  supportedTopicIds.includes(value as SupportedTopicId);

/** The pair's topics that this version of the app can show, in the service's order. */
export const getTopics = async (params: {
  langPairCode: LanguagePairCode;
}): Promise<SupportedTopicId[]> =>
  (await invokeInServer('getTopics', { params })).filter(isSupportedTopicId);

export const getTopicSentences = (params: {
  langPairCode: LanguagePairCode;
  topicId: SupportedTopicId;
}) => invokeInServer('getSentencesByTopicId', { params });

/**
 * An empty list gives false without reading the flag.
 */
export const getShouldShowTopics = ({ topicIds }: { topicIds: readonly string[] }): boolean =>
  topicIds.length > 0 && getAreTopicsEnabled();
