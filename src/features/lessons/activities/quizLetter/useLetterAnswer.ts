/*
 * Draws an item's options once and adds the button props that lock them and mark the chosen one.
 */
import type { QuizLetterToSound, QuizSoundToLetter } from '@tavrel/models';
import { useState } from 'react';
import { getLetterOptions, type LetterOption } from './getLetterOptions';

/** The options of an item, of which one can be chosen once. */
export const useLetterAnswer = (
  item: QuizLetterToSound | QuizSoundToLetter,
  onAnswer: (isCorrect: boolean) => void,
) => {
  // Kept from the first render: a different item needs a new mount to get its own options.
  const [options] = useState(() => getLetterOptions(item));
  const [chosen, setChosen] = useState<LetterOption>();

  // Compared by identity, so a twin text stays unmarked.
  return options.map((option) => ({
    ...option,
    button: {
      disabled: chosen !== undefined,
      verdict: option === chosen ? (option.isCorrect ? 'right' : 'wrong') : undefined,
      onPress: () => {
        setChosen(option);
        onAnswer(option.isCorrect);
      },
    } as const,
  }));
};
