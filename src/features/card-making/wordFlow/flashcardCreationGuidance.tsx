/*
 * Opens the two guidance sheets of card making and ties the mark of having been seen to closing
 * them, not to opening.
 */
import { openGuidanceSheet, showOnce } from '#/modals/guidance/userGuidance';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { SentenceGrammarUserGuidanceModalContent } from './SentenceGrammarUserGuidanceModalContent';
import { WordFlashcardCreationFlowUserGuidanceModalContent } from './WordFlashcardCreationFlowUserGuidanceModalContent';

/**
 * The word flow's screen checks this flag before it opens the sheet.
 */
export const markWordFlashcardCreationFlowUserGuidanceAsSeen = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasShownUserGuidanceForHowYouWillLearnWords: true }));
};

export const openWordFlashcardCreationUserGuidance = (): void =>
  openGuidanceSheet(
    <WordFlashcardCreationFlowUserGuidanceModalContent />,
    markWordFlashcardCreationFlowUserGuidanceAsSeen,
  );

/**
 * Here showOnce supplies the closing handler, for the flag it is given by name.
 */
export const showSentenceGrammarGuidanceModalIfApplicable = showOnce(
  'hasSeenUserGuidanceForSentenceGrammar',
  (runOnClose) => openGuidanceSheet(<SentenceGrammarUserGuidanceModalContent />, runOnClose),
);
