/*
 * Brings both kinds of route params to one shape before the flow starts: a SPECIAL_WORD goes on as
 * it is, anything else is first mapped from a looked-up entry.
 */
import { lookupWordEntryToSpecialWord } from './lookupWordEntryToSpecialWord';
import { WordFlashcardCreationFlowScreenContent } from './WordFlashcardCreationFlowScreenContent';
import type { WordFlashcardCreationFlowParams } from './wordFlashcardCreationFlowContext';

export const WordFlashcardCreationFlowScreen = ({
  route: { params },
}: {
  route: { params: WordFlashcardCreationFlowParams };
}) => (
  <WordFlashcardCreationFlowScreenContent
    {...params}
    word={
      params.creationMode === 'SPECIAL_WORD'
        ? params.word
        : lookupWordEntryToSpecialWord(params.word)
    }
  />
);
