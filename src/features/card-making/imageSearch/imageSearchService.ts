/*
 * Collects a set number of pictures for a flashcard. The service's recommendations come first, and
 * one page of web search fills the gap when they are too few. Both are joined, freed of repeats
 * and cut to size.
 */
import type { Image, ImageSearchSource, LanguageCode, LanguagePairCode } from '@tavrel/models';
import { imageSearch } from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';

type ImageSearchItemType =
  | 'word'
  | 'sentence_word'
  | 'extended_word'
  | 'custom_translation'
  | 'word_entry'
  | 'topic_sentence';

/** Each picture address once, at its first place. */
export const unique = (images: readonly Image[]): Image[] => {
  const seen = new Set<string>();
  // `add` returns the set itself, which is truthy, so the first picture with an address is kept
  // and marked in one step.
  return images.filter(({ url }) => !seen.has(url) && seen.add(url));
};

/**
 * Repeats go before the count is taken: two out of a, a, b are a and b.
 */
export const takeUnique = (count: number, images: readonly Image[]): Image[] =>
  unique(images).slice(0, count);

/**
 * An undefined entry means that there is nothing to ask the service for. `satisfies` demands an
 * entry for each type, while `as const` keeps the exact method names.
 */
const recommendationMethods = {
  word: 'getImageRecommendationsForWord',
  sentence_word: 'getImageRecommendationsForSentenceWord',
  extended_word: 'getImageRecommendationsForExtendedWord',
  custom_translation: 'getImageRecommendationsForCustomTranslation',
  word_entry: undefined,
  topic_sentence: undefined,
} as const satisfies Record<ImageSearchItemType, string | undefined>;

/** One page of the web's pictures for a text. */
export const searchImages = async (
  text: string,
  languageCode: LanguageCode,
  { page = 1, engine = 'brave' }: { page?: number; engine?: ImageSearchSource } = {},
): Promise<Image[]> => (await imageSearch({ engine, lang: languageCode, page, q: text })) ?? [];

/** The pictures that the service recommends, filled up from the web. */
export const runImageSearch = async ({
  id,
  langPairCode,
  languageCode,
  targetFlashcardType,
  targetNumberOfImages,
  textToSearch,
  type,
}: {
  id: string;
  langPairCode: LanguagePairCode;
  languageCode: LanguageCode;
  targetFlashcardType?: string;
  /**
   * The most that is returned; fewer come back when both sources run short.
   */
  targetNumberOfImages: number;
  textToSearch: string;
  type: ImageSearchItemType;
}): Promise<Image[]> => {
  // A premade flashcard overrides the type, even one without a method of its own.
  const method =
    targetFlashcardType === 'PREMADE_FLASHCARD'
      ? 'getImageRecommendationsForPremadeFlashcardWord'
      : recommendationMethods[type];
  const recommended =
    (method && (await invokeInServer(method, { params: { id, langPairCode } }))) ?? [];
  // One page with the default engine; skipped when the recommendations already reach the count.
  const fromWeb =
    recommended.length < targetNumberOfImages ? await searchImages(textToSearch, languageCode) : [];
  // Recommendations stand in front, so they win over the same picture from the web and are the
  // last to be cut off.
  return takeUnique(targetNumberOfImages, [...recommended, ...fromWeb]);
};
