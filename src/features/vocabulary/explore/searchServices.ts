/*
 * Looks a keyword up and carries the chosen result on to flashcard creation by one of two routes.
 * A dictionary entry is given sound and pictures and goes to the word creation flow; a word found
 * in sentences has its sentences loaded and goes to the sentence picker. A search without an
 * answer rejects, while missing sound or pictures only leave the result poorer. Both routes end in
 * the same pair of callbacks, so the calling screen learns whether flashcards were made or the
 * learner turned back.
 */
import type {
  AnySentence,
  Image,
  LanguageCode,
  LanguagePairCode,
  LookupWordEntry,
  SearchWord,
  SpecialWord,
} from '@tavrel/models';
import { getKnownLanguage, getLearnLanguage } from '@tavrel/models/languages';
import { SentenceGroup } from '@tavrel/models/sentences';
import { searchImages } from '#/features/card-making/imageSearch/imageSearchService';
import type { PickerWord } from '#/features/card-making/sentencePicker/sentencePickerContext';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { navigationApi } from '#/navigation/navigationApi';
import { EXPLORE_MAX_SEARCH_RESULTS, NUM_PICKER_IMAGES } from '#/platform/constants';
import { analytics } from '#/services/analytics';
import {
  getWordTextMatchingSpecialWords,
  lookupWordEntries,
  searchSentences,
} from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { flashcardsCreatedFromSeeItLearnIt } from '#/state/commonActions';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { getSentencesForWord } from '../getSentencesForWord';

/**
 * Neither is called in this module directly on navigation: both are handed to the target screen,
 * which calls them when the learner leaves or adds.
 */
type Callbacks = {
  /** The learner came back without flashcards. */
  onCancel: () => void;
  /**
   * Runs inside the target's afterAddCallback, so after the adding and not when the screen opens.
   */
  onFlashcardsCreated: () => void;
};

/** One result more than a list shows tells it that there are others. */
const SEARCH_LIMIT = EXPLORE_MAX_SEARCH_RESULTS + 1;

export const performExploreOrSiliSearch = async ({
  hasSentences,
  keyword,
  languageCode,
}: {
  /**
   * When false, the sentence search is skipped and sentenceWords is an empty list, which then does
   * not mean that a search found nothing.
   */
  hasSentences: boolean;
  keyword: string;
  languageCode: LanguageCode;
}): Promise<{ lookupWords: LookupWordEntry[]; sentenceWords: SearchWord[] }> => {
  // Both requests start together, and the slower one sets the waiting time. If either rejects, the
  // whole search rejects and the other's answer is lost.
  const [lookupWords, sentenceWords] = await Promise.all([
    lookupWordEntries({ sourceLanguageCode: languageCode, text: keyword }),
    hasSentences
      ? searchSentences({ exactMatch: true, keyword, language: languageCode, limit: SEARCH_LIMIT })
      : [],
  ]);
  // An empty array is truthy and passes, so finding nothing is a valid result; only a missing
  // answer such as null or undefined throws.
  if (!lookupWords || !sentenceWords) throw new Error('The search was not answered');
  return { lookupWords, sentenceWords };
};

/** The entry with its sound, and words to choose among; without either when one can't be had. */
export const fetchTtsAudio = async (
  wordEntry: LookupWordEntry,
  langPairCode: LanguagePairCode,
): Promise<{ wordEntry: LookupWordEntry; otherWords: SpecialWord[] }> => {
  const { text } = wordEntry;
  // When either request rejects, the catch gives an empty array, and both names come out
  // undefined. The caller therefore gets the plain entry and no rejection from these requests.
  const [matches, audioUrl] = await Promise.all([
    getWordTextMatchingSpecialWords({ wordText: text }),
    invokeInServer('getTtsAudioUrl', { params: { langPairCode, text } }),
  ]).catch(() => []);
  // The two go together: with a sound but no matches, the sound is dropped as well. The entry is
  // copied, so the one held by the caller stays without audioUrl.
  return matches && audioUrl
    ? { wordEntry: { ...wordEntry, audioUrl }, otherWords: matches.otherWords }
    : { wordEntry, otherWords: [] };
};

