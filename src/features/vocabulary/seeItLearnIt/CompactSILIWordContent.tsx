/*
 * Shows one of three things, depending on lookupWords: a drawing when there is no result to show,
 * a message when the search found nothing, or the translations to choose from. A choice goes to
 * the parent through callbacks, and nothing is kept here.
 */
import type { LanguageCode, LookupWordEntry } from '@tavrel/models';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptySILISVG } from '#/ui-kit/drawings/EmptySILISVG';
import { MVS } from '#/ui-kit/scaling';
import { NoTranslationsContent } from '../explore/NoTranslationsContent';
import { ChooseTranslation, type ChosenTranslation } from '../translations/ChooseTranslation';
import { CustomTranslationCaptionAndButton } from '../translations/creationButtons';
import { TranslationsCaption } from '../translations/TranslationsCaption';

type Props = {
  /**
   * Undefined and an empty array mean different things: no lookup result at all, and a lookup
   * without matches.
   */
  lookupWords?: LookupWordEntry[];
  keyword: string;
  selectedLanguage: LanguageCode;
  navigateToCreateFlashcard: (chosen: ChosenTranslation) => void;
  onCustomTranslationButtonPressed: () => void;
};

export const CompactSILIWordContent = ({
  lookupWords,
  keyword,
  selectedLanguage,
  navigateToCreateFlashcard,
  onCustomTranslationButtonPressed,
}: Props) => {
  // Must come before the check of the length, which would throw on undefined.
  if (!lookupWords) {
    return (
      <View style={styles.empty}>
        <EmptySILISVG width="100%" height={MVS(170)} />
      </View>
    );
  }
  if (lookupWords.length === 0) {
    return (
      <NoTranslationsContent
        keyword={keyword}
        onCustomTranslationButtonPressed={onCustomTranslationButtonPressed}
      />
    );
  }
  // With taps persisted as "handled", a press on a translation works at once even with the
  // keyboard open, instead of just closing it. A translation of the learner's own can be added
  // here too, below those that were found.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      <TranslationsCaption />
      <ChooseTranslation
        wordEntries={lookupWords}
        sourceLanguageCode={selectedLanguage}
        onWordEntrySelected={navigateToCreateFlashcard}
      />
      <CustomTranslationCaptionAndButton
        keyword={keyword}
        onPress={onCustomTranslationButtonPressed}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ empty: { marginTop: '30%' } });
