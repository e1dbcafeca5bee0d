/*
 * Offers two words as answers, one above the other, since AnswerButtons stacks its buttons unless
 * told to use a row. The first word keeps the first place; no shuffling happens here.
 */
import { AnswerButtons } from './AnswerButtons';

type Props = {
  word1Text: string;
  word2Text: string;
  onWord1: () => void;
  onWord2: () => void;
  word1BackgroundColorOnTap: string;
  word2BackgroundColorOnTap: string;
};

export const TwoWordButtons = ({
  word1Text,
  word2Text,
  onWord1,
  onWord2,
  word1BackgroundColorOnTap,
  word2BackgroundColorOnTap,
}: Props) => (
  <AnswerButtons
    answers={[
      { text: word1Text, onPress: onWord1, colorOnTap: word1BackgroundColorOnTap },
      { text: word2Text, onPress: onWord2, colorOnTap: word2BackgroundColorOnTap },
    ]}
  />
);
