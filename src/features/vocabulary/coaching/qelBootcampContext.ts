import type {
  BootcampSentenceWithFlashcardsCount,
  BootcampSentenceWord,
  Image,
} from '@tavrel/models';

export type CoachingTab = 'new' | 'created';
export type CoachingSentence = BootcampSentenceWithFlashcardsCount;

const PAGE_SIZE = 20;

export type QelBootcampContext = {
  newSentences: CoachingSentence[];
  createdSentences: CoachingSentence[];
  hasFetchedAllNewSentences: boolean;
  hasFetchedAllCreatedSentences: boolean;
  limitNew: number;
  limitCreated: number;
  offsetNew: number;
  offsetCreated: number;
  selectedTab: CoachingTab;
  /** The one that gets flashcards now. */
  currentSentence?: CoachingSentence;
  /** What the current sentence teaches, with the pictures that were chosen for it. */
  word?: BootcampSentenceWord & { images?: Image[] };
  error?: unknown;
};

/** Where the pages of each tab are kept. */
export const tabFields = {
  new: {
    sentences: 'newSentences',
    isComplete: 'hasFetchedAllNewSentences',
    limit: 'limitNew',
    offset: 'offsetNew',
    listType: 'doesNotHaveFlashcards',
  },
  created: {
    sentences: 'createdSentences',
    isComplete: 'hasFetchedAllCreatedSentences',
    limit: 'limitCreated',
    offset: 'offsetCreated',
    listType: 'haveFlashcards',
  },
} as const;

/** Everything but the tab: after flashcards were made, both lists are other ones. */
export const nothingLoaded = {
  newSentences: [],
  createdSentences: [],
  hasFetchedAllNewSentences: false,
  hasFetchedAllCreatedSentences: false,
  limitNew: PAGE_SIZE,
  limitCreated: PAGE_SIZE,
  offsetNew: 0,
  offsetCreated: 0,
  currentSentence: undefined,
  word: undefined,
  error: undefined,
} satisfies Omit<QelBootcampContext, 'selectedTab'>;

export type SentencesPage = { tab: CoachingTab; sentences: CoachingSentence[] };

/** The page belongs to the tab that it was asked for, whichever is shown by now. */
export const appendPage = (
  context: QelBootcampContext,
  { tab, sentences }: SentencesPage,
): Partial<QelBootcampContext> => {
  const fields = tabFields[tab];
  return {
    [fields.sentences]: [...context[fields.sentences], ...sentences],
    [fields.offset]: context[fields.offset] + PAGE_SIZE,
    [fields.isComplete]: sentences.length < context[fields.limit],
  };
};

export const chooseSentence = (
  context: QelBootcampContext,
  sentenceId: string,
): Partial<QelBootcampContext> => {
  const currentSentence = context[tabFields[context.selectedTab].sentences].find(
    ({ id }) => id === sentenceId,
  );
  const learnWord = currentSentence?.learn_word_txt.toLowerCase();
  return {
    currentSentence,
    word: currentSentence?.sentence_words.find(
      ({ learn_txt }) => learn_txt.toLowerCase() === learnWord,
    ),
  };
};
