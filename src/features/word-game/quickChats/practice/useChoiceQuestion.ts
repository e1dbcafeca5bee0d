/*
 * Sets up a question with two answers and keeps what was chosen. Position, answers and their order
 * are drawn together once; the view then calls answer with the isRight of the choice.
 */
import type { QuickChatsScenarioMessage } from '@tavrel/models';
import { useState } from 'react';
import { get0Or1Random } from '#/services/helpers';
import { triggerHapticFeedback } from '#/state/commonActions';
import { store } from '#/state/store';
import { FOLLOWING_LINES } from './quickChatsScenarioInfo';
import { getRandomBetween, getRandomExcluding } from './random';

/** Draws a line, and one of the last three as the wrong answer; both stay as long as the question. */
export const useChoiceQuestion = (
  messages: readonly QuickChatsScenarioMessage[],
  usedPositions: readonly number[],
) => {
  const [{ position, answers }] = useState(() => {
    // With 8 messages this is 5: the right line comes from 0 to 4 and the wrong one from 5 to 7,
    // so the two are never the same message.
    const startingPositions = messages.length - FOLLOWING_LINES;
    const position = getRandomExcluding(startingPositions, usedPositions);
    const wrongPosition = getRandomBetween(startingPositions, messages.length - 1);
    const right = { text: messages[position]!.learnText, isRight: true };
    const wrong = { text: messages[wrongPosition]!.learnText, isRight: false };
    return { position, answers: get0Or1Random() === 0 ? [right, wrong] : [wrong, right] };
  });
  // Undefined until an answer is given, which tells "not yet" from "wrong".
  const [isRight, setIsRight] = useState<boolean>();

  // Only a wrong answer is felt as haptic feedback.
  const answer = (isRightAnswer: boolean) => {
    setIsRight(isRightAnswer);
    if (!isRightAnswer) store.dispatch(triggerHapticFeedback('notificationError'));
  };
  return { position, answers, isRight, answer };
};
