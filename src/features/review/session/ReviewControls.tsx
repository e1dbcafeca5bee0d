/*
 * Lays out the row below the flashcard, with the turn button in the middle and, once the answer
 * was seen, a grading circle on either side. The shown side affects only the turn button; the
 * circles depend on seenAnswer alone, so turning the card back to its front does not take them
 * away.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlashcardSide } from '#/features/flashcards/card/FlashcardRendererProps';
import { SeeAnswerButton } from '#/features/flashcards/card/SeeAnswerButton';
import { useLostFocus } from '#/platform/lostFocus';
import type { ReviewAnswer } from '#/state/reviewSession';
import { REVIEW_CONTROLS_HEIGHT } from '../showSnackbarInReview';
import { AnswerCircle, CIRCLE_SIZE } from './AnswerCircle';

type Props = {
  side: FlashcardSide;
  seenAnswer: boolean;
  onToggleAnswer: () => void;
  onSubmitAnswer: (answer: ReviewAnswer) => void;
};

/** Turns the card; once its answer was seen, the learner grades themselves here. */
export const ReviewControls = ({ side, seenAnswer, onToggleAnswer, onSubmitAnswer }: Props) => {
  // Points at the middle view because that one stays mounted whether the circles are there or not.
  const middle = useRef<View>(null);
  // The circles go with the answer.
  useLostFocus(middle, seenAnswer);
  return (
    <View style={styles.row}>
      {seenAnswer ? (
        <AnswerCircle answer="incorrect" onPress={() => onSubmitAnswer('incorrect')} />
      ) : null}
      <View ref={middle} style={styles.middle}>
        <SeeAnswerButton flipped={side === 'BACK'} onPress={onToggleAnswer} />
      </View>
      {seenAnswer ? (
        <AnswerCircle answer="correct" onPress={() => onSubmitAnswer('correct')} />
      ) : null}
    </View>
  );
};

/**
 * The row has the height of a circle even without circles, so it does not jump when they appear.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', height: CIRCLE_SIZE },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: REVIEW_CONTROLS_HEIGHT,
  },
});
