import { useState } from 'react';
import { ChoiceButton } from './ChoiceButton';
import type { BlankOption } from './extractOptions';

type Props = {
  options: readonly BlankOption[];
  onOptionSelected: (isCorrect: boolean) => void;
};

/** The choices for a blank, of which one can be taken once. */
export const OptionButtons = ({ options, onOptionSelected }: Props) => {
  const [chosen, setChosen] = useState<BlankOption>();

  const handleOptionSelect = (option: BlankOption) => {
    setChosen(option);
    onOptionSelected(option.isCorrect);
  };

  const verdict = chosen?.isCorrect ? 'right' : 'wrong';
  return options.map((option, position) => (
    <ChoiceButton
      // biome-ignore lint/suspicious/noArrayIndexKey: the order stays, and texts may be alike
      key={position}
      disabled={chosen !== undefined}
      onPress={() => handleOptionSelect(option)}
      verdict={option.text === chosen?.text ? verdict : undefined}
    >
      {option.text}
    </ChoiceButton>
  ));
};
