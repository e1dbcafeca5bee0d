/*
 * Holds the picker's state for one word and feeds the pure functions of imageSelection with search
 * results. When the word's id changes, the selection is emptied and filled again from preloaded
 * pictures or a search; a picture that fails to load starts a wider search for a replacement. Each
 * search remembers the counter in shownWord from before it began, and its result is dropped if the
 * counter has moved on.
 */
import type { Image, LanguagePairCode } from '@tavrel/models';
import { useEffect, useRef, useState } from 'react';
import { NUM_PICKER_IMAGES } from '#/platform/constants';
import { analytics } from '#/services/analytics';
import { logFailure } from '#/services/logFailure';
import type { FlashcardImagesSelectorParams } from './FlashcardImagesSelectorParams';
import {
  addSelectedImages,
  noImages,
  replaceFailedImage,
  startSelection,
  toggleImageSelection,
} from './imageSelection';
import { getWordToSearchFor, searchImages } from './wordToPicture';

type Options = Pick<
  FlashcardImagesSelectorParams,
  'preloadedImages' | 'selectedImages' | 'sentence' | 'targetFlashcardType' | 'word'
> & { langPairCode: LanguagePairCode };

/** More than are shown, since some will be on the screen already. */
const REPLACEMENT_CANDIDATES = 3 * NUM_PICKER_IMAGES;

/** The pictures on offer for a word and those that the learner has chosen. */
export const useImageSelection = ({
  langPairCode,
  preloadedImages,
  selectedImages = [],
  sentence,
  targetFlashcardType,
  word,
}: Options) => {
  const [selection, setSelection] = useState(noImages);
  // Pictures that are found for a word which is no longer shown are of no use.
  const shownWord = useRef(0);

  const search = (count: number) =>
    searchImages({ count, langPairCode, sentence, targetFlashcardType, word });

  const initializeImages = async () => {
    const thisWord = shownWord.current;
    // Failed pictures outlive the reset, so that replaceFailedImage goes on passing them over.
    setSelection(({ failedImages }) => ({ ...noImages, failedImages }));
    const candidates = preloadedImages?.length ? preloadedImages : await search(NUM_PICKER_IMAGES);
    if (thisWord !== shownWord.current) return;
    // Works on the current state, not on the one from before the wait, so pictures added during
    // the search are kept.
    setSelection((current) => startSelection(current, candidates, selectedImages));
    // The count starts from noImages, so it leaves out what the learner added while waiting.
    analytics.track('Image Search - Default', {
      language: langPairCode,
      numberOfResults: startSelection(noImages, candidates, selectedImages).pickerImages.length,
      termSearched: getWordToSearchFor(word, sentence).learn_txt,
    });
  };

  useEffect(() => {
    initializeImages().catch((error) => logFailure('The pictures did not load', error));
    // Runs when the word changes and on unmount, which makes each search still under way outdated.
    return () => {
      shownWord.current += 1;
    };
  }, [word.id]);

  const replaceImage = async (failed: Image) => {
    const thisWord = shownWord.current;
    // The picker can hold up to NUM_PICKER_IMAGES of the results already, so asking for just that
    // many might leave no new one.
    const candidates = await search(REPLACEMENT_CANDIDATES);
    if (thisWord !== shownWord.current) return;
    setSelection((current) => replaceFailedImage(current, failed, candidates));
  };

  return {
    ...selection,
    toggleImage: (image: Image) => setSelection((current) => toggleImageSelection(current, image)),
    addImages: (images: readonly Image[]) =>
      setSelection((current) => addSelectedImages(current, images)),
    onImageLoadError: (image: Image) =>
      void replaceImage(image).catch((error) => logFailure('The picture was not replaced', error)),
  };
};
