/*
 * Reports to analytics that the list was opened and that an entry's audio was played.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { createTracker } from '#/services/createTracker';
import { selectUserId } from '#/state/accountSelectors';
import { selectKnownWordsCount } from '#/state/sharedSelectors';
import { store } from '#/state/store';

/**
 * The function turns the arguments of a call into the properties of the event.
 */
export const trackMyFlashcardEntryAudioPlay = createTracker(
  'mfc_tapped_myflashcard_entry_audio',
  (learnText: string) => ({ learnText }),
);

export const logMyFlashcardsOpenedEvent = ({
  langPairCode,
  myFlashcardWordCount,
}: {
  langPairCode: LanguagePairCode;
  myFlashcardWordCount: number;
}): void => {
  const state = store.getState();
  const userId = selectUserId(state);
  const knownWordCount = selectKnownWordsCount(state);
  // Without a user ID or a known words count the event is dropped and an error logged. The count
  // is compared with undefined because 0 is valid for a learner who knows no words yet.
  if (!userId) console.error('Could not find a valid user ID.');
  else if (knownWordCount === undefined) {
    console.error('Could not find the known words count for this user.');
  } else {
    analytics.track('My Flashcards', {
      tq_id: userId,
      knownWordCount,
      language: langPairCode,
      myFlashcardWordCount,
    });
  }
};
