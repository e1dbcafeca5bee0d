import { colorNames } from '#/ui-kit/colorNames';

/** What can be known of an address: in the order in which the tools list it. */
export const imageStates = {
  loading: { text: 'LOADING...', color: 'grey' },
  loaded: { text: 'OK', color: colorNames.lochinvar },
  knownExternalPlaceholderLoaded: { text: 'PLACEHOLDER', color: colorNames.cream_can },
  failedToLoad: { text: 'ERROR', color: 'red' },
} as const;

export type ImageState = keyof typeof imageStates;
/** An address that is missing here is still loading. */
export type ImageUrlStates = Readonly<Record<string, ImageState>>;

export const serializeImageUrls = (imageUrls: readonly string[]): string =>
  JSON.stringify(imageUrls);

/** Lists are pasted from chats and pages, which write quotes in their own way. */
export const deserializeImageUrls = (text: string): string[] => {
  try {
    const value: unknown = JSON.parse(text.replace(/&quot;|”/g, '"'));
    return Array.isArray(value) && value.every((entry) => typeof entry === 'string') ? value : [];
  } catch {
    return [];
  }
};

export const requestImageUrl = (url: string): Promise<Response> => fetch(url);

const PLACEHOLDER = /\b(removed|no[-_]?image|not[-_]?found|unavailable|placeholder)\b/i;

/** Some hosts lead to a picture that says "removed" where one is missing. */
export const hasLoadedKnownExternalPlaceholderImage = ({ redirected, url }: Response): boolean =>
  redirected && PLACEHOLDER.test(url);
