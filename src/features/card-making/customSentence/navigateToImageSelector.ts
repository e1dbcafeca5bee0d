/*
 * Takes finished texts through the choice of pictures to the making of flashcards. A sentence with
 * both of its words filled in goes one way, anything else the word-like way; they differ in the
 * records they build and in the server method they call. A single word gets its cards straight
 * after the pictures, while sentences pass through a preview first. The screens are joined by
 * callbacks that share one flow object, and they report to the state machine through its `send`.
 */
import type { Image, LanguagePairCode, WordEntry } from '@tavrel/models';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { navigationApi } from '#/navigation/navigationApi';
import { logFailure } from '#/services/logFailure';
import { invokeInServer } from '#/services/serviceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { flashcardsCreatedFromCustomTranslation } from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import {
  selectExistingUserLanguageCode,
  selectIsLearnLanguageRTL,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import type { FlashcardImagesSelectorParams } from '../imageSelector/FlashcardImagesSelectorParams';
import type { FlashcardPreviewProps } from '../preview/FlashcardPreview';
import {
  type CustomSentenceContext,
  getWordAndSentenceFromCustomSentenceInput,
  isBlank,
} from './customSentenceContext';
import { trackCustomSentenceFlashcardCreated } from './customSentenceTrackers';

type Send = (event: { type: 'CLOSE_IMAGE_PICKER' | 'FLASHCARDS_ADDED' | 'GO_BACK' }) => void;
/**
 * Fixed when the selector opens: the cards are made for the pair in force then, even if the
 * learner switches languages before confirming.
 */
type Flow = { context: CustomSentenceContext; langPairCode: LanguagePairCode; send: Send };

/** The choice of pictures has to be over before the next screen opens. */
const PREVIEW_OPENS_AFTER_MS = 10;

const showFlashcardsAddedMessage = () => SnackbarAPI.showSnackbar(t('FLASHCARD_ADDED'));

/** Whoever gives up after a failure stays where they are, and may add the cards again. */
const createFlashcards = async ({ context, send }: Flow, create: () => Promise<unknown>) => {
  // Both checks start before the request and are asked after it. The first decides whether
  // anything more happens here, the second only whether the store is told.
  const isLearnerHere = beginErrand();
  const isSameLanguage = beginErrand({ ofPair: true });
  try {
    await withRetryModal(create);
  } catch (error) {
    logFailure('The cards were not made', error);
    return;
  }
  if (!isLearnerHere()) return;
  // They don't count for the goals of another language.
  if (isSameLanguage()) store.dispatch(flashcardsCreatedFromCustomTranslation());
  trackCustomSentenceFlashcardCreated(context);
  // The machine answers this by going home and resetting the navigation.
  send({ type: 'FLASHCARDS_ADDED' });
  showFlashcardsAddedMessage();
};

const addCustomWordLikeFlashcards = (flow: Flow, images: Image[], wordEntry: WordEntry) =>
  createFlashcards(flow, () =>
    invokeInServer('createFlashcardsFromCustomTranslation', {
      params: { forSentence: true, images, langPairCode: flow.langPairCode, wordEntry },
    }),
  );

/**
 * `learnWord` is passed separately because the context holds it as typed. For "Bevo l'acqua." a
 * typed "l’acqua" is sent with the straight apostrophe of the sentence.
 */
const addCustomSentenceFlashcards = (flow: Flow, images: Image[], learnWord: string) => {
  const { context, langPairCode } = flow;
  const { audioUrl, dictionaryFormForLearnWord, knownSentence, learnSentence } = context;
  const { knownWord = '' } = context;
  return createFlashcards(flow, () =>
    invokeInServer('createFlashcardsFromCustomSentence', {
      params: {
        images,
        langPairCode,
        sentence: {
          audioUrl,
          dictionaryFormForLearnWord,
          knownSentence,
          knownWord,
          learnSentence,
          learnWord,
        },
      },
    }),
  );
};

