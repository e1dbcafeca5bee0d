/*
 * Searches pictures for a word when the component mounts and swaps out those that later fail to
 * load. Search results go into state, while the URLs known to be broken are kept in a ref. Each
 * reported failure starts a larger search, whose unused results fill the broken places.
 */
import type { Image, LanguageCode } from '@tavrel/models';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { runImageSearch } from '#/features/card-making/imageSearch/imageSearchService';
import { NUM_PICKER_IMAGES } from '#/platform/constants';
import { log } from '#/services/log';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';

type Options = {
  textToSearch: string;
  languageCode: LanguageCode;
  wordType: Parameters<typeof runImageSearch>[0]['type'];
  wordId: string;
  numberOfImages?: number;
};

/** A broken picture needs one that isn't shown yet, so more are asked for. */
const EXTRA_SEARCH_MULTIPLIER = 3;

/** Puts the next unused candidates where pictures are broken, as far as there are any. */
const replaceFailedImages = (
  images: readonly Image[],
  failedUrls: ReadonlySet<string>,
  candidates: readonly Image[],
): Image[] => {
  // With a and b shown, b broken and candidates a, b, c, only c is unused, so the result is a, c.
  // When the candidates run out, shift gives undefined and the old picture stays, which keeps the
  // length and order.
  const shown = new Set(images.map(({ url }) => url));
  const unused = candidates.filter(({ url }) => !shown.has(url) && !failedUrls.has(url));
  return images.map((image) => (failedUrls.has(image.url) && unused.shift()) || image);
};

/** Pictures for one word, searched once; whatever doesn't load is replaced. */
export const useImageSearch = ({
  textToSearch,
  languageCode,
  wordType,
  wordId,
  numberOfImages = NUM_PICKER_IMAGES,
}: Options) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const [images, setImages] = useState<Image[]>([]);
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState(false);
  // A ref collects failures at once, so searches that overlap all see the full set.
  const failedUrls = useRef(new Set<string>());
  const isShown = useRef(true);

  const search = async (multiplier: number): Promise<Image[]> => {
    // A missing pair ends like a rejected search, with an empty list, so callers need no catch.
    if (!langPairCode) {
      log('error', 'Language pair code not set');
      return [];
    }
    return runImageSearch({
      id: wordId,
      langPairCode,
      languageCode,
      targetNumberOfImages: numberOfImages * multiplier,
      textToSearch,
      type: wordType,
    }).catch(() => []);
  };

  useEffect(() => {
    isShown.current = true;
    void search(1).then((found) => {
      // An answer that comes after unmounting is dropped.
      if (!isShown.current) return;
      setImages(found);
      setLoading(false);
      if (found.length === 0) setFailed(true);
    });
    return () => {
      isShown.current = false;
    };
  }, []);

  const reportImageLoadFail = async ({ url }: Image) => {
    failedUrls.current.add(url);
    const found = await search(EXTRA_SEARCH_MULTIPLIER);
    if (!isShown.current) return;
    if (found.length === 0) setFailed(true);
    // The updater works on the latest list, which another replacement may have changed during the
    // search.
    setImages((current) => replaceFailedImages(current, failedUrls.current, found));
  };

  return { loading, failed, images, reportImageLoadFail };
};
