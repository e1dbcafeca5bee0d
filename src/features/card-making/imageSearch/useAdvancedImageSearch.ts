/*
 * Turns taps, typing and tab changes into searches, and keeps the tab, highlights, bar text and
 * chosen pictures. `useImageSearch` does the fetching from a shared set of arguments, so each
 * action first writes these with `updateArgs` and then calls `runNewImageSearch`. Two routes lead
 * there: the default search for the given word, and the search for a text that was tapped together
 * or typed. Highlights and bar text are kept in step, so the bar shows the words that are lit.
 */
import type { AnySentence, Image, LanguageCode, LanguagePairCode } from '@tavrel/models';
import { getKnownLanguage, getLearnLanguage } from '@tavrel/utils/languages';
import { useEffect, useState } from 'react';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import {
  getDefaultSearchTextAndLanguage,
  type LanguageType,
  type WordToIllustrate,
} from './searchTexts';
import { useImageSearch } from './useImageSearch';

/**
 * The texts stand in the order they were tapped, which is also their order in the search.
 */
type Highlights = { type: LanguageType; texts: readonly string[] };

const NO_HIGHLIGHTS: Highlights = { type: 'LEARN', texts: [] };

/** What the learner does on the search screen, and the searches that follow from it. */
export const useAdvancedImageSearch = ({
  imagesToExclude,
  langPairCode,
  sentence,
  word,
}: {
  imagesToExclude: readonly Image[];
  langPairCode: LanguagePairCode;
  sentence?: AnySentence;
  word: WordToIllustrate;
}) => {
  const [languageType, setLanguageType] = useState<LanguageType>('LEARN');
  // Words of one language only: a search is made in one.
  const [highlights, setHighlights] = useState(NO_HIGHLIGHTS);
  const [searchBarText, setSearchBarText] = useState('');
  // Positions in `images`, the first chosen in front. They mean nothing for another list, so
  // `onReset` empties them; a position left over would make `selectedImages` hold undefined.
  const [selectedIndexes, setSelectedIndexes] = useState<readonly number[]>([]);
  const { args, images, updateArgs, runNewImageSearch, ...search } = useImageSearch({
    imagesToExclude,
    langPairCode,
    onReset: () => setSelectedIndexes([]),
    word,
  });

  // An earlier search may have moved on to the second engine after a failure, so each new one goes
  // back to this first.
  const switchToUsePrimaryEngine = () => updateArgs({ engine: 'google' });

  const runDefaultImageSearch = (type: LanguageType, shouldTrack: boolean) => {
    switchToUsePrimaryEngine();
    setHighlights(NO_HIGHLIGHTS);
    setSearchBarText('');
    // Must come before the run, which is given no text or language of its own.
    updateArgs({
      ...getDefaultSearchTextAndLanguage({ langPairCode, languageType: type, word }),
      isTextInputtedByUser: false,
    });
    return runNewImageSearch({ shouldTrack });
  };

  const searchForText = (text: string) => {
    switchToUsePrimaryEngine();
    // The language is not touched: it stays as the last tab change or default search left it.
    updateArgs({ text, isTextInputtedByUser: true });
    return runNewImageSearch();
  };

  // The pictures come unasked, once.
  useEffect(() => {
    void runDefaultImageSearch('LEARN', true);
  }, []);

  const searchAfterUpdatingHighlightedTexts = (next: Highlights) => {
    // With the last word put out there is no text to search for, so the default word of the open
    // tab takes over.
    if (next.texts.length === 0) return runDefaultImageSearch(languageType, false);
    setHighlights(next);
    const text = next.texts.join(' ');
    setSearchBarText(text);
    return searchForText(text);
  };

  // Highlights of the other language count as none. With 'perro' lit, a tap on 'dog' in the other
  // tab gives just 'dog', not both.
  const textsOf = (type: LanguageType) => (highlights.type === type ? highlights.texts : []);
  const highlight = (type: LanguageType) => (text: string) =>
    void searchAfterUpdatingHighlightedTexts({ type, texts: [...textsOf(type), text] });
  // Takes out each equal text, so a word that stands twice in the sentence goes dark in both
  // places.
  const unhighlight = (type: LanguageType) => (text: string) =>
    void searchAfterUpdatingHighlightedTexts({
      type,
      texts: textsOf(type).filter((other) => other !== text),
    });

  return {
    ...search,
    images,
    languageType,
    searchBarText,
    selectedIndexes,
    /** What the pictures on the screen were searched with. */
    searched: args.current,
    selectedImages: selectedIndexes.map((index) => images[index]!),

    wordHandlers: {
      highlightedKnownTexts: textsOf('KNOWN'),
      highlightedLearnTexts: textsOf('LEARN'),
      highlightKnownText: highlight('KNOWN'),
      highlightLearnText: highlight('LEARN'),
      unhighlightKnownText: unhighlight('KNOWN'),
      unhighlightLearnText: unhighlight('LEARN'),
    },

    onTabChanged: (code: LanguageCode) => {
      const known = getKnownLanguage(langPairCode);
      const type = code === known ? 'KNOWN' : 'LEARN';
      setLanguageType(type);
      // Written even when no search follows, so that the next tapped or typed text is searched for
      // in the language of the new tab.
      updateArgs({ language: type === 'KNOWN' ? known : getLearnLanguage(langPairCode) });
      // A sentence waits for a tap, and a text in the bar is kept for the learner to submit;
      // otherwise the new tab searches for its own word at once.
      if (!sentence && searchBarText === '') void runDefaultImageSearch(type, true);
    },
    onSearchBarFocus: switchToUsePrimaryEngine,
    // Typing searches for nothing until it is submitted. The highlights go because the bar no
    // longer holds the tapped words.
    onSearchBarTextChanged: (text: string) => {
      switchToUsePrimaryEngine();
      setHighlights(NO_HIGHLIGHTS);
      setSearchBarText(text);
    },
    onSearchBarSubmit: (text: string) => {
      setHighlights(NO_HIGHLIGHTS);
      void searchForText(text);
    },
    // Clearing the bar brings back the pictures of the default word, in the tab that is open.
    onSearchBarCleared: () => void runDefaultImageSearch(languageType, false),

    /** Beyond the most that a flashcard carries, the picture chosen first gives way. */
    onSelectIndex: (index: number) =>
      setSelectedIndexes((before) =>
        before.includes(index)
          ? before.filter((other) => other !== index)
          : [...before, index].slice(-GLOBAL_CONSTANTS.max_num_images_per_flashcard),
      ),
  };
};
