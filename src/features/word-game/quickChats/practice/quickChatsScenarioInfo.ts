import type { QuickChatsScenarioMessage } from '@tavrel/models';

/** A dialogue to practise; its lines come in the order in which they are said. */
export type QuickChatsScenarioInfo = { title: string; messages: QuickChatsScenarioMessage[] };

/** Every question needs a line and the three after it. */
export const FOLLOWING_LINES = 3;

/** What a question tells when it is left. */
export type QuestionProps = {
  messages: readonly QuickChatsScenarioMessage[];
  usedPositions: readonly number[];
  onContinue: (isRight: boolean, position: number) => void;
};

export const getSide = ({ speaker }: Pick<QuickChatsScenarioMessage, 'speaker'>) =>
  speaker === 2 ? 'right' : 'left';
