/*
 * Shows the current card of a running review session with its header, tools and grading controls.
 * What is visible and enabled follows from the actor's snapshot, together with the learner's
 * preferences for swiping and buttons. Taps, swipes, menu choices and back presses go to the state
 * machine as events, partly through useReviewSessionActions, and the next snapshot renders the
 * result. The actor arrives in the route params already created, and is told to start once the
 * screen has mounted.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { useSelector as useActorSelector } from '@xstate/react';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { CardMenuOptionKey } from '#/features/flashcards/card/cardMenuOptions';
import {
  selectShouldDisableReviewButtonControls,
  selectShouldEnableReviewSwipingControls,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import { useInitializedFlashcardTextInputMachine } from '../cardTools/flashcardTextInputMachine';
import { getNextCardInfo } from '../reviewQueue';
import type { ReviewSessionActorRef, ReviewSessionSnapshot } from '../reviewSessionMachine';
import { selectCachedReviewSessionInitialFlashcardCountForCurrentLanguage } from '../reviewSessionSelectors';
import { reviewSessionStyles } from '../reviewSessionStyles';
import { getCanUndoLastAnswer } from '../reviewStatistics';
import { CardManager } from './CardManager';
import { calculateReviewProgress } from './calculateReviewProgress';
import { cardMenuEvents } from './cardMenuEvents';
import type { LeaveCardTexts } from './LeaveCard';
import { ReviewCardTools } from './ReviewCardTools';
import { ReviewControls } from './ReviewControls';
import { ReviewSessionBackButton } from './ReviewSessionBackButton';
import { ReviewSessionUndoAndMenu } from './ReviewSessionUndoAndMenu';
import { useKeepInStep } from './useKeepInStep';
import { useReviewSessionActions } from './useReviewSessionActions';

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

/**
 * Here the language pair is certain, because the outer component renders nothing without one.
 */
type SessionProps = ReviewSessionScreenParams & { langPairCode: LanguagePairCode };

/**
 * One shared array, so the default keeps its identity between renders, which a literal in the
 * parameter list would not.
 */
const NO_OPTIONS: readonly CardMenuOptionKey[] = [];
/**
 * Selects the whole snapshot, so each new one renders the screen again.
 */
const getSnapshot = (snapshot: ReviewSessionSnapshot) => snapshot;

/**
 * Hooks can not be called conditionally, so a practice passes noop as the handler instead of
 * leaving the gesture out.
 */
const StayOnBackSwipe = ({ onSwipe }: { onSwipe: () => void }) => {
  useSwipeRightFromLeftGesture(onSwipe);
  return null;
};

/**
 * isMiniTrainerReviewSession takes effect in several places: it removes the back button, silences
 * the back swipe, rules out undo and is passed on to the action hook. Keep these in line when
 * changing what a practice allows.
 */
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
  // Undefined when the queue offers no next card. The flashcard and the controls are then left
  // out, while the header stays.
  const card = getNextCardInfo(reviewQueue)?.card;
  // During the pause the undo, the card tools and the grading controls go away, but the card
  // itself stays mounted in CardManager.
  const isPaused = snapshot.matches('userWantsToEnd');
  // The swiped card is answered only once it has left: until then nothing may change the queue.
  const isCardMoving = isSwipingFlashcard || context.isSwipingOutFlashcard;

  // The bottom inset is applied once: as a margin of the controls when they are shown, otherwise
  // as padding of the card container, with a small scaled padding if the inset is 0.
  const insets = useSafeAreaInsets();
  // Created once and shared: the card receives the value that sets the opacity of the controls, so
  // a change to it shows there without a render.
  const [controlsOpacity] = useState(() => new Animated.Value(1));
  const textInput = useInitializedFlashcardTextInputMachine();
  const sessionInitialFlashcardCount = useSelector(
    selectCachedReviewSessionInitialFlashcardCountForCurrentLanguage,
  );
  const isSwipingEnabled = useSelector(selectShouldEnableReviewSwipingControls);
  const areButtonsDisabled = useSelector(selectShouldDisableReviewButtonControls);
  // Buttons disappear only if swiping can replace them. When both preferences are off the
  // disabling has no effect, and the learner can still grade.
  const hasOnlySwipes = isSwipingEnabled && areButtonsDisabled;

  useKeepInStep(actorRef, snapshot);

  // Sent once per mount, with the language pair of that moment; a later change of language does
  // not start the session again.
  useEffect(() => {
    send({ type: 'START_REVIEW_SESSION', langPairCode, reviewSessionRef: actorRef, send });
  }, []);

  // submitAnswer first takes the way of answering, 'swipe' or 'button', and returns the handler
  // for it. flip serves both the tap on the card and the button, and pause both the header and the
  // back swipe.
  const { flip, pause, resume, submitAnswer, undo } = useReviewSessionActions({
    actorRef,
    card,
    flashcardHistory,
    isMiniTrainerReviewSession,
    textInput,
  });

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
              // Must come first: it tells the machine which card or back was chosen, and an
              // option's event such as OPEN_DELETE_FLASHCARD_MODAL does not need to name it again.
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
        <ReviewCardTools
          actorRef={actorRef}
          card={card}
          isHidden={isCardMoving || isPaused}
          snapshot={snapshot}
          textInput={textInput}
        />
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
  /**
   * The params carry a live actor and not plain data, so this route can not be rebuilt from a
   * saved navigation state.
   */
  route: { params: ReviewSessionScreenParams };
}) => {
  // Until a language pair is known nothing is mounted, so START_REVIEW_SESSION is not sent without
  // one.
  const langPairCode = useSelector(selectUserLanguagePairCode);
  return langPairCode ? <Session {...route.params} langPairCode={langPairCode} /> : null;
};
