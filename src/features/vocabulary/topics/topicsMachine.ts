/*
 * Controls the way from choosing a topic to seeing its sentences. A choice is stored in the
 * context and starts the load; the result opens the list of sentences, a failure shows a snackbar,
 * and both lead back to choosing. Going back is handled only while choosing, so during a load that
 * event has no effect.
 */
import type { LanguagePairCode, TopicSentenceWithFlashcardsCount } from '@tavrel/models';
import { assign, fromPromise, setup } from 'xstate';
import { trackTopicSentenceFlashcardsCreated } from '#/features/grammar/grammarTrackers';
import { navigationApi } from '#/navigation/navigationApi';
import { getTopicSentences, type SupportedTopicId } from '#/services/topics/topics';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { getSupportedTopic } from './getSupportedTopic';

/**
 * No topic is selected until the first choice. Afterwards the last one stays in the context until
 * another replaces it.
 */
type Context = { langPairCode: LanguagePairCode; selectedTopicId?: SupportedTopicId };

/**
 * As the function is async, a missing topic becomes a rejected promise and ends in the machine's
 * error branch.
 */
const getSentencesForTopic = async ({ langPairCode, selectedTopicId }: Context) => {
  if (!selectedTopicId) {
    throw new Error('Tried to get sentences for a topic without first selecting a topic');
  }
  return getTopicSentences({ langPairCode, topicId: selectedTopicId });
};

/**
 * Needs the selected topic for the header of the list; the check also narrows its type.
 */
const openSentences = (
  { langPairCode, selectedTopicId }: Context,
  sentences: TopicSentenceWithFlashcardsCount[],
) => {
  if (!selectedTopicId) {
    throw new Error('Tried to navigate to SentencesList without having selected a topic');
  }
  navigationApi.navigate('TopicSentenceList', {
    langPairCode,
    sentences,
    headerText: getSupportedTopic({ langPairCode, topicId: selectedTopicId })?.title,
    // Travels through the list's parameters to selectTopicSentence, which calls it after the
    // server has made the flashcards. It goes back one screen first and then tracks the event.
    afterAddCallback: () => {
      navigationApi.goBack();
      trackTopicSentenceFlashcardsCreated();
    },
  });
};

export const topicsMachine = setup({
  types: {
    context: {} as Context,
    events: {} as { type: 'TOPIC_SELECTED'; topicId: SupportedTopicId } | { type: 'BACK' },
    input: {} as Pick<Context, 'langPairCode'>,
  },
  actors: {
    getSentencesForTopic: fromPromise(({ input }: { input: Context }) =>
      getSentencesForTopic(input),
    ),
  },
}).createMachine({
  id: 'topicsMachine',
  // The input holds only the language pair, so the context starts without a topic.
  context: ({ input }) => input,
  initial: 'selectTopic',
  states: {
    selectTopic: {
      on: {
        TOPIC_SELECTED: {
          target: 'loadingSentences',
          actions: assign(({ event: { topicId } }) => ({ selectedTopicId: topicId })),
        },
        BACK: { actions: navigationApi.goBack },
      },
    },
    loadingSentences: {
      invoke: {
        src: 'getSentencesForTopic',
        // The context is read on entering the state, after the transition has stored the topic, so
        // the actor sees the new choice.
        input: ({ context }) => context,
        onDone: {
          target: 'selectTopic',
          // The machine is ready for another choice as soon as the list opens, so learners who
          // come back find the cards usable.
          actions: ({ context, event: { output } }) => openSentences(context, output),
        },
        onError: {
          target: 'selectTopic',
          actions: () => SnackbarAPI.showSnackbar(t('LOADING_SENTENCES_ERROR')),
        },
      },
    },
  },
});
