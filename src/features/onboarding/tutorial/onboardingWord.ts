/*
 * Fetches the word a learner first practises, turns it into two local cards and later asks the
 * service for lasting ones. The word returned by fetchOnboardingWordAndPreloadAudio is handed back
 * by the caller, to buildTutorialReviewData for the practice and to createFlashcards for the real
 * cards. Two small functions tell the store how the tutorial ended. State is read straight from
 * the store at the time of each call, so nothing here needs a React component.
 */
import type {
  AnyFlashcard,
  AnySentence,
  Image,
  PicToWordFlashcard,
  SpecialWord,
  Tag,
  WordToAnyFlashcard,
} from '@tavrel/models';
import { isSpecialWord } from '@tavrel/models/words';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { getUrlsToPreload } from '#/features/flashcards/audio/getUrlsToPreload';
import { retrieveReviewSession } from '#/features/review/retrieveReviewSession';
import { selectReviewSessionForCurrentLanguage } from '#/features/review/reviewSessionSelectors';
import { createFlashcardsFromWord, getOnboardingWord } from '#/services/olderServiceClient';
import { onboardingTutorialCompleted, onboardingTutorialSkipped } from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** The cards of the first practice. They never reach the service. */
export type TutorialReviewData = {
  flashcards: AnyFlashcard[];
  sentences: AnySentence[];
  tags: Tag[];
};

const CREATOR = 'tavrel_ombrin';
/**
 * Spread first into both local cards, so a field written later in a card would win over these.
 */
const NEW_CARD = { easiness_factor: 2.5, interval: 1, repetition: 1 };

/**
 * Gives a usable word or rejects; an answer that isn't a special word never reaches the caller as
 * an empty result.
 */
export const fetchOnboardingWordAndPreloadAudio = async (): Promise<SpecialWord> => {
  const word = await getOnboardingWord();
  if (!isSpecialWord(word)) throw new Error('There is no word to begin with');
  // Not awaited, so the word is returned while its audio may still be loading.
  void preloadAudioUrls(getUrlsToPreload([word]));
  return word;
};

/**
 * Missing audio and IPA become empty strings, while the other fields pass through as they are.
 */
const describeWord = (word: SpecialWord) => ({
  word_audio_url: word.audio_url ?? '',
  word_ipa_txt: word.ipa_txt ?? '',
  word_known_txt: word.known_txt,
  word_learn_gender: word.word_learn_gender,
  word_learn_id: word.id,
  word_learn_reading: word.reading,
  word_learn_txt: word.learn_txt,
  word_learn_txt_diacritics: word.learn_txt_diacritics,
});

export const createPicToWordFlashcardFromWord = (
  word: SpecialWord,
  images: Image[],
): PicToWordFlashcard => ({
  ...NEW_CARD,
  ...describeWord(word),
  id: 'pic_to_word-onboarding-card1',
  type: 'PIC_TO_WORD',
  created_by: CREATOR,
  images,
});

/**
 * The word is described twice, on the card and on its single back; the pictures are on the back
 * alone.
 */
export const createWordToPicFlashcardFromWord = (
  word: SpecialWord,
  images: Image[],
): WordToAnyFlashcard => ({
  ...NEW_CARD,
  ...describeWord(word),
  id: 'word_to_any-onboarding-card2',
  type: 'WORD_TO_ANY',
  backs: [
    {
      ...describeWord(word),
      id: 'word_to_pic-onboarding-card2-back',
      type: 'WORD_TO_PIC',
      created_by: CREATOR,
      images,
    },
  ],
});

/**
 * Without a word this gives an empty review, not an error. With one, the picture card comes first,
 * and both cards hold the same images array, so changing it in place would alter both.
 */
export const buildTutorialReviewData = ({
  onboardingWord,
  selectedImages,
}: {
  onboardingWord?: SpecialWord;
  selectedImages: Image[];
}): TutorialReviewData => ({
  flashcards: onboardingWord
    ? [
        createPicToWordFlashcardFromWord(onboardingWord, selectedImages),
        createWordToPicFlashcardFromWord(onboardingWord, selectedImages),
      ]
    : [],
  sentences: [],
  tags: [],
});

/** The review that was loaded before the cards were there is of no use, unless it has begun. */
const reloadNextReview = async () => {
  // A missing session and an empty history both count as not begun and lead to a forced reload.
  // One answered card gives a length of 1, and the session stays.
  const answered = selectReviewSessionForCurrentLanguage(store.getState())?.flashcardHistory;
  if (!answered?.length) await retrieveReviewSession({ forceReload: true });
};

/** The real cards of the word, for the next review. */
export const createFlashcards = async (word?: SpecialWord): Promise<void> => {
  // Comes before the language check, so a call without a word ends quietly even when no pair is
  // set.
  if (!word) return;
  if (!selectUserLanguagePairCode(store.getState())) throw new Error('Language code not set');
  // Begun before the request, so that isWanted can be asked after it. If the answer is no, the
  // cards have still been requested and only the reload is left out.
  const isWanted = beginErrand({ ofPair: true });
  await createFlashcardsFromWord({
    id: word.id,
    schedule_in_next: 1,
    types: ['PIC_TO_WORD', 'WORD_TO_PIC'],
  });
  if (isWanted()) await reloadNextReview();
};

export const dispatchOnboardingCompleted = (): void => {
  // The action carries the pair code, so completing throws without one; skipping needs no pair.
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error('Invalid language pair code');
  store.dispatch(onboardingTutorialCompleted({ langPairCode }));
};

export const dispatchOnboardingSkipped = (): void => {
  store.dispatch(onboardingTutorialSkipped());
};
