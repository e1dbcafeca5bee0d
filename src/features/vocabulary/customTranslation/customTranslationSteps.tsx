/*
 * Carries out the machine's side effects: opening the translation sheet, fetching speech and
 * handing the word to the image selector. The sheet and the selector return no result; they report
 * later by sending events to the machine. The store supplies the language pair, and each step
 * refuses to run without one.
 */
import type { Image, LookupWordEntry } from '@tavrel/models';
import { getKnownLanguage, isLanguageRTL } from '@tavrel/utils/languages';
import { behindSpinner } from '#/modals/behindSpinner';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { invokeInServer } from '#/services/serviceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { flashcardsCreatedFromCustomTranslation } from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { CustomTranslationModal } from './CustomTranslationModal';
import type { CustomTranslationContext, CustomTranslationEvent } from './customTranslationEvents';

/**
 * The complaint becomes the error message, so each caller can say where the pair was lacking.
 */
const getPair = (complaint: string) => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error(complaint);
  return langPairCode;
};

/**
 * The searched word counts as known when its language is the known one of the pair: with
 * en-US_es-MX, a word typed in en-US fills knownText.
 */
export const openCustomTranslationModal = (
  { send, sourceLanguageCode }: CustomTranslationContext,
  keyword: string,
): void => {
  if (!send) throw new Error("No valid 'send' function found.");
  if (!sourceLanguageCode) throw new Error('No sourceLanguageCode set');
  const langPairCode = getPair('No language pair code set');

  // The sheet goes in many ways, and always reports its end; only the first thing it says counts.
  let hasAnswered = false;
  // Adding a translation also closes the sheet, and runOnClose then fires close. Without the flag,
  // that second event would reach the machine while it is fetching speech or choosing images, and
  // in imageSelection CLOSE_CUSTOM_TRANSLATION would send it back to idle.
  const answer = (event: CustomTranslationEvent) => {
    if (hasAnswered) return;
    hasAnswered = true;
    send(event);
  };
  const close = () => answer({ type: 'CLOSE_CUSTOM_TRANSLATION' });

  modalApi.openModal('SwipeUpModal', {
    avoidKeyboard: true,
    canBackOut: true,
    fitContent: true,
    hasXButton: false,
    remainOpenOnBackgroundTap: true,
    onBackOut: close,
    runOnClose: close,
    content: (
      <CustomTranslationModal
        sourceText={keyword}
        isSourceTextKnownLanguage={sourceLanguageCode === getKnownLanguage(langPairCode)}
        isSourceTextRTLLanguage={isLanguageRTL(sourceLanguageCode)}
        onAddTranslation={(customWordEntry) => answer({ type: 'ADD_TRANSLATION', customWordEntry })}
        onClose={close}
      />
    ),
  });
};

/**
 * Speech is made from text, the side being learned, never from knownText. The pair is read inside
 * the async function, so a missing one rejects the promise and takes the machine's onError path
 * like a failed request. The result is a copy; the entry passed in is not changed.
 */
export const fetchTtsAudio = (wordEntry: LookupWordEntry): Promise<LookupWordEntry> =>
  behindSpinner(async () => {
    const params = { langPairCode: getPair('No language pair code.'), text: wordEntry.text };
    return { ...wordEntry, audioUrl: await invokeInServer('getTtsAudioUrl', { params }) };
  });

export const navigateToImageSelector = (context: CustomTranslationContext): void => {
  const { onLeaveImageSelector, send, wordEntry } = context;
  if (!send) throw new Error("No valid 'send' function found.");
  if (!wordEntry) throw new Error('No valid wordEntry found.');
  // Read once, before navigating, so the request and the tracking use the pair the word was
  // entered for, even if the learner's pair changes while the selector is open.
  const langPairCode = getPair('No valid language pair code found.');

  const createFlashcards = async (images: Image[]) => {
    // Begun before the request so that it can be asked about afterwards.
    const isWanted = beginErrand({ ofPair: true });
    await withRetryModal(
      () =>
        invokeInServer('createFlashcardsFromCustomTranslation', {
          params: { images, langPairCode, wordEntry },
        }),
      {
        alertTitle: t('ALERT_TO_CRITICAL_TITLE'),
        alertMessage: t('ALERT_TO_CRITICAL_MESSAGE'),
      },
    );
    // The request has finished by this point. A result no longer wanted skips the store update,
    // the tracking, the machine event and the callback together.
    if (!isWanted()) return;
    store.dispatch(flashcardsCreatedFromCustomTranslation());
    analytics.track('Custom Translation Flashcards Created', {
      knownText: wordEntry.knownText,
      language: langPairCode,
      learnText: wordEntry.text,
    });
    // Puts the machine back in idle before the caller's callback runs, so that callback may open
    // another translation at once.
    send({ type: 'ALERT_IMAGES_SELECTED' });
    onLeaveImageSelector?.();
  };

  navigationApi.navigate('FlashcardImagesSelector', {
    word: wordEntry,
    headerText: t('ADD_A_WORD'),
    infoTipText: t('CUSTOM_TRANSLATION.infoSection.infoTipText'),
    selectImagesButtonText: t('ADD_IMAGES'),
    snackbarSuccessMessage: t('FLASHCARDS_ADDED'),
    preloadedImages: [],
    shouldAssociateImages: false,
    showBackButton: true,
    showCrossButton: false,
    // Cancelling creates nothing and does not call onLeaveImageSelector; the machine just drops
    // the entry.
    onCancel: () => send({ type: 'CLOSE_CUSTOM_TRANSLATION' }),
    onImagesSelected: createFlashcards,
  });
};
