/*
 * Acts once, on mounting, on what the link produced. A sentence is handed to the picker and the
 * link's data are cleared; errors stay on screen until the learner confirms them.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useModalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { flashcardsCreatedFromDeepLink } from '#/state/commonActions';
import { removeDeepLinkData } from '#/state/deepLink';
import { selectDeepLinkErrors, selectDeepLinkSentence } from '#/state/sharedSelectors';
import { store } from '#/state/store';
import { LoadingScreenModal } from '#/ui-kit/LoadingScreenModal';
import { DeepLinkErrors } from './DeepLinkErrors';

/** Leads to the flashcards of the linked sentence, or says what is wrong with the link. */
export const DeepLinkContentContainer = () => {
  const errors = useSelector(selectDeepLinkErrors);
  const sentence = useSelector(selectDeepLinkSentence);
  const { closeAllModals } = useModalApi();

  // Serves both the errors' button and the picker's close callback, so either way leads home with
  // no link data left.
  const close = () => {
    navigationApi.navigate('Home');
    store.dispatch(removeDeepLinkData());
  };

  useEffect(() => {
    closeAllModals();
    // Errors win over a sentence; their data must stay until `close`, or the list would vanish.
    if (errors.length > 0 || !sentence) return;
    navigationApi.navigate('SentencePicker', {
      sentence,
      afterAddCallback: () => {
        store.dispatch(flashcardsCreatedFromDeepLink());
        navigationApi.navigate('Home');
      },
      onCloseCallback: close,
    });
    // The picker already has the sentence as a parameter, so the state can let go of it.
    store.dispatch(removeDeepLinkData());
  }, []);

  if (errors.length > 0) return <DeepLinkErrors errors={errors} onOkPressed={close} />;
  return <LoadingScreenModal />;
};
