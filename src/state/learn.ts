/*
 * Holds the learning content (method videos, pronunciation lessons, base vocabulary sets and mixed
 * words) under one loading flag and one error flag. Starting either load throws the old content
 * away and returns to the loading state; success fills in the data, while failure only sets the
 * flags. Other actions swap a single field, or pass the state and the current time to helpers that
 * stamp pronunciation views.
 */
import type { PronunciationLessonData, SpecialWord, TheMethodVideo } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';
import {
  getPronunciationStateWithChangedLessonLastView,
  getPronunciationStateWithChangedVideoFirstView,
} from './pronunciationStamps';

export type BaseVocabSet = {
  /** The set's number, as text. */
  set_id: string;
  /** Those that the learner hasn't learned yet. */
  words: SpecialWord[];
};

export type BaseVocabSetsData = {
  incompleteSets: BaseVocabSet[];
  /** Counts the sets that aren't loaded too. */
  totalIncompleteSetCount: number;
};

export const EMPTY_BASE_VOCAB_SETS_DATA: BaseVocabSetsData = {
  incompleteSets: [],
  totalIncompleteSetCount: 0,
};

type LearnData = {
  videos: TheMethodVideo[];
  /** Those of the current language pair. */
  pronunciationLessons: PronunciationLessonData[];
  baseVocabSetsData: BaseVocabSetsData;
  frequencyMixedWords: SpecialWord[];
};

export interface LearnState extends Partial<LearnData> {
  /** True from the start until the first load has ended. */
  loading: boolean;
  error: boolean;
}

const INITIAL_STATE: LearnState = { error: false, loading: true };
const LOADED = { error: false, loading: false };

export const learnReducer = createDynamicReducer<LearnState>('LEARN', INITIAL_STATE);
learnReducer.createReducer(resetApp, () => INITIAL_STATE);

export const fetchLearnData = learnReducer.createAction('FETCH_LEARN_DATA', () => INITIAL_STATE);
export const fetchMethodVideos = learnReducer.createAction(
  'FETCH_METHOD_VIDEOS',
  () => INITIAL_STATE,
);
/**
 * Leaves the same state as at the start: `loading` is true and stays so until a load ends.
 */
export const deleteLearnData = learnReducer.createAction('DELETE_LEARN_DATA', () => INITIAL_STATE);

/**
 * Builds the state anew from the payload. The mixed words may be left out, and the field is then
 * undefined; the other three are required.
 */
export const fetchLearnDataSucceeded = learnReducer.createAction<
  Omit<LearnData, 'frequencyMixedWords'> & Pick<LearnState, 'frequencyMixedWords'>
>('FETCH_LEARN_DATA_SUCCEEDED', (_state, { payload }) => ({
  baseVocabSetsData: payload.baseVocabSetsData,
  frequencyMixedWords: payload.frequencyMixedWords,
  pronunciationLessons: payload.pronunciationLessons,
  videos: payload.videos,
  ...LOADED,
}));
export const fetchLearnDataFailed = learnReducer.createAction(
  'FETCH_LEARN_DATA_FAILED',
  (state) => ({ ...state, error: true, loading: false }),
);
/**
 * Nothing of the old state is carried over, so after this load only the videos are there; lessons,
 * vocabulary sets and mixed words are missing.
 */
export const fetchMethodVideosSucceeded = learnReducer.createAction<TheMethodVideo[]>(
  'FETCH_METHOD_VIDEOS_SUCCEEDED',
  (_state, { payload }) => ({ ...LOADED, videos: payload }),
);

/**
 * Builds an action that overwrites one field, with the payload type taken from the field's name:
 * for 'videos' it is a list of videos or undefined, and undefined empties the field. The flags
 * stay as they are, so an update in the middle of a load doesn't end it.
 */
const replacementOf = <Field extends keyof LearnData>(name: string, field: Field) =>
  learnReducer.createAction<LearnState[Field]>(name, (state, { payload }) => ({
    ...state,
    [field]: payload,
  }));
export const updateTheMethodVideos = replacementOf('UPDATE_THE_METHOD_VIDEOS', 'videos');
export const updatePronunciationLevels = replacementOf(
  'UPDATE_PRONUNCIATION_LEVELS',
  'pronunciationLessons',
);
export const updateBaseVocabSets = replacementOf('UPDATE_BASE_VOCAB_SETS', 'baseVocabSetsData');
export const updateFrequencyMixedWords = replacementOf(
  'UPDATE_FREQUENCY_MIXED_WORDS',
  'frequencyMixedWords',
);

export const basicVocabularyWordLearned = learnReducer.createAction<{
  setID: string;
  word: SpecialWord;
}>('BASIC_VOCABULARY_WORD_LEARNED');
export const pronunciationFlashcardsCreated = learnReducer.createAction<{ taskId: number }>(
  'PRONUNCIATION_FLASHCARDS_CREATED',
  (state, { payload }) =>
    getPronunciationStateWithChangedLessonLastView({
      datetime: new Date().toISOString(),
      state,
      taskId: payload.taskId,
    }),
);
/**
 * The helper takes the video's id under the name `taskId`.
 */
export const pronunciationVideoWatched = learnReducer.createAction<{ videoId: number }>(
  'PRONUNCIATION_VIDEO_WATCHED',
  (state, { payload }) =>
    getPronunciationStateWithChangedVideoFirstView({
      datetime: new Date().toISOString(),
      state,
      taskId: payload.videoId,
    }),
);
