/*
 * Makes the server calls behind the bootcamp machine: one reads a page of sentences, the other
 * turns the chosen sentence and its images into flashcards. Both get everything they need from the
 * machine's context and leave it unchanged. A rejected call is not caught here, so it reaches the
 * machine's onError.
 */
import {
  trackBootcampSentenceFlashcardsCreated,
  trackSentenceFlashcardsCreated,
} from '#/features/grammar/grammarTrackers';
import {
  createFlashcardsFromUGCSentence,
  getBootcampSentencesForUser,
} from '#/services/olderServiceClient';
import { flashcardsCreated } from '#/state/dailyGoals';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { generateUGCFlashcardTypes } from './generateUGCFlashcardTypes';
import {
  type CoachingTab,
  type QelBootcampContext,
  type SentencesPage,
  tabFields,
} from './qelBootcampContext';

const SNACKBAR_MS = 2000;

export const fetchPage = async (
  context: QelBootcampContext,
  tab: CoachingTab,
): Promise<SentencesPage> => {
  // tabFields gives the names of the context fields that hold this tab's limit and offset, so each
  // tab pages on its own.
  const { limit, listType, offset } = tabFields[tab];
  const sentences = await getBootcampSentencesForUser({
    limit: context[limit],
    listType,
    offset: context[offset],
  });
  // A missing answer becomes an empty page.
  return { tab, sentences: sentences ?? [] };
};

export const createFlashcards = async (
  { currentSentence, word }: QelBootcampContext,
  flashcardTypes: readonly string[],
): Promise<void> => {
  // Without a sentence or images this resolves quietly, which the machine takes as success. An
  // empty image array still passes.
  if (!currentSentence || !word?.images) return;
  // Has to begin before the request, so that isWanted can tell afterwards whether the result still
  // matters.
  const isWanted = beginErrand({ ofPair: true });
  const types = generateUGCFlashcardTypes(flashcardTypes);
  await createFlashcardsFromUGCSentence({ id: currentSentence.id, images: word.images, types });
  if (!isWanted()) return;
  trackBootcampSentenceFlashcardsCreated(currentSentence);
  store.dispatch(flashcardsCreated({ types }));
  SnackbarAPI.showSnackbar(t('FLASHCARDS_CREATED', { count: types.length }), {
    duration: SNACKBAR_MS,
  });
  trackSentenceFlashcardsCreated();
};
