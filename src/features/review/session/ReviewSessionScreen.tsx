import type { LanguagePairCode } from '@tavrel/models';
import { useSelector as useActorSelector } from '@xstate/react';
import { useEffect, useState } from 'react';
import { Animated, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { CardMenuOptionKey } from '#/features/flashcards/card/cardMenuOptions';
import { dismissKeyboard, useKeyboardVisible } from '#/platform/keyboard';
import { triggerHapticFeedback } from '#/state/commonActions';
import {
  selectShouldDisableReviewButtonControls,
  selectShouldEnableReviewSwipingControls,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import type { ReviewAnswer } from '#/state/reviewSession';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import { MVS, verticalScale } from '#/ui-kit/scaling';
import { useSingleTap } from '#/ui-kit/useSingleTap';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import { FloatingFlashcardButtons } from '../cardTools/FloatingFlashcardButtons';
import { useInitializedFlashcardTextInputMachine } from '../cardTools/flashcardTextInputMachine';
import { getFloatingButtonPropsForSessionFlashcard } from '../cardTools/getFloatingButtonPropsForSessionFlashcard';
import { getNextCardInfo } from '../reviewQueue';
import type { AnswerMethod } from '../reviewSessionEvents';
import type { ReviewSessionActorRef, ReviewSessionSnapshot } from '../reviewSessionMachine';
import { selectCachedReviewSessionInitialFlashcardCountForCurrentLanguage } from '../reviewSessionSelectors';
import { reviewSessionStyles } from '../reviewSessionStyles';
import { getCanUndoLastAnswer } from '../reviewStatistics';
import { CardManager } from './CardManager';
import { calculateReviewProgress } from './calculateReviewProgress';
import { cardMenuEvents } from './cardMenuEvents';
import type { LeaveCardTexts } from './LeaveCard';
import { ReviewControls } from './ReviewControls';
import { ReviewSessionBackButton } from './ReviewSessionBackButton';
import { ReviewSessionUndoAndMenu } from './ReviewSessionUndoAndMenu';
import { useKeepInStep } from './useKeepInStep';

export type ReviewSessionScreenParams = {
  /** The session to show; whoever started it writes the answers down. */
  actorRef: ReviewSessionActorRef;
  hideFlashcardMenuOptions?: readonly CardMenuOptionKey[];
  /** Texts for the pause card, which has no title: a given one is not shown. */
  leaveReviewSessionProps?: LeaveCardTexts & { title?: string };
  hideReviewProgressBar?: boolean;
  /** A short practice within a lesson: without a pause, an undo and a progress bar. */
  isMiniTrainerReviewSession?: boolean;
};

type SessionProps = ReviewSessionScreenParams & { langPairCode: LanguagePairCode };

const NO_OPTIONS: readonly CardMenuOptionKey[] = [];
const getSnapshot = (snapshot: ReviewSessionSnapshot) => snapshot;

const StayOnBackSwipe = ({ onSwipe }: { onSwipe: () => void }) => {
  useSwipeRightFromLeftGesture(onSwipe);
  return null;
};

const Session = ({
  actorRef,
  hideFlashcardMenuOptions = NO_OPTIONS,
  hideReviewProgressBar,
  isMiniTrainerReviewSession,
  langPairCode,
  leaveReviewSessionProps,
}: SessionProps) => {
  const snapshot = useActorSelector(actorRef, getSnapshot);
  const { context } = snapshot;
  const { send } = actorRef;
  const { flashcardHistory, hasShownBack, isSwipingFlashcard, reviewQueue, sentences } = context;
  const card = getNextCardInfo(reviewQueue)?.card;
  const isPaused = snapshot.matches('userWantsToEnd');
  // The swiped card is answered only once it has left: until then nothing may change the queue.
  const isCardMoving = isSwipingFlashcard || context.isSwipingOutFlashcard;

  const insets = useSafeAreaInsets();
  const isKeyboardVisible = useKeyboardVisible();
  const [controlsOpacity] = useState(() => new Animated.Value(1));
  const [toolsHeight, setToolsHeight] = useState(0);
  const textInput = useInitializedFlashcardTextInputMachine();
  const sessionInitialFlashcardCount = useSelector(
    selectCachedReviewSessionInitialFlashcardCountForCurrentLanguage,
  );
  const isSwipingEnabled = useSelector(selectShouldEnableReviewSwipingControls);
  const areButtonsDisabled = useSelector(selectShouldDisableReviewButtonControls);
  const hasOnlySwipes = isSwipingEnabled && areButtonsDisabled;

  useKeepInStep(actorRef, snapshot);

  useEffect(() => {
    send({ type: 'START_REVIEW_SESSION', langPairCode, reviewSessionRef: actorRef, send });
  }, []);

  // The session takes the height only while a card is reviewed, and the tools of a new card may be
  // measured under a modal.
  const isReviewing = snapshot.matches('reviewing');
  useEffect(() => {
    if (isReviewing) send({ type: 'SET_FLOATING_BUTTONS_HEIGHT', value: toolsHeight });
  }, [isReviewing, send, toolsHeight]);

  const pause = () => send({ type: 'USER_WANTS_TO_END' });
  const resume = () => send({ type: 'CONTINUE_REVIEW_SESSION' });
  const flip = useSingleTap(() => send({ type: 'FLIP_CARD_OVER' }), card?.id);
  const undo = useSingleTap(() => {
    const lastEntry = flashcardHistory.at(-1);
    if (lastEntry) send({ type: 'UNDO_ANSWER', flashcard: lastEntry.flashcard });
  });
  const submitAnswer = (answerMethod: AnswerMethod) => (answer: ReviewAnswer) => {
    if (!card) throw new Error('Trying to submit answer without currentCardInfo');
    textInput.context.send({ type: 'DELETE_ANSWER_TEXT' });
    send({ type: 'SUBMIT_ANSWER', answer, answerMethod, card, isMiniTrainerReviewSession });
    store.dispatch(
      triggerHapticFeedback(answer === 'incorrect' ? 'notificationError' : 'notificationSuccess'),
    );
  };

  return (
    <View style={reviewSessionStyles.container}>
      <StayOnBackSwipe onSwipe={isMiniTrainerReviewSession ? noop : pause} />
      <MainHeader
        backgroundColor={palette.white}
        BackButtonComponent={isMiniTrainerReviewSession ? undefined : ReviewSessionBackButton}
        disabled={isCardMoving}
        routeName="ReviewSession"
        showBackButton={!isMiniTrainerReviewSession && !isPaused}
        text={t('REVIEW_TITLE')}
        onBackOrCrossButtonPressed={isPaused ? resume : pause}
        renderAppendedComponent={() => (
          <ReviewSessionUndoAndMenu
            canUndoAnswer={
              !isPaused && getCanUndoLastAnswer({ ...context, isMiniTrainerReviewSession })
            }
            onUndoAnswer={undo}
          />
        )}
        reviewProgress={calculateReviewProgress({
          hideReviewProgressBar,
          reviewQueue,
          sessionInitialFlashcardCount,
        })}
      />
      <View
        style={[
          reviewSessionStyles.cardContainer,
          hasOnlySwipes && { paddingBottom: insets.bottom || verticalScale(10) },
        ]}
      >
        {card ? (
          <CardManager
            controlsOpacity={controlsOpacity}
            currentCard={card}
            hideFlashcardMenuOptions={hideFlashcardMenuOptions}
            initializedReviewSessionMachine={[snapshot, send]}
            isSwipingFlashcard={isSwipingFlashcard}
            langPairCode={langPairCode}
            leaveReviewSessionProps={leaveReviewSessionProps}
            seenAnswer={hasShownBack}
            sentences={sentences}
            side={context.flashcardSide}
            tags={context.tags}
            wantsToEnd={isPaused}
            onChangeImageSelected={(selectedCardOrCardBack) =>
              send({ type: 'CHANGE_IMAGE', selectedCardOrCardBack })
            }
            onContinueSession={resume}
            onFlashcardTapped={flip}
            onLeaveSession={() => send({ type: 'ABANDON_REVIEW_SESSION' })}
            onMenuOptionSelected={({ card: selectedCardOrCardBack, option }) => {
              send({ type: 'OPEN_CONTEXT_MENU', selectedCardOrCardBack });
              send(cardMenuEvents[option](selectedCardOrCardBack));
            }}
            onSubmitAnswer={submitAnswer('swipe')}
            seeTranslation={({ card: selectedCardOrCardBack }) =>
              send({
                type: 'SEE_TRANSLATION',
                isTriggeredByTranslationIcon: true,
                selectedCardOrCardBack,
              })
            }
          />
        ) : null}
        {isKeyboardVisible ? (
          <Pressable accessible={false} onPress={dismissKeyboard} style={StyleSheet.absoluteFill} />
        ) : null}
        {isCardMoving || isPaused ? null : (
          <KeyboardAvoidingView
            behavior="padding"
            keyboardVerticalOffset={MVS(160, 1.5)}
            style={styles.tools}
          >
            <FloatingFlashcardButtons
              // A recording belongs to its card, also when an undo brings another one back.
              key={card?.id}
              {...(card &&
                getFloatingButtonPropsForSessionFlashcard({
                  card,
                  currentBackIndex: context.currentBackIndex,
                  initializedFlashcardTextInputMachine: textInput,
                  isFront: context.flashcardSide === 'FRONT',
                  seenAnswer: hasShownBack,
                  sentences,
                }))}
              onContainerHeightChange={setToolsHeight}
            />
          </KeyboardAvoidingView>
        )}
      </View>
      {card && !hasOnlySwipes ? (
        <Animated.View
          style={[
            reviewSessionStyles.controls,
            {
              marginBottom: insets.bottom,
              opacity: controlsOpacity,
              pointerEvents: isCardMoving ? 'none' : 'auto',
            },
          ]}
        >
          {isPaused ? null : (
            <ReviewControls
              seenAnswer={hasShownBack}
              side={context.flashcardSide}
              onSubmitAnswer={submitAnswer('button')}
              onToggleAnswer={flip}
            />
          )}
        </Animated.View>
      ) : null}
    </View>
  );
};

/** Shows a running review session, and tells it what the learner does. */
export const ReviewSessionScreen = ({
  route,
}: {
  route: { params: ReviewSessionScreenParams };
}) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  return langPairCode ? <Session {...route.params} langPairCode={langPairCode} /> : null;
};

const styles = StyleSheet.create({
  tools: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    left: 10,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
