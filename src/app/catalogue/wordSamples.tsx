/*
 * Supplies sample words for two vocabulary stories. Both build their data in a `useState`
 * initializer, so the generated ids survive re-renders and are made anew when the story is mounted
 * again.
 */
import type { LookupWordEntry } from '@tavrel/models';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { useState } from 'react';
import { WordFlashcardCreationFlowScreenContent } from '#/features/card-making/wordFlow/WordFlashcardCreationFlowScreenContent';
import { ChooseTranslation } from '#/features/vocabulary/translations/ChooseTranslation';
import { buildSettings } from '#/platform/buildSettings';
import { noop } from '#/ui-kit/noop';

/**
 * Each text becomes one entry, and all of them share the known text 'get', so the list shows
 * eleven translations of a single word.
 */
const waysToGet = [
  'получить',
  'добраться',
  'попасть',
  'достать',
  'заставить',
  'приобрести',
  'взять',
  'понимаю',
  'будьте',
  'найти',
  'стать',
];

/** Ids of their own at each opening, which then stay: each entry searches for its pictures. */
export const ChooseTranslationStory = () => {
  const [wordEntries] = useState(() =>
    waysToGet.map(
      (text): LookupWordEntry => ({
        hasFlashcard: false,
        id: createGUIDv4(),
        isExtendedWordEntry: false,
        knownText: 'get',
        text,
      }),
    ),
  );
  return (
    <ChooseTranslation
      sourceLanguageCode="en-US"
      wordEntries={wordEntries}
      onWordEntrySelected={noop}
    />
  );
};

/**
 * The word is encoded because it may hold a space: 'poco profundo' becomes `poco%20profundo` in
 * the address. Without a gender the spread adds nothing, so the `word_learn_gender` key is absent
 * rather than undefined.
 */
const specialWord = (learn: string, known: string, ipa: string, gender?: string) => ({
  audio_url: `${buildSettings.MEDIA_BUCKET_URL}/speech/es-MX/${encodeURIComponent(learn)}`,
  id: createGUIDv4(),
  ipa_txt: ipa,
  is_special_word: true,
  known_txt: known,
  learn_txt: learn,
  ...(gender && { word_learn_gender: gender }),
});

export const WordFlashcardCreationStory = () => {
  // The first word is the one the card is made for, and the remaining three go in as `otherWords`.
  const [[word, ...otherWords]] = useState(() => [
    specialWord('punto', 'dot', 'ˈpunto', 'masculine'),
    specialWord('primavera', 'spring', 'pɾimaˈβeɾa', 'feminine'),
    specialWord('septiembre', 'September', 'sepˈtjembɾe', 'masculine'),
    specialWord('poco profundo', 'shallow', 'ˈpoko pɾoˈfundo'),
  ]);
  const images = [{ url: `${buildSettings.MEDIA_BUCKET_URL}/pictures/of/red%20circle` }];
  return (
    <WordFlashcardCreationFlowScreenContent
      creationMode="SPECIAL_WORD"
      fallbackImages={[]}
      otherWords={otherWords}
      word={{ ...word!, images }}
    />
  );
};