/** Who taps before the row has its pictures gets them all the same: questions will be about them. */
export const completeImages = async (
  { knownText }: LookupWordEntry,
  langPairCode: LanguagePairCode,
  preloadedImages: Image[] = [],
): Promise<Image[]> => {
  // Pictures that the row already has are returned as they are, without a new search and without
  // the cut to NUM_PICKER_IMAGES.
  if (preloadedImages.length > 0) return preloadedImages;
  // The search uses the known-language text, so its language must be the known one too. A failed
  // search counts as one without pictures.
  const found = await searchImages(knownText, getKnownLanguage(langPairCode)).catch(() => []);
  return found.slice(0, NUM_PICKER_IMAGES);
};

export const navigateToCreateWordFlashcardFromExploreOrSili = ({
  keyword,
  langPairCode,
  languageCode,
  otherWords,
  preloadedImages = [],
  wordEntry,
  onCancel,
  onFlashcardsCreated,
}: Callbacks & {
  /**
   * Used only for the analytics event, as are the two codes below it; none of them changes what
   * the flow shows.
   */
  keyword: string;
  langPairCode: LanguagePairCode;
  languageCode: LanguageCode;
  otherWords: SpecialWord[];
  preloadedImages?: Image[];
  wordEntry: LookupWordEntry;
}): void => {
  // Not awaited, so the screen opens at once while the sounds load. Words without audio fall out
  // of the list: 'a', undefined and 'b' become 'a' and 'b', because flatMap flattens the empty
  // array away.
  void preloadAudioUrls(otherWords.flatMap(({ audio_url }) => audio_url || []));
  // The images key follows the spread, so preloadedImages replaces any images of the entry, even
  // with an empty list.
  navigationApi.navigate('WordFlashcardCreationFlow', {
    creationMode: 'WORD_ENTRY',
    fallbackImages: [],
    otherWords,
    word: { ...wordEntry, images: preloadedImages },
    onBack: onCancel,
    // The caller is told first and the event is sent second, so an exception in the caller's
    // callback would keep the event from being tracked.
    afterAddCallback: () => {
      onFlashcardsCreated();
      analytics.track('See It Learn It - Word flashcard created', {
        knownLanguage: getKnownLanguage(langPairCode),
        learnLanguage: getLearnLanguage(langPairCode),
        searchTerm: keyword,
        searchTermLanguage: languageCode,
        word: wordEntry.text,
      });
    },
  });
};

/** The row that was tapped shows the progress, so nothing covers the screen. */
export const loadSentencesForExploreOrSili = (
  word: SearchWord,
  signal: AbortSignal,
): Promise<AnySentence[]> =>
  withRetryModal(
    () =>
      getSentencesForWord({
        group: SentenceGroup.ExploreAndSili,
        knownWordId: word.known_word_id,
        limitByDifficulty: false,
        word,
      }),
    { hideLoadingModal: true, signal },
  );

/** A result names its sides after the search, all other words after the languages. */
const toPickerWord = (word: SearchWord, isInLearnLanguage: boolean): PickerWord & SearchWord => {
  // For a pair with German to learn, searching 'Hund' has display_txt 'Hund' and translation_txt
  // 'dog', and they are taken in that order. Searching 'dog' has them the other way round, so they
  // are swapped; learn_txt is 'Hund' in both cases.
  const { display_txt, translation_txt, sentence_word_reading, special_word_reading } = word;
  const [learn_txt, known_txt] = isInLearnLanguage
    ? [display_txt, translation_txt]
    : [translation_txt, display_txt];
  // The reading from the sentence wins; an empty one falls through to the word's own, since ||
  // skips empty strings.
  return { ...word, learn_txt, known_txt, reading: sentence_word_reading || special_word_reading };
};

export const navigateToSentencePickerFromExploreOrSili = ({
  isInLearnLanguage,
  sentences,
  word,
  onCancel,
  onFlashcardsCreated,
}: Callbacks & {
  /**
   * Must describe the language of the search that found the word, otherwise the two sides of the
   * word change places in the picker.
   */
  isInLearnLanguage: boolean;
  sentences: AnySentence[];
  word: SearchWord;
}): void =>
  navigationApi.navigate('SentencePicker', {
    headerTitle: t('CHOOSE_A_SENTENCE'),
    sentences,
    word: toPickerWord(word, isInLearnLanguage),
    wordExactMatch: true,
    onCloseCallback: onCancel,
    // The learn logic answers this action by deleting the learn data, so the next learning screen
    // that is focused fetches it afresh.
    afterAddCallback: () => {
      store.dispatch(flashcardsCreatedFromSeeItLearnIt());
      onFlashcardsCreated();
    },
  });
