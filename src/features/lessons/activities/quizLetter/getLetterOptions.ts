import type { QuizLetterToSound, QuizSoundToLetter } from '@tavrel/models';
import { shuffle } from '@tavrel/utils/shuffle';

export type LetterOption = {
  text: string;
  isCorrect: boolean;
  /** The path of its sound, where that is what the learner chooses. */
  audioUrl?: string;
};

const toSoundOption = (
  { audioUrl, phoneticSpelling }: QuizLetterToSound['symbol'],
  isCorrect: boolean,
): LetterOption => ({ text: phoneticSpelling || 'Sound', isCorrect, audioUrl });

/** In an order of its own each time. */
export const getLetterOptions = (item: QuizLetterToSound | QuizSoundToLetter): LetterOption[] =>
  shuffle(
    item.type === 'guessLetterFromSound'
      ? [
          { text: item.symbol.symbol, isCorrect: true },
          ...item.twoOtherSimilarSoundingLettersOrSymbols.map((text) => ({
            text,
            isCorrect: false,
          })),
        ]
      : [
          toSoundOption(item.symbol, true),
          ...item.twoOtherSimilarSoundingLettersOrSymbols.map((other) =>
            toSoundOption(other, false),
          ),
        ],
  );
