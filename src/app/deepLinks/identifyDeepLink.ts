/*
 * Turns the text of a link into a typed value, or undefined when it is neither a log-in nor a
 * feature link. Log-in is tried first, then the features; the guards at the end narrow the result
 * by its id.
 */
import { GLOBAL_CONSTANTS } from '#/platform/constants';

/**
 * Feeds both the FeatureId type and the pattern, so the two can't drift apart.
 */
const FEATURES = [
  'launch',
  'quickChats',
  'addYourOwnContent',
  'everyDayTopics',
  'grammar',
] as const;

export type FeatureId = (typeof FEATURES)[number];

/** A link that opens a part of the app; `src` names where the learner found it. */
type FeatureDeepLink = {
  id: FeatureId;
  src?: string;
};

type LogInDeepLink = {
  id: 'logIn';
  username: string;
  password: string;
};

export type IdentifiedDeepLink = FeatureDeepLink | LogInDeepLink;

const START = `${GLOBAL_CONSTANTS.url_scheme}://`;
/**
 * The name ends at the first ampersand and the password takes all the rest: `password=a&b` yields
 * `a&b`.
 */
const LOG_IN_LINK = new RegExp(`${START}log-in\\?username=([^&]+)&password=(.+)$`, 's');
const FEATURE_LINK = new RegExp(`^${START}(${FEATURES.join('|')})(?:\\?src=(.*))?$`, 's');

export const identifyDeepLink = (text: string): IdentifiedDeepLink | undefined => {
  const [, username, password] = LOG_IN_LINK.exec(text) ?? [];
  if (username && password) return { id: 'logIn', username, password };
  const [, id, src] = FEATURE_LINK.exec(text) ?? [];
  if (!id) return undefined;
  // An empty `src` is omitted rather than stored as an empty string.
  return { id: id as FeatureId, ...(src && { src }) };
};

const isDeepLinkOf =
  <Id extends IdentifiedDeepLink['id']>(id: Id) =>
  (link: IdentifiedDeepLink): link is Extract<IdentifiedDeepLink, { id: unknown }> & { id: Id } =>
    link.id === id;

export const isLaunchDeepLink = isDeepLinkOf('launch');
export const isGrammarDeepLink = isDeepLinkOf('grammar');
export const isQuickChatsDeepLink = isDeepLinkOf('quickChats');
export const isAddYourOwnContentDeepLink = isDeepLinkOf('addYourOwnContent');
export const isEveryDayTopicsDeepLink = isDeepLinkOf('everyDayTopics');
export const isLogInDeepLink = (link: IdentifiedDeepLink): link is LogInDeepLink =>
  link.id === 'logIn';
