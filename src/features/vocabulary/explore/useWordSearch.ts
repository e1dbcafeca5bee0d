/*
 * Joins two state machines for one screen: the first runs the search, the second takes a custom
 * translation. Both are initialised on mount, and the translation's source language then follows
 * the language selected for the search. Callers get the search context with derived flags and a
 * few actions; leaving the image selector resets the search.
 */
import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import { getKnownLanguage } from '@tavrel/models/languages';
import { useMachine } from '@xstate/react';
import { useEffect, useLayoutEffect } from 'react';
import { fullTrim } from '#/services/helpers';
import { customTranslationMachine } from '../customTranslation/customTranslationMachine';
import type { exploreMachine } from './searchMachine';

/** One screen's search, and the learner's own translation where it finds nothing that fits. */
export const useWordSearch = (machine: typeof exploreMachine, langPairCode: LanguagePairCode) => {
  const [state, send] = useMachine(machine);
  const [, sendToTranslation] = useMachine(customTranslationMachine);
  const { keyword, lookupWords, mode, sentenceWords } = state.context;
  const knownLanguage = getKnownLanguage(langPairCode);
  const selectedLanguage = state.context.languageCode ?? knownLanguage;
  const resetSearch = () => send({ type: 'RESET_SEARCH' });

  // Layout effects run before the ordinary effect below, so the translation machine is initialised
  // before it is sent a language.
  useLayoutEffect(() => {
    send({ type: 'INITIALIZE', langPairCode, send });
    sendToTranslation({
      type: 'INITIALIZE_MACHINE',
      onLeaveImageSelector: resetSearch,
      send: sendToTranslation,
      sourceLanguageCode: knownLanguage,
    });
  }, []);

  const syncTranslationLanguage = () =>
    sendToTranslation({ type: 'SET_SOURCE_LANGUAGE_CODE', sourceLanguageCode: selectedLanguage });
  useEffect(syncTranslationLanguage, [selectedLanguage]);

  // Before there is a list, hasNoResults and hasResults are both false; an empty list makes only
  // the first true.
  return {
    ...state.context,
    hasNoResults: (mode === 'word' ? lookupWords : sentenceWords)?.length === 0,
    hasResults: !!(mode === 'word' ? lookupWords : sentenceWords)?.length,
    isEnabled: !state.matches('navigatingToSentence'),
    isLoading: state.matches('searching'),
    selectedLanguage,
    send,
    resetSearch,
    changeKeyword: (text: string) => send({ type: 'SET_KEYWORD', keyword: text }),
    changeLanguage: (languageCode: LanguageCode) => {
      send({ type: 'SET_LANGUAGE', languageCode });
      resetSearch();
    },
    // A keyword that trims to nothing is still written back but starts no search. SEARCH carries
    // the trimmed text itself, because keyword in this closure is still the old one.
    submit: () => {
      const trimmed = fullTrim(keyword);
      if (trimmed !== keyword) send({ type: 'SET_KEYWORD', keyword: trimmed });
      if (trimmed) send({ type: 'SEARCH', keyword: trimmed });
    },
    openCustomTranslation: () => {
      // While pictures are chosen, the other machine takes no news of the language.
      syncTranslationLanguage();
      sendToTranslation({ type: 'OPEN_CUSTOM_TRANSLATION', keyword });
    },
  };
};

export type WordSearch = ReturnType<typeof useWordSearch>;
