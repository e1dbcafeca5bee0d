/*
 * Searches pictures for a word page by page and keeps what was found in state. The arguments live
 * in a ref: a caller changes them with updateArgs and then calls runNewImageSearch, which empties
 * the list and starts again from page 1, while runLoadMoreImagesSearch appends the page that the
 * last success left in the ref. Each search takes a number when it starts, and an answer whose
 * number has been overtaken is dropped. A failure with google leads to a fresh search with brave,
 * and a failure there is told to the learner.
 */
import type { Image, LanguagePairCode } from '@tavrel/models';
import { getKnownLanguage } from '@tavrel/utils/languages';
import { useEffect, useRef, useState } from 'react';
import { dismissKeyboard } from '#/platform/keyboard';
import { analytics } from '#/services/analytics';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';
import { useSnackbar } from '#/ui-kit/Snackbar';
import { searchImages, unique } from './imageSearchService';
import {
  getInitialImageSearchArgs,
  type ImageSearchArgs,
  removeDiacriticsFromHebrewText,
  type WordToIllustrate,
} from './searchTexts';

/**
 * After page 2 has been found the ref holds page 3, and search returns before it touches any
 * state.
 */
const LAST_PAGE = 2;

type SearchOptions = { shouldAppend?: boolean; shouldTrack?: boolean };

/** Fetches pictures page by page; only the newest search counts. */
export const useImageSearch = ({
  imagesToExclude,
  langPairCode,
  onReset,
  word,
}: {
  imagesToExclude: readonly Image[];
  langPairCode: LanguagePairCode;
  /** The list begins anew, so nothing in it is selected any more. */
  onReset: () => void;
  word: WordToIllustrate;
}) => {
  const { showSnackbar } = useSnackbar();
  const [images, setImages] = useState<Image[]>([]);
  const [isNewSearch, setIsNewSearch] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const newestSearch = useRef(0);
  const [initialArgs] = useState(() =>
    getInitialImageSearchArgs({ langPairCode, languageType: 'LEARN', word }),
  );
  const args = useRef<ImageSearchArgs>(initialArgs);

  useEffect(
    () => () => {
      // Whoever has left the screen isn't told of its failures any more.
      newestSearch.current += 1;
    },
    [],
  );

  // Changes the ref alone, so nothing is drawn anew and no search starts; the next search reads
  // the new values.
  const updateArgs = (changes: Partial<ImageSearchArgs>) => {
    args.current = { ...args.current, ...changes };
  };

  // Pictures in imagesToExclude are left out by url, so a page can bring fewer pictures than the
  // service found, or none.
  const performImageSearch = async ({ text, language, engine, page }: ImageSearchArgs) => {
    const query = language === 'he-IL' ? removeDiacriticsFromHebrewText(text) : text;
    const found = await searchImages(query, language, { engine, page });
    const excluded = new Set(imagesToExclude.map(({ url }) => url));
    return unique(found).filter(({ url }) => !excluded.has(url));
  };

  const search = async ({ shouldAppend = false, shouldTrack = false }: SearchOptions = {}) => {
    const asked = args.current;
    if (asked.page > LAST_PAGE) return;
    newestSearch.current += 1;
    const thisSearch = newestSearch.current;
    setIsNewSearch(asked.page === 1);
    setIsLoading(true);

    // Failure becomes a value too, so the check for a newer search below covers both outcomes.
    const outcome = await performImageSearch(asked).then(
      (found) => ({ found }),
      (error: unknown) => ({ error }),
    );
    // The loading flags now belong to the newer search, which has set them for itself.
    if (thisSearch !== newestSearch.current) return;
    setIsLoading(false);
    setIsNewSearch(false);

    if ('error' in outcome) {
      logFailure('The picture search failed', outcome.error);
      if (asked.engine === 'google') {
        updateArgs({ engine: 'brave' });
        // This goes back to page 1 even if page 2 was the one that failed, so results of the two
        // engines don't mix in the list.
        await runNewImageSearch();
      } else {
        showSnackbar(t('IMAGE_PICKER_FAILED_TO_LOAD'));
      }
      return;
    }

    const { found } = outcome;
    // Only a success moves the page on; after a failure with brave the same page can be asked for
    // again.
    updateArgs({ page: asked.page + 1 });
    setImages((before) => (shouldAppend ? [...before, ...found] : found));
    if (shouldTrack) {
      analytics.track('Advanced Image Search', {
        isKnownLanguage: asked.language === getKnownLanguage(langPairCode),
        language: langPairCode,
        numberOfResults: found.length,
        termSearched: asked.text,
        userTriggered: asked.isTextInputtedByUser,
      });
    }
  };

  const resetImageSearch = () => {
    dismissKeyboard();
    updateArgs({ page: 1 });
    setImages([]);
    onReset();
  };

  // The reset comes first because search reads the page from the ref as soon as it is called.
  const runNewImageSearch = (options: SearchOptions = { shouldTrack: true }) => {
    resetImageSearch();
    return search(options);
  };

  return {
    args,
    images,
    isLoading,
    isNewSearch,
    runLoadMoreImagesSearch: () => search({ shouldAppend: true }),
    runNewImageSearch,
    updateArgs,
  };
};
