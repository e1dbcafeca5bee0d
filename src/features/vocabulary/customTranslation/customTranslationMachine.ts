/*
 * Waits to be initialized, then takes a word through text entry, speech and the choice of images,
 * and returns to idle. The sheet and the image selector live outside the machine and answer
 * through the send function stored in its context, so nothing can be opened before
 * INITIALIZE_MACHINE. The word entry is the only data built up along the way, and entering idle
 * clears it. The source language can change in idle and during text entry, but not later.
 */
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { assign, fromPromise, setup } from 'xstate';
import { log } from '#/services/log';
import type { CustomTranslationContext, CustomTranslationEvent } from './customTranslationEvents';
import {
  fetchTtsAudio,
  navigateToImageSelector,
  openCustomTranslationModal,
} from './customTranslationSteps';

/** From a word that no search finds, and the learner's own translation of it, to its flashcards. */
export const customTranslationMachine = setup({
  types: { context: {} as CustomTranslationContext, events: {} as CustomTranslationEvent },
  actors: {
    fetchTtsAudio: fromPromise(({ input }: { input: CustomTranslationContext }) =>
      fetchTtsAudio(input.wordEntry!),
    ),
  },
  actions: {
    // Reads the context as it stands when its turn comes, so after a successful speech request it
    // must follow the assign that stores the entry with audio.
    navigateToImageSelector: ({ context }) => navigateToImageSelector(context),
    setSourceLanguageCode: assign(({ event }) =>
      event.type === 'SET_SOURCE_LANGUAGE_CODE'
        ? { sourceLanguageCode: event.sourceLanguageCode }
        : {},
    ),
  },
}).createMachine({
  id: 'customTranslation',
  context: {},
  initial: 'initializing',
  states: {
    initializing: {
      on: {
        INITIALIZE_MACHINE: {
          target: 'idle',
          actions: assign(({ event: { onLeaveImageSelector, send, sourceLanguageCode } }) => ({
            onLeaveImageSelector,
            send,
            sourceLanguageCode,
          })),
        },
      },
    },
    idle: {
      entry: assign({ wordEntry: undefined }),
      on: {
        OPEN_CUSTOM_TRANSLATION: {
          target: 'textEntry',
          // The sheet is given the context of this moment, so a later SET_SOURCE_LANGUAGE_CODE
          // does not alter a sheet that is already open.
          actions: ({ context, event: { keyword } }) =>
            openCustomTranslationModal(context, keyword),
        },
        SET_SOURCE_LANGUAGE_CODE: { actions: 'setSourceLanguageCode' },
      },
    },
    textEntry: {
      on: {
        ADD_TRANSLATION: {
          target: 'fetchingTtsAudio',
          actions: assign(({ event: { customWordEntry } }) => ({ wordEntry: customWordEntry })),
        },
        CLOSE_CUSTOM_TRANSLATION: 'idle',
        SET_SOURCE_LANGUAGE_CODE: { actions: 'setSourceLanguageCode' },
      },
    },
    fetchingTtsAudio: {
      invoke: {
        src: 'fetchTtsAudio',
        // The ADD_TRANSLATION transition stored wordEntry just before this state was entered,
        // which is why the actor can assert that it exists. On failure that entry stays in place,
        // without audio.
        input: ({ context }) => context,
        onDone: {
          target: 'imageSelection',
          actions: [
            assign(({ event }) => ({ wordEntry: event.output })),
            'navigateToImageSelector',
          ],
        },
        // Cards can do without speech.
        onError: {
          target: 'imageSelection',
          actions: [
            ({ event: { error } }) =>
              log('warn', `Error generating TTS audio: ${getErrorMessage(error)}`),
            'navigateToImageSelector',
          ],
        },
      },
    },
    imageSelection: {
      on: { ALERT_IMAGES_SELECTED: 'idle', CLOSE_CUSTOM_TRANSLATION: 'idle' },
    },
  },
});
