/*
 * Saves the pictures and creates the flashcards at the end of the flow. Which pair of server calls
 * is used depends on the creation mode and, for looked-up words, on whether the word is an
 * extended one. Both calls start together; success is announced only while the result is still
 * wanted, and the machine hears DONE or CREATING_FLASHCARDS_ERRORED. A missing word, send or
 * language pair throws instead.
 */
import type { AnyFlashcardBackType, AnyFlashcardType, Image } from '@tavrel/models';
import { bug } from '#/services/debugTrace';
import {
  createFlashcardsFromExtendedWord,
  createFlashcardsFromWordEntry,
  createFlashcardsFromWordOrFail,
} from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import { flashcardsCreatedFromSeeItLearnIt } from '#/state/commonActions';
import { flashcardsCreated } from '#/state/dailyGoals';
import { beginErrand } from '#/state/errand';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { toAssociatedImage } from '../imageSelector/toAssociatedImage';
import { trackWordFlashcardsCreated } from './trackWordFlashcardsCreated';
import type { WordFlashcardCreationFlowContext } from './wordFlashcardCreationFlowContext';

const TYPES: (AnyFlashcardType | AnyFlashcardBackType)[] = ['PIC_TO_WORD', 'WORD_TO_PIC'];

const WORD_CALLS = {
  associate: 'writeWordImageAssociation',
  create: createFlashcardsFromWordOrFail,
} as const;
const EXTENDED_WORD_CALLS = {
  associate: 'writeExtendedWordImageAssociation',
  create: createFlashcardsFromExtendedWord,
} as const;
const WORD_ENTRY_CALLS = {
  associate: 'writeWordEntryImageAssociation',
  create: createFlashcardsFromWordEntry,
} as const;

const getImagesOfFlashcards = ({
  currentWord,
  selectedImages,
}: Pick<WordFlashcardCreationFlowContext, 'currentWord' | 'selectedImages'>): Image[] => {
  // Two selected pictures are both used; with none selected, only the word's first own one is. An
  // empty result means there is no picture at all.
  const images = selectedImages.length > 0 ? selectedImages : currentWord!.images.slice(0, 1);
  return images.map(toAssociatedImage);
};

const announce = ({ afterAddCallback, creationMode }: WordFlashcardCreationFlowContext) => {
  const showSuccess = () => {
    SnackbarAPI.showSnackbar(t('WORD_FLASHCARD_CREATION_FLOW.flashcardsCreated'));
    afterAddCallback?.();
  };
  // In this branch the callback runs before the action is dispatched, in the other one after it,
  // so it must not count on either order.
  if (creationMode === 'SPECIAL_WORD') {
    showSuccess();
    store.dispatch(flashcardsCreated({ types: TYPES }));
    trackWordFlashcardsCreated();
  } else {
    store.dispatch(flashcardsCreatedFromSeeItLearnIt());
    showSuccess();
  }
};

/** Tells the machine how it went. Goes on when the learner leaves the flow meanwhile. */
export const addWordFlashcardsFromWordFlashcardCreationFlow = async (
  context: WordFlashcardCreationFlowContext,
): Promise<void> => {
  const { creationMode, currentWord, send } = context;
  if (!currentWord || !send) {
    throw new Error(
      'Missing required parameters to create cards need to specify currentWord, send ',
    );
  }
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error('No language code found');

  const images = getImagesOfFlashcards(context);
  if (images.length === 0) {
    send({ type: 'CREATING_FLASHCARDS_ERRORED' });
    return;
  }

  const { id } = currentWord;
  const wordEntryCalls = currentWord.is_extended_word ? EXTENDED_WORD_CALLS : WORD_ENTRY_CALLS;
  const { associate, create } = creationMode === 'SPECIAL_WORD' ? WORD_CALLS : wordEntryCalls;
  // Must begin before the calls, so that a change of language pair during the wait can be noticed
  // afterwards.
  const isWanted = beginErrand({ ofPair: true });
  try {
    // One rejection is enough to end up in the catch, but the other call is not cancelled by it.
    await Promise.all([
      invokeInServer(associate, { params: { id, images, langPairCode } }),
      create({ id, types: TYPES }),
    ]);
  } catch (error) {
    bug('error when creating word cards', error);
    send({ type: 'CREATING_FLASHCARDS_ERRORED' });
    return;
  }
  if (isWanted()) announce(context);
  // Sent even when the result is no longer wanted, so that the machine is not left waiting.
  send({ type: 'DONE' });
};
