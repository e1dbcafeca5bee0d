/*
 * One word of a minimal pair as a button, with its translation below. It holds no state: the
 * parent says what is selected and right.
 */
import { Text } from 'react-native';
import { ChoiceButton } from '../ChoiceButton';
import { minimalPairStyles } from '../minimalPairStyles';

type Props = {
  word: string;
  translation: string;
  isSelected: boolean;
  /**
   * Only read when selected, where leaving it out counts as wrong.
   */
  isCorrect?: boolean;
  onSelect: () => void;
  disabled: boolean;
};

export const WordChoice = ({
  word,
  translation,
  isSelected,
  isCorrect,
  onSelect,
  disabled,
}: Props) => (
  <ChoiceButton
    disabled={disabled}
    onPress={onSelect}
    verdict={isSelected ? (isCorrect ? 'right' : 'wrong') : undefined}
    style={minimalPairStyles.card}
  >
    <Text style={minimalPairStyles.word}>{word}</Text>
    <Text style={minimalPairStyles.translation}>{translation}</Text>
  </ChoiceButton>
);
