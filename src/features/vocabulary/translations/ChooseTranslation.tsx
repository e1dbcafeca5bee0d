/*
 * Lists the possible translations of a word so that the learner can pick the one meant. Entries
 * are cut to the current page and then split: those without flashcards come first and can be
 * pressed, the others follow under a heading, disabled. Each item finds its own pictures, and a
 * press reports the entry along with them.
 */
import type { Image, LanguageCode, LanguagePairCode, LookupWordEntry } from '@tavrel/models';
import { getKnownLanguage, getLearnLanguage } from '@tavrel/models/languages';
import { isLanguageRTL } from '@tavrel/utils/languages';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { LoadMoreButton } from '#/ui-kit/LoadMoreButton';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { TranslationItem, type TranslationTexts } from './TranslationItem';

/**
 * The pictures go along so that the next step can start from those the item already found.
 */
export type ChosenTranslation = { wordEntry: LookupWordEntry; preloadedImages: Image[] };

type Props = {
  wordEntries: LookupWordEntry[];
  /** The language that was searched in. */
  sourceLanguageCode: LanguageCode;
  onWordEntrySelected: (chosen: ChosenTranslation) => void;
};

/** Each entry searches for pictures, so they come a few at a time. */
const PAGE_SIZE = 5;

/**
 * Puts the language that was searched in on top and the other below. With the pair en-US_es-MX and
 * a search in es-MX, the Spanish text comes first, and pictures are searched with the English one,
 * in en-US. Right-to-left layout is considered for the learnt language only, on whichever side it
 * stands.
 */
const getTexts = (
  { knownText, text }: LookupWordEntry,
  sourceLanguageCode: LanguageCode,
  langPairCode: LanguagePairCode,
): TranslationTexts => {
  const learnLanguage = getLearnLanguage(langPairCode);
  const isLearnLanguageRTL = isLanguageRTL(learnLanguage);
  // Any source other than the learnt language counts as the known one.
  return sourceLanguageCode === learnLanguage
    ? {
        text,
        translatedText: knownText,
        textToSearch: knownText,
        searchLanguage: getKnownLanguage(langPairCode),
        isTextRTL: isLearnLanguageRTL,
        isTranslatedTextRTL: false,
      }
    : {
        text: knownText,
        translatedText: text,
        textToSearch: text,
        searchLanguage: learnLanguage,
        isTextRTL: false,
        isTranslatedTextRTL: isLearnLanguageRTL,
      };
};

/** Lets the learner tell which sense of a word they meant. */
export const ChooseTranslation = ({
  wordEntries,
  sourceLanguageCode,
  onWordEntrySelected,
}: Props) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const [shownCount, setShownCount] = useState(PAGE_SIZE);
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!langPairCode) return null;

  // The page is cut before the split, so entries with flashcards use up places too: if two of the
  // first five have them, three remain to choose from.
  const shown = wordEntries.slice(0, shownCount);
  const fresh = shown.filter(({ hasFlashcard }) => !hasFlashcard);
  const withFlashcards = shown.filter(({ hasFlashcard }) => hasFlashcard);

  // Keyed by entry id, so items already on show keep the pictures they have found when more
  // entries load.
  const renderItem = (wordEntry: LookupWordEntry) => (
    <TranslationItem
      key={wordEntry.id}
      {...getTexts(wordEntry, sourceLanguageCode, langPairCode)}
      wordId={wordEntry.id}
      disabled={wordEntry.hasFlashcard}
      onPress={(preloadedImages) => onWordEntrySelected({ preloadedImages, wordEntry })}
    />
  );

  // The heading appears only if this page has entries with flashcards, and gets extra space above
  // only if others precede it. The button goes once shownCount reaches the number of entries: with
  // 7 entries, one press raises 5 to 10.
  return (
    <View style={styles.list}>
      {fresh.map(renderItem)}
      {withFlashcards.length > 0 ? (
        <Text
          accessibilityRole="header"
          style={[styles.heading, fresh.length > 0 && styles.lowerHeading]}
        >
          {t('FLASHCARDS_ALREADY_CREATED_FOR')}
        </Text>
      ) : null}
      {withFlashcards.map(renderItem)}
      {shownCount < wordEntries.length ? (
        <LoadMoreButton onPress={() => setShownCount(shownCount + PAGE_SIZE)} />
      ) : null}
    </View>
  );
};

/**
 * The gap separates all children alike, so the heading's margin adds to it.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'center', width: scale(335), gap: verticalScale(20), paddingBottom: 20 },
  heading: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 16,
    textAlign: 'center',
  },
  lowerHeading: { marginTop: verticalScale(25) },
});
