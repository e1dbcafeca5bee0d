import type { QuickChatsScenarioMessage } from '@tavrel/models';
import { useMemo, useState } from 'react';
import { shuffleArray } from './random';

type Line = QuickChatsScenarioMessage;

/**
 * The lines after the first are put in order one by one. A wrong one has to be taken back before the
 * next can be placed.
 */
export const useLinesInOrder = (
  lines: readonly Line[],
  onWrongPlacement: (isFirst: boolean) => void,
) => {
  const [placed, setPlaced] = useState(() => lines.slice(0, 1));
  const [left, setLeft] = useState(() => lines.slice(1));
  const [wrongLine, setWrongLine] = useState<Line>();
  const [wasEverWrong, setWasEverWrong] = useState(false);
  // In a new order after each placement, but not at other times: buttons must not jump under a finger.
  const options = useMemo(() => shuffleArray(left), [left]);

  const place = (line: Line) => {
    if (wrongLine) return;
    setLeft(left.filter((other) => other !== line));
    setPlaced([...placed, line]);
    if (line.learnText === lines[placed.length]?.learnText) return;
    setWrongLine(line);
    setWasEverWrong(true);
    onWrongPlacement(!wasEverWrong);
  };
  const takeBack = () => {
    if (!wrongLine) return;
    setPlaced(placed.filter((line) => line !== wrongLine));
    setLeft([...left, wrongLine]);
    setWrongLine(undefined);
  };

  const isDone = placed.length === lines.length && !wrongLine;
  return { isDone, options, place, placed, takeBack, wasEverWrong, wrongLine };
};
