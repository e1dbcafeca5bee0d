import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import { dismissKeyboard, useKeyboardVisible } from '#/platform/keyboard';
import type { SessionFlashcard } from '#/state/reviewSession';
import { MVS } from '#/ui-kit/scaling';
import { FloatingFlashcardButtons } from '../cardTools/FloatingFlashcardButtons';
import type { useInitializedFlashcardTextInputMachine } from '../cardTools/flashcardTextInputMachine';
import { getFloatingButtonPropsForSessionFlashcard } from '../cardTools/getFloatingButtonPropsForSessionFlashcard';
import type { ReviewSessionActorRef, ReviewSessionSnapshot } from '../reviewSessionMachine';

type Props = {
  actorRef: ReviewSessionActorRef;
  card?: SessionFlashcard;
  isHidden: boolean;
  snapshot: ReviewSessionSnapshot;
  textInput: ReturnType<typeof useInitializedFlashcardTextInputMachine>;
};

/** What a learner can try on the card before answering: writing the word, or saying it. */
export const ReviewCardTools = ({ actorRef, card, isHidden, snapshot, textInput }: Props) => {
  const { send } = actorRef;
  const { context } = snapshot;
  const isKeyboardVisible = useKeyboardVisible();
  const [toolsHeight, setToolsHeight] = useState(0);

  // The session takes the height only while a card is reviewed, and the tools of a new card may be
  // measured under a modal.
  const isReviewing = snapshot.matches('reviewing');
  useEffect(() => {
    if (isReviewing) send({ type: 'SET_FLOATING_BUTTONS_HEIGHT', value: toolsHeight });
  }, [isReviewing, send, toolsHeight]);

  return (
    <>
      {isKeyboardVisible ? (
        <Pressable accessible={false} onPress={dismissKeyboard} style={StyleSheet.absoluteFill} />
      ) : null}
      {isHidden ? null : (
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
                seenAnswer: context.hasShownBack,
                sentences: context.sentences,
              }))}
            onContainerHeightChange={setToolsHeight}
          />
        </KeyboardAvoidingView>
      )}
    </>
  );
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
