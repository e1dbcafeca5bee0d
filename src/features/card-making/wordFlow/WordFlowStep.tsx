/*
 * Turns the machine's current state into the view for it. A table maps each state to a function
 * that builds its view from the shared props and binds any callbacks to events. The views don't
 * choose the next step: they report what was tapped or whether an answer was right, and the
 * machine's next state selects another entry. Picture and sound questions each get their props
 * from a helper.
 */
import type { Image, LanguagePairCode, SpecialWord } from '@tavrel/models';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SnapshotFrom } from 'xstate';
import { get0Or1Random } from '#/services/helpers';
import { triggerHapticFeedback } from '#/state/commonActions';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { Spinner } from '#/ui-kit/Spinner';
import { verticalScale } from '#/ui-kit/scaling';
import { AfterQuestionsCreateFlashcardsView } from './AfterQuestionsCreateFlashcardsView';
import { AfterQuestionViewWithWordAndChangeButtons } from './AfterQuestionViewWithWordAndChangeButtons';
import { ThisIsAWordWithPictureQuestion, WhatsThisWithPictureQuestion } from './pictureQuestions';
import {
  WhatWordDoYouHearWithAudioQuestion,
  WordBeingPlayedWithAudioQuestion,
} from './soundQuestions';
import { WordFlowFailure } from './WordFlowFailure';
import { WordInfoContainer } from './WordInfoContainer';
import type { WordFlashcardCreationFlowEvent } from './wordFlashcardCreationFlowContext';
import type { wordFlashcardCreationFlowMachine } from './wordFlashcardCreationFlowMachine';

/**
 * Derived from the machine, so a state added there breaks the build here until the table has a
 * view for it.
 */
type Step = SnapshotFrom<typeof wordFlashcardCreationFlowMachine>['value'];

type Props = {
  step: Step;
  word: SpecialWord;
  image?: Image;
  otherWords: readonly SpecialWord[];
  langPairCode: LanguagePairCode;
  hasAnsweredFirstQuestion?: boolean;
  send: (event: WordFlashcardCreationFlowEvent) => void;
};

const triggerErrorHapticFeedback = () => store.dispatch(triggerHapticFeedback('notificationError'));

/**
 * The result goes two ways: it picks what the view says and, on continuing, which event the
 * machine gets.
 */
const AfterPictureQuestion = ({
  answeredCorrect,
  send,
  ...shown
}: Props & { answeredCorrect: boolean }) => (
  <AfterQuestionViewWithWordAndChangeButtons
    {...shown}
    answeredCorrect={answeredCorrect}
    onChangeImage={() => send({ type: 'CHANGE_IMAGE_FROM_ANSWERED_FIRST_QUESTION_SCREEN' })}
    onContinue={() =>
      send({
        type: answeredCorrect
          ? 'ANSWERED_FIRST_QUESTION_CORRECT'
          : 'ANSWERED_FIRST_QUESTION_INCORRECT',
      })
    }
  />
);

const Closing = ({ send, ...shown }: Props) => (
  <AfterQuestionsCreateFlashcardsView
    {...shown}
    onContinue={() => send({ type: 'CREATE_FLASHCARDS' })}
  />
);

const toPictureQuestion = ({ word, image, otherWords, hasAnsweredFirstQuestion, send }: Props) => ({
  word,
  image,
  otherWords,
  triggerErrorHapticFeedback,
  // The same picture views serve as first and second question, and only hasAnsweredFirstQuestion
  // tells which event to send: false or undefined means the first.
  onContinue: (isCorrectAnswer: boolean) =>
    send({
      type: hasAnsweredFirstQuestion
        ? 'CONTINUE_FROM_ANSWERED_SECOND_QUESTION'
        : 'CONTINUE_FROM_ANSWERED_FIRST_QUESTION',
      isCorrectAnswer,
    }),
});

const toSoundQuestion = ({ word, otherWords, send }: Props) => ({
  word,
  otherWords,
  triggerErrorHapticFeedback,
  // Either sound question counts as the third, so one event does for both.
  onContinue: (isCorrectAnswer: boolean) =>
    send({ type: 'CONTINUE_FROM_ANSWERED_THIRD_QUESTION', isCorrectAnswer }),
});

/**
 * Entries are called as plain functions, not mounted as components, so hooks belong in the views
 * they return. A hook in an entry would run in WordFlowStep, and the hook order would change with
 * the step.
 */
const views: Record<Step, (props: Props) => ReactNode> = {
  // The 0 or 1 is drawn at the tap and travels with the event, so rendering again does not change
  // it.
  initialWordInfoScreen: ({ send, ...shown }) => (
    <WordInfoContainer
      {...shown}
      onContinue={() =>
        send({ type: 'CONTINUE_FROM_WORDINFO', firstQuestionPromptSequence: get0Or1Random() })
      }
      onChangeImage={() => send({ type: 'CHANGE_IMAGE_FROM_INITIAL_WORDINFO' })}
    />
  ),
  thisIsAWordWithPictureScreen: (props) => (
    <ThisIsAWordWithPictureQuestion {...toPictureQuestion(props)} />
  ),
  whatsThisWithPictureShowingWordsScreen: (props) => (
    <WhatsThisWithPictureQuestion {...toPictureQuestion(props)} />
  ),
  answeredFirstQuestionCorrectly: (props) => <AfterPictureQuestion {...props} answeredCorrect />,
  answeredFirstQuestionIncorrectly: (props) => (
    <AfterPictureQuestion {...props} answeredCorrect={false} />
  ),
  whatWordDoYouHearScreen: (props) => (
    <WhatWordDoYouHearWithAudioQuestion {...toSoundQuestion(props)} />
  ),
  theWordBeingPlayedIsScreen: (props) => (
    <WordBeingPlayedWithAudioQuestion {...toSoundQuestion(props)} />
  ),
  // Both results close with the same view; it gets the step in its props and can tell them apart
  // by it.
  afterQuestionnaireAnsweredCorrectBravoScreen: (props) => <Closing {...props} />,
  afterQuestionnaireAnsweredIncorrectBravoScreen: (props) => <Closing {...props} />,
  creatingFlashcards: () => (
    <View style={styles.loading}>
      <Spinner radius={verticalScale(28)} />
    </View>
  ),
  // DONE is also what a successful creation sends; the state it arrives in tells the two apart.
  creatingFlashcardsErrored: ({ send }) => (
    <WordFlowFailure text={t('UNEXPECTED_ERROR_MESSAGE')} onClose={() => send({ type: 'DONE' })} />
  ),
};

/** What the flow shows in each state of its machine. */
export const WordFlowStep = (props: Props) => views[props.step](props);

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
