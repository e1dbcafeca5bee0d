/*
 * Holds the review flashcard and lays the pause card over it while the learner wants to end. Props
 * that are not its own go straight through to the flashcard, except for the tap handler and
 * visibility, which it sets itself. Pausing hides the flashcard but keeps it mounted, so its
 * component state outlasts the pause.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardStyles } from '#/features/flashcards/card/cardStyles';
import { SwipeableFlippableFlashcard } from '#/features/flashcards/card/SwipeableFlippableFlashcard';
import { outOfReach } from '#/platform/outOfReach';
import { LeaveCard, type LeaveCardTexts } from './LeaveCard';

type Props = Omit<ComponentProps<typeof SwipeableFlippableFlashcard>, 'onTapped' | 'visible'> & {
  /** The learner pauses. */
  wantsToEnd: boolean;
  /**
   * When this or one of its texts is left out, undefined reaches LeaveCard and its default text
   * applies.
   */
  leaveReviewSessionProps?: LeaveCardTexts;
  onFlashcardTapped: () => void;
  onContinueSession: () => void;
  onLeaveSession: () => void;
};

/** The flashcard, and over it the pause card. The flashcard stays as it was left. */
export const CardManager = ({
  wantsToEnd,
  leaveReviewSessionProps: { description, leaveButtonText, keepButtonText } = {},
  onFlashcardTapped,
  onContinueSession,
  onLeaveSession,
  ...flashcard
}: Props) => (
  <View style={cardStyles.cardContainer}>
    {wantsToEnd ? (
      <View style={cardStyles.overlay}>
        <LeaveCard
          description={description}
          leaveButtonText={leaveButtonText}
          keepButtonText={keepButtonText}
          onKeep={onContinueSession}
          onLeave={onLeaveSession}
          style={styles.rounded}
        />
      </View>
    ) : null}
    <View {...outOfReach(wantsToEnd)} style={[styles.flashcard, wantsToEnd && styles.covered]}>
      <SwipeableFlippableFlashcard
        {...flashcard}
        onTapped={onFlashcardTapped}
        visible={!wantsToEnd}
      />
    </View>
  </View>
);

/**
 * A view with opacity 0 would still take touches, hence pointerEvents as well.
 */
const styles = StyleSheet.create({
  flashcard: { width: '100%', height: '100%' },
  covered: { opacity: 0, pointerEvents: 'none' },
  rounded: { borderRadius: 10 },
});
