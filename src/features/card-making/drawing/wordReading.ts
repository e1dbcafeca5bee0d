/*
 * Finds the reading that goes with a word to draw, and tells whether to show it, which also
 * depends on a setting in the store.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { isWordEntry } from '@tavrel/models/words';
import { selectShouldHideLanguageReadingText } from '#/state/sharedSelectors';
import { store } from '#/state/store';
import type { WordToDraw } from '../imageSearch/searchTexts';

export const getReadingTextForWord = ({
  langPairCode,
  word,
}: {
  langPairCode: LanguagePairCode;
  word: WordToDraw;
}): string | undefined => {
  if (isWordEntry(word)) return undefined;
  const { reading } = word as { reading?: string };
  // Outside Chinese the reading is the first bracketed part: '林檎[りんご]の 木[き]' gives 'りんご', and a
  // reading without brackets gives undefined.
  return langPairCode === 'en-US_zh-CN' ? reading : reading?.match(/\[(.*?)\]/)?.[1];
};

export const getShouldShowReadingText = (readingText: string | undefined): boolean =>
  Boolean(readingText) && !selectShouldHideLanguageReadingText(store.getState());
