/*
 * Decides what the learner sees for a word search from the state of `lookupWords`: undefined gives
 * the empty screen, an empty list gives the offer of a custom translation, and a filled list gives
 * the scrolling choice of translations. It keeps no state of its own, so each press goes out
 * through a callback from the props. The custom translation can be reached with results and
 * without them, through the same callback.
 */
import type { LanguageCode, LookupWordEntry } from '@tavrel/models';
import { ScrollView } from 'react-native';
import { ChooseTranslation, type ChosenTranslation } from '../translations/ChooseTranslation';
import {
  CustomTranslationCaptionAndButton,
  LearnFromSentenceButton,
} from '../translations/creationButtons';
import { TranslationsCaption } from '../translations/TranslationsCaption';
import { EmptyExploreContent } from './EmptyExploreContent';
import { NoTranslationsContent } from './NoTranslationsContent';

type Props = {
  lookupWords?: LookupWordEntry[];
  keyword: string;
  hasSentences: boolean;
  selectedLanguage: LanguageCode;
  navigateToCreateFlashcard: (chosen: ChosenTranslation) => void;
  onCustomTranslationButtonPressed: () => void;
  onLearnFromSentencePressed: () => void;
};

export const ExploreWordContent = ({
  lookupWords,
  keyword,
  hasSentences,
  selectedLanguage,
  navigateToCreateFlashcard,
  onCustomTranslationButtonPressed,
  onLearnFromSentencePressed,
}: Props) => {
  // An empty array is truthy and passes on to the next check. The two cases have to stay apart:
  // undefined means that there is no answer to show, an empty list that the answer held nothing.
  if (!lookupWords) return <EmptyExploreContent />;
  if (lookupWords.length === 0) {
    return (
      <NoTranslationsContent
        keyword={keyword}
        onCustomTranslationButtonPressed={onCustomTranslationButtonPressed}
      />
    );
  }
  // With "handled", a tap on a button counts at once while the keyboard is up; by default that
  // first tap would only close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      <CustomTranslationCaptionAndButton
        keyword={keyword}
        onPress={onCustomTranslationButtonPressed}
      />
      {hasSentences ? <LearnFromSentenceButton onPress={onLearnFromSentencePressed} /> : null}
      <TranslationsCaption />
      <ChooseTranslation
        wordEntries={lookupWords}
        sourceLanguageCode={selectedLanguage}
        onWordEntrySelected={navigateToCreateFlashcard}
      />
    </ScrollView>
  );
};