const openImageSelector = (
  { send }: Flow,
  params: Pick<FlashcardImagesSelectorParams, 'word' | 'sentence' | 'onImagesSelected'>,
) =>
  navigationApi.navigate('FlashcardImagesSelector', {
    headerText: t('CUSTOM_SENTENCE.title'),
    infoTipText: t('CUSTOM_SENTENCE.info_tip'),
    isCustomSentenceOrWordFlow: true,
    navigateBackOnFinish: false,
    preloadedImages: [],
    selectImagesButtonText: t('ADD_IMAGES'),
    shouldAssociateImages: false,
    shouldAutoPlayAudio: true,
    showBackButton: true,
    showCrossButton: false,
    // The event brings the machine back to `idle`, without which the form would stay locked.
    onCancel: () => {
      navigationApi.goBack();
      send({ type: 'CLOSE_IMAGE_PICKER' });
    },
    ...params,
  });

const openPreview = ({ send }: Flow, params: Omit<FlashcardPreviewProps, 'onClose'>) => {
  // Taken before the delay, so that a preview no longer wanted by the time the timer fires is not
  // opened.
  const isWanted = beginErrand({ ofPair: true });
  setTimeout(() => {
    if (!isWanted()) return;
    navigationApi.navigate('FlashcardPreview', {
      isCustomSentenceOrWordFlow: true,
      isRTLLanguage: selectIsLearnLanguageRTL(store.getState()),
      onClose: () => send({ type: 'GO_BACK' }),
      ...params,
    });
  }, PREVIEW_OPENS_AFTER_MS);
};

/** A word, or a sentence that is learnt as a whole. */
const startWordLikeFlow = (flow: Flow) => {
  const { audioUrl, knownSentence, learnSentence, selectedFlow } = flow.context;
  // Built once per opened selector, so a second attempt after a failure sends the same id again.
  const wordEntry = {
    audioUrl,
    hasFlashcard: false,
    id: createGUIDv4(),
    isExtendedWordEntry: false,
    knownText: knownSentence,
    text: learnSentence,
  };
  // Not awaited, so the selector's callback finishes without waiting for the server.
  // `createFlashcards` catches a failed request itself.
  const add = (images: Image[]) => void addCustomWordLikeFlashcards(flow, images, wordEntry);

  openImageSelector(flow, {
    word: wordEntry,
    onImagesSelected: async (images) => {
      if (selectedFlow === 'word') {
        add(images);
        return;
      }
      // The same content and id as `wordEntry`, under the field names that the preview takes.
      const word = {
        audio_url: audioUrl,
        id: wordEntry.id,
        images,
        known_txt: knownSentence,
        learn_txt: learnSentence,
      };
      openPreview(flow, { vocabularyCardAvailable: true, word, onAddCards: () => add(images) });
    },
  });
};

const startSentenceFlow = (flow: Flow) => {
  const { sentence, word } = getWordAndSentenceFromCustomSentenceInput(flow.context);
  // The form has already refused a word that its sentence lacks; this also assures the compiler
  // that `word` is there below.
  if (!word) throw new Error('Word not available');
  openImageSelector(flow, {
    sentence,
    word,
    // The root word card depends on the dictionary form: "ser" makes it available, an empty or
    // blank one doesn't.
    onImagesSelected: async (images) =>
      openPreview(flow, {
        rootWordCardAvailable: !isBlank(flow.context.dictionaryFormForLearnWord),
        sentence,
        vocabularyCardAvailable: true,
        word: { ...word, images },
        wordOrderCardAvailable: true,
        // The service makes all cards of a sentence, whichever were left on.
        onAddCards: () => void addCustomSentenceFlashcards(flow, images, word.learn_txt),
      }),
  });
};

/** Leads on from the learner's texts: to pictures, to a preview of a sentence's cards, to the cards. */
export const navigateToImageSelector = (context: CustomSentenceContext, send: Send): void => {
  const { knownWord, learnWord, selectedFlow } = context;
  const flow = { context, langPairCode: selectExistingUserLanguageCode(store.getState()), send };
  // Both words are needed for this way. A sentence without them is learnt as a whole, and in the
  // word flow any words left over from the sentence tab are passed over.
  if (selectedFlow === 'sentence' && !isBlank(knownWord) && !isBlank(learnWord)) {
    startSentenceFlow(flow);
  } else startWordLikeFlow(flow);
};
