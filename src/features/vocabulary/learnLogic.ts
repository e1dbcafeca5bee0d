/*
 * Keeps the learn state filled for the current language pair. Focusing a learning screen fetches
 * it when a part is missing, while changing the pair or making certain flashcards deletes it, so
 * that a later focus loads it again. Work that belongs to a pair calls beginErrand before it waits
 * and asks isWanted before it dispatches, which drops answers for a pair left behind. Learned
 * words shrink their set in place, and only an emptied set leads to a request for new ones.
 */
import type { Level } from '@tavrel/models';
import { getFrequencyMixedWords } from '#/features/card-making/getFrequencyMixedWords';
import { renewFrequencyMixedWords } from '#/features/card-making/renewFrequencyMixedWords';
import { getTheMethodVideos } from '#/features/pronunciation/methodVideos/getTheMethodVideos';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { bug } from '#/services/debugTrace';
import { getBaseVocabSets } from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import {
  flashcardsCreatedFromDeepLink,
  flashcardsCreatedFromSeeItLearnIt,
  userWatchedTheMethodVideo,
} from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import { shownGuidedLearningInHome } from '#/state/guidedLearning';
import {
  type BaseVocabSetsData,
  basicVocabularyWordLearned,
  deleteLearnData,
  EMPTY_BASE_VOCAB_SETS_DATA,
  fetchLearnData,
  fetchLearnDataFailed,
  fetchLearnDataSucceeded,
  fetchMethodVideos,
  fetchMethodVideosSucceeded,
  pronunciationFlashcardsCreated,
  updateBaseVocabSets,
  updateTheMethodVideos,
} from '#/state/learn';
import {
  getShouldUserSeeBasicVocabSets,
  selectBaseVocabSetsData,
  selectIncompleteBaseVocabSets,
  selectIsLoadingLearnData,
  selectTheMethodVideos,
} from '#/state/learnSelectors';
import { createLogic, type Logic } from '#/state/logic';
import {
  pronunciationScreenFocused,
  theMethodScreenFocused,
  vocabAndGrammarScreenFocused,
  vocabScreenFocused,
} from '#/state/main';
import {
  addLanguageProfile,
  resetLanguagePreferences,
  updateDismissableVocabSet,
  updateLanguagePreferences,
  updateUserLanguage,
} from '#/state/preferences';
import {
  selectExistingUserLanguageCode,
  selectExistingUserLevel,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { fetchPronunciationFlashcardsProgress } from '#/state/userProgress';

/**
 * Levels that see no sets get the empty data without a request. Failures are thrown, so each
 * caller needs its own catch.
 */
export const getBaseVocabSetsData = async (level: Level): Promise<BaseVocabSetsData> => {
  if (!getShouldUserSeeBasicVocabSets(level)) return EMPTY_BASE_VOCAB_SETS_DATA;
  const answer = await getBaseVocabSets({
    incomplete_limit: GLOBAL_CONSTANTS.base_vocab_sets_page_size,
  });
  // The service can answer with a failure record that has no incomplete_sets; throwing turns it
  // into the same path as a rejected request.
  if (!answer || !('incomplete_sets' in answer)) throw new Error('No base vocabulary sets');
  // Ids are text, so they are compared as numbers: '10', '9', '2' become 2, 9, 10. Object.values
  // makes a new array, so sorting it in place leaves the answer untouched.
  return {
    incompleteSets: Object.values(answer.incomplete_sets).sort(
      (a, b) => Number.parseInt(a.set_id, 10) - Number.parseInt(b.set_id, 10),
    ),
    totalIncompleteSetCount: answer.total_incomplete_sets,
  };
};

/** The older client gives a record of the failure in place of the list. */
const getWordList = async () => {
  // A failure record becomes undefined, which lets the rest of a load succeed without the mix. A
  // rejection still passes on to the caller.
  const words = await getFrequencyMixedWords();
  return Array.isArray(words) ? words : undefined;
};

const fetchLearnDataLogic = createLogic({
  type: fetchLearnData.type,
  latest: true,
  process: async ({ getState }, dispatch) => {
    // Level and pair are read before the first wait, so all the requests below belong to the same
    // moment.
    const level = selectExistingUserLevel(getState());
    const langPairCode = selectExistingUserLanguageCode(getState());
    const isWanted = beginErrand({ ofPair: true });
    try {
      // The four requests run side by side, and one rejection fails them all: nothing is stored in
      // part.
      const [videos, pronunciationLessons, baseVocabSetsData, frequencyMixedWords] =
        await Promise.all([
          getTheMethodVideos(),
          invokeInServer('getPronunciationLessons', { params: { langPairCode } }),
          getBaseVocabSetsData(level),
          getWordList(),
        ]);
      // The pair has changed meanwhile: storing this answer would show one language's lessons
      // under another.
      if (!isWanted()) return;
      dispatch(
        fetchLearnDataSucceeded({
          baseVocabSetsData,
          frequencyMixedWords,
          pronunciationLessons,
          videos,
        }),
      );
    } catch (error) {
      bug('Error in fetchLearnDataLogic', error);
      // The error is logged in either case, but the state hears of it only while the pair is still
      // the one asked for.
      if (isWanted()) dispatch(fetchLearnDataFailed());
    }
  },
});

const fetchMethodVideosLogic = createLogic({
  type: fetchMethodVideos.type,
  latest: true,
  process: async (_input, dispatch) => {
    try {
      // The videos are requested without a pair, so there is no isWanted check here.
      dispatch(fetchMethodVideosSucceeded(await getTheMethodVideos()));
    } catch (error) {
      bug('Error in fetchMethodVideosLogic', error);
      // Needed to end the loading state, which would otherwise go on after a failure.
      dispatch(fetchLearnDataFailed());
    }
  },
});

const handleVideoWatchedLogic = createLogic({
  type: userWatchedTheMethodVideo.type,
  process: async (_input, dispatch) => {
    try {
      // Fetches the list again after a video was watched, instead of changing the stored one.
      dispatch(updateTheMethodVideos(await getTheMethodVideos()));
    } catch (error) {
      // Only logged: the videos already in the state stay usable, so no error is shown for them.
      bug('Error in handleVideoWatchedLogic', error);
    }
  },
});

const fetchOnDemandLogic = createLogic<unknown>({
  type: [
    pronunciationScreenFocused.type,
    shownGuidedLearningInHome.type,
    theMethodScreenFocused.type,
    vocabAndGrammarScreenFocused.type,
    vocabScreenFocused.type,
  ],
  latest: true,
  process: ({ getState }, dispatch) => {
    const { baseVocabSetsData, frequencyMixedWords, pronunciationLessons } = getState().learn;
    // Only missing values count, since an empty array is truthy and does not cause a new fetch.
    // One missing part is enough to fetch everything again.
    if (baseVocabSetsData && frequencyMixedWords && pronunciationLessons) return;
    dispatch(fetchLearnData());
    const langPairCode = selectUserLanguagePairCode(getState());
    // The progress is requested only together with a fetch of the learn data, and only once a pair
    // is chosen.
    if (langPairCode) dispatch(fetchPronunciationFlashcardsProgress({ langPairCode }));
  },
});

const refetchLearnDataLogic = createLogic({
  type: updateLanguagePreferences.type,
  process: async ({ action, getState }, dispatch) => {
    const { userLevel } = action.payload.preferences;
    // The action also carries other preferences, so an undefined level means that it was not
    // changed. During a load nothing more is started.
    if (userLevel === undefined || selectIsLoadingLearnData(getState())) return;
    if (!getShouldUserSeeBasicVocabSets(userLevel)) return;
    // Sets that are still listed are kept. Going from the highest level down finds an empty list,
    // and only then are sets fetched.
    if (selectIncompleteBaseVocabSets(getState()).length > 0) return;
    const langPairCode = selectUserLanguagePairCode(getState());
    if (!langPairCode) {
      throw new Error('Tried to fetch pronunication lessons with an invalid language pair code');
    }
    const isWanted = beginErrand({ ofPair: true });
    try {
      // The new level comes from the action and not from the state. A missing mix is stored as an
      // empty list here.
      const [baseVocabSetsData, frequencyMixedWords = [], pronunciationLessons] = await Promise.all(
        [
          getBaseVocabSetsData(userLevel),
          getWordList(),
          invokeInServer('getPronunciationLessons', { params: { langPairCode } }),
        ],
      );
      if (!isWanted()) return;
      // The videos are not requested again, so those in the state at this moment are passed along;
      // leaving them out would lose them.
      dispatch(
        fetchLearnDataSucceeded({
          baseVocabSetsData,
          frequencyMixedWords,
          pronunciationLessons,
          videos: selectTheMethodVideos(getState()) ?? [],
        }),
      );
    } catch (error) {
      bug('Error in refetchLearnDataLogic', error);
      if (isWanted()) dispatch(fetchLearnDataFailed());
    }
  },
});

/**
 * Each of these actions makes the stored data outdated, either through another profile or pair or
 * through new flashcards. Deleting is enough, as fetchOnDemandLogic fills the gap at the next
 * focus.
 */
const deleteLearnDataLogic = createLogic<unknown>({
  type: [
    addLanguageProfile.type,
    flashcardsCreatedFromDeepLink.type,
    flashcardsCreatedFromSeeItLearnIt.type,
    resetLanguagePreferences.type,
    updateUserLanguage.type,
  ],
  latest: true,
  process: (_input, dispatch) => dispatch(deleteLearnData()),
});

/**
 * The total also covers sets beyond the listed page, so it is lowered by one and not taken from
 * the list's length: one listed set with a total of 6 becomes none with 5.
 */
const withoutSet = (data: BaseVocabSetsData, setId: string): BaseVocabSetsData => ({
  incompleteSets: data.incompleteSets.filter(({ set_id }) => set_id !== setId),
  totalIncompleteSetCount: data.totalIncompleteSetCount - 1,
});

const wordLearnedLogic = createLogic({
  type: basicVocabularyWordLearned.type,
  process: async ({ action: { payload }, getState }, dispatch) => {
    const level = selectExistingUserLevel(getState());
    const data = selectBaseVocabSetsData(getState());
    const set = data?.incompleteSets.find(({ set_id }) => set_id === payload.setID);
    // Without loaded data, or with a set that is no longer listed, there is nothing to update.
    if (!data || !set) return;
    // With words 1 and 2 in a set, learning 1 leaves one word and the set is rewritten below.
    // Learning 2 then leaves none, and the code goes on to fetch new sets.
    const words = set.words.filter(({ id }) => id !== payload.word.id);
    if (words.length > 0) {
      // Builds new objects for the list and the changed set, as state must not be mutated; the
      // other sets keep their identity.
      const incompleteSets = data.incompleteSets.map((other) =>
        other === set ? { ...set, words } : other,
      );
      dispatch(updateBaseVocabSets({ ...data, incompleteSets }));
      return;
    }
    // Sent before the requests, so it does not depend on their success.
    dispatch(updateDismissableVocabSet(Number(payload.setID)));
    const isWanted = beginErrand({ ofPair: true });
    try {
      // Behind the last set comes the mix of words: those just learnt must have left it by then.
      const [newData] = await Promise.all([
        getBaseVocabSetsData(level),
        renewFrequencyMixedWords(),
      ]);
      if (isWanted()) dispatch(updateBaseVocabSets(newData));
    } catch (error) {
      bug('Error in wordLearnedLogic', error);
      // Read again because the state may have changed during the wait; the data from the start
      // could undo a newer update. Removing the emptied set keeps it from being offered again
      // although no new sets came.
      const present = selectBaseVocabSetsData(getState());
      if (isWanted() && present) dispatch(updateBaseVocabSets(withoutSet(present, set.set_id)));
    }
  },
});

const refreshPronunciationProgressLogic = createLogic({
  type: pronunciationFlashcardsCreated.type,
  process: ({ getState }, dispatch) => {
    const langPairCode = selectUserLanguagePairCode(getState());
    // New pronunciation flashcards change the progress, so it is fetched again; without a pair
    // there is nothing to ask for.
    if (langPairCode) dispatch(fetchPronunciationFlashcardsProgress({ langPairCode }));
  },
});

/**
 * The logics above are not exported one by one, so a new one has to be added here to take effect.
 */
export const learnLogic: readonly Logic[] = [
  fetchLearnDataLogic,
  fetchMethodVideosLogic,
  handleVideoWatchedLogic,
  fetchOnDemandLogic,
  refetchLearnDataLogic,
  deleteLearnDataLogic,
  wordLearnedLogic,
  refreshPronunciationProgressLogic,
];
