/*
 * Loads the sentence picked from a list and then opens the picker with it. The machine moves
 * between waiting for a choice and loading, and returns to waiting after success and failure
 * alike, so another sentence can be picked afterwards.
 */
import type { AnySentence } from '@tavrel/models';
import { assign, fromPromise, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import type { SentencePickerParams } from '../sentencePicker/sentencePickerContext';
import { fetchSentenceWithStatuses } from '../sentencePicker/sentencePickerServices';

type Context = {
  afterAddCallback?: SentencePickerParams['afterAddCallback'];
  sentenceId?: string;
};

/**
 * The id is optional in the context because none is chosen at first. The check narrows its type,
 * and an error thrown here ends in onError like a failed request.
 */
const getSentenceWithSentenceWordStatus = async ({ sentenceId }: Context) => {
  if (!sentenceId) throw new Error('No sentence selected');
  return fetchSentenceWithStatuses(sentenceId);
};

export const sentenceListMachine = setup({
  types: {
    context: {} as Context,
    events: {} as { type: 'SENTENCE_SELECTED'; sentenceId: string },
    input: {} as Pick<Context, 'afterAddCallback'>,
  },
  actors: {
    getSentenceWithSentenceWordStatus: fromPromise<AnySentence, Context>(({ input }) =>
      getSentenceWithSentenceWordStatus(input),
    ),
  },
}).createMachine({
  id: 'sentenceListMachine',
  context: ({ input }) => input,
  initial: 'selectSentence',
  states: {
    selectSentence: {
      on: {
        SENTENCE_SELECTED: {
          target: 'loadingSentence',
          actions: assign(({ event }) => ({ sentenceId: event.sentenceId })),
        },
      },
    },
    loadingSentence: {
      invoke: {
        src: 'getSentenceWithSentenceWordStatus',
        // By now the assign on the way in has stored the id of the new choice. While loading, the
        // machine has no transition for SENTENCE_SELECTED, so a second tap is ignored and doesn't
        // start another request.
        input: ({ context }) => context,
        onDone: {
          target: 'selectSentence',
          // The callback has only been carried along in the context until now; the picker receives
          // it together with the loaded sentence.
          actions: ({ context: { afterAddCallback }, event: { output: sentence } }) =>
            navigationApi.navigate('SentencePicker', { afterAddCallback, sentence }),
        },
        onError: {
          target: 'selectSentence',
          actions: () => SnackbarAPI.showSnackbar(t('LOADING_SENTENCE_ERROR')),
        },
      },
    },
  },
});
