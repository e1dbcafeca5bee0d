/*
 * Opens the screens of the sentence picker and turns what the learner does there into events. Each
 * function takes the machine's context, throws if a part it needs is missing, and passes the
 * screen its data along with callbacks that call `send`. The screens thus decide nothing about the
 * order of steps; the machine's current state does, so one event such as GO_BACK can have
 * different results. Two functions also rewrite the route stack, starting from the `initialRoutes`
 * stored at the start.
 */
import { Level } from '@tavrel/models/levels';
import { navigationApi } from '#/navigation/navigationApi';
import {
  selectIsLearnLanguageRTL,
  selectUserLanguagePairCode,
  selectUserLevel,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import {
  buildSameWordArray,
  type CategorizedSentenceWord,
  type SameWordInstance,
  type SentenceFlashcardType,
} from './categorizedSentenceWords';
import type { SentencePickerContext } from './sentencePickerContext';

/**
 * Read from the store at the moment of navigation; the screens get the result as a plain
 * parameter, which does not follow later changes.
 */
const isRTLLanguage = () => selectIsLearnLanguageRTL(store.getState());

/**
 * The title depends on the learner's level alone, but a language pair must have been chosen too.
 */
const getImageStepTitle = () => {
  const state = store.getState();
  if (!selectUserLanguagePairCode(state)) throw new Error('No language code found');
  return t(selectUserLevel(state) === Level.Advanced ? 'VOCAB_AND_GRAMMAR' : 'GRAMMAR');
};

/**
 * Opens the choice of pictures for `currentWord`. Pictures the word already has are passed as
 * selected, and a word without any starts with an empty list.
 */
export const navigateToFlashcardImageSelectorInSentencePicker = ({
  currentWord,
  hasPreloadedSentence = false,
  send,
  sentence,
}: SentencePickerContext): void => {
  if (!currentWord || !send || !sentence) {
    throw new Error(
      'Missing required parameters to navigate to flashcard image selector: need to specify currentWord, send and sentence',
    );
  }
  navigationApi.navigate('FlashcardImagesSelector', {
    comesFromGrammarFlow: hasPreloadedSentence,
    headerText: getImageStepTitle(),
    infoTipText: t('CREATE_SENTENCE_FLASHCARDS'),
    navigateBackOnFinish: false,
    // What cancelling does is settled by the GO_BACK branches of `pickImages`: back to the choice
    // of place, to the word list or to the sentences, or out of the flow.
    onCancel: () => send({ type: 'GO_BACK' }),
    onImagesSelected: async (images) => send({ type: 'SELECT_IMAGES', images }),
    selectImagesButtonText: t('ADD_IMAGES'),
    selectedImages: currentWord.images ?? [],
    sentence,
    shouldAutoPlayAudio: true,
    showBackButton: true,
    showCrossButton: false,
    word: currentWord,
  });
};

export const navigateToFlashcardPreviewInSentencePicker = ({
  currentWord,
  send,
  sentence,
}: SentencePickerContext): void => {
  if (!currentWord || !send || !sentence) {
    throw new Error(
      'Missing required parameters to navigate to flashcard preview: need to specify currentWord, send and sentence',
    );
  }
  // The root word card is offered only if the root differs from the word itself: IDs 7 and 9 give
  // `true`, while 7 and 7 give `false`, since both cards would be about the same word.
  navigationApi.navigate('FlashcardPreview', {
    // Turns the back swipe off, of which the preview would tell nobody.
    comesFromGrammarFlow: true,
    isRTLLanguage: isRTLLanguage(),
    onAddCards: (flashcardTypes: SentenceFlashcardType[]) =>
      send({ type: 'ADD_FLASHCARDS', flashcardTypes }),
    // Closing returns to `pickImages`, and the machine removes this route itself.
    onClose: () => send({ type: 'GO_BACK' }),
    rootWordCardAvailable: currentWord.root_word_id !== currentWord.learn_word_id,
    sentence,
    vocabularyCardAvailable: true,
    word: currentWord,
    wordOrderCardAvailable: true,
  });
};

export const navigateToSentencePickerBravoScreen = ({
  send,
  wasOpenedFromReviewSession,
}: SentencePickerContext): void => {
  // Compared with `undefined` because `false` is a valid answer; a plain falsy test would throw
  // for every picker opened outside a review session.
  if (!send || wasOpenedFromReviewSession === undefined) {
    throw new Error(
      'Missing required parameters to navigate to bravo screen: need to specify send and wasOpenedFromReviewSession',
    );
  }
  // Both ways out of the screen send the same event, and the machine's `isSaving` guard ignores
  // the second one if both are pressed.
  const complete = () => send({ type: 'COMPLETE' });
  navigationApi.navigate('SentencePickerBravo', {
    complete,
    learnMore: complete,
    wasOpenedFromReviewSession,
  });
};

export const navigateToSentencePickerPickAnotherWordConfirmation = ({
  send,
  sentence,
  words,
}: SentencePickerContext): void => {
  if (!send || !sentence || !words) {
    throw new Error(
      'Missing required parameters to navigate to pick another word confirmation: send, sentence or words',
    );
  }
  // The screen gets only words still `pending`, so those already known, skipped or made into cards
  // are left out.
  navigationApi.navigate('SentencePickerPickAnotherWordConfirmation', {
    isRTLLanguage: isRTLLanguage(),
    onNo: () => send({ type: 'COMPLETE' }),
    onYes: () => send({ type: 'SHOW_ADD_MORE' }),
    remainingWords: words.filter(({ status }) => status === 'pending'),
    sentence,
  });
};

/** The list of words stands right above the picker: what lay between them goes. */
export const navigateToSentencePickerPickAnotherWord = ({
  initialRoutes,
  send,
  serviceRef,
}: SentencePickerContext): void => {
  // `initialRoutes` is required here because the stack is rebuilt from it below.
  if (!initialRoutes || !send || !serviceRef) {
    throw new Error(
      'Missing required parameters to navigate to pick another word: initial routes, send or serviceRef',
    );
  }
  navigationApi.navigate('SentencePickerPickAnotherWord', {
    isRTLLanguage: isRTLLanguage(),
    markWordAsKnown: (word: CategorizedSentenceWord) => send({ type: 'MARK_AS_KNOWN', word }),
    onDoneWithThisSentencePressed: () => send({ type: 'COMPLETE' }),
    onWordSelected: (word: CategorizedSentenceWord) => send({ type: 'CONTINUE_WITH_WORD', word }),
    serviceRef,
    skipWord: (word: CategorizedSentenceWord) => send({ type: 'MARK_AS_SKIPPED', word }),
  });
  // The list must be opened first, since it is then picked up as the top route and placed on the
  // initial ones. With initial routes `[Home, Picker]` and a stack of `[Home, Picker, Images,
  // Preview, List]`, the result is `[Home, Picker, List]`. Without this, each further word would
  // leave its screens underneath.
  navigationApi.setRouteStack([...initialRoutes, navigationApi.getRouteStack().at(-1)!]);
};

export const navigateToSentencePickerPickSpecificWordInstance = (
  { send, sentence, words }: SentencePickerContext,
  word: CategorizedSentenceWord,
): void => {
  if (!send || !sentence || !word || !words) {
    throw new Error(
      'Missing required parameters to navigate to pick specific instance: send, sentence, word or words',
    );
  }
  navigationApi.navigate('SentencePickerPickSpecificWordInstance', {
    currentSentence: sentence,
    goBackOrConfirmClose: () => send({ type: 'GO_BACK' }),
    isRTLLanguage: isRTLLanguage(),
    sameWords: buildSameWordArray({ word, words }),
    // The machine is in `pickWordInstance` by now, where this event takes the chosen entry as
    // `currentWord` without searching for matches again.
    selectSameWord: ({ wordMiddle }: SameWordInstance) =>
      send({ type: 'CONTINUE_WITH_WORD', word: wordMiddle }),
    words,
  });
};

/** Shows the screen that opened the picker. Where a callback went meanwhile, the learner stays. */
export const leaveSentencePickerFlow = ({ initialRoutes }: SentencePickerContext): void => {
  // The last initial route is taken to be the picker itself, as the stack was stored while it was
  // on top. An empty list has no such route and throws like a missing one.
  const picker = initialRoutes?.at(-1);
  if (!initialRoutes || !picker) throw new Error('Tried to leave the flow without initial routes');
  // Routes are compared by key, which belongs to one opened screen. If the picker is no longer on
  // the stack, nothing is touched, which makes a second call harmless. Otherwise `[Home, Picker]`
  // is cut to `[Home]`, and whatever was opened above the picker goes too.
  if (navigationApi.getRouteStack().some(({ key }) => key === picker.key)) {
    navigationApi.setRouteStack(initialRoutes.slice(0, -1));
  }
};
