import type { ServiceContext } from '../serviceApi';
import { getLearnedWordIds } from './deck';
import { getContent } from './languageContent';

export type WordStatus = { known?: true; skipped?: true };

/** What the learner said of words, by their ids. */
export const wordStatusesOf = ({ store }: Pick<ServiceContext, 'store'>) =>
  store<WordStatus>('wordStatuses');

/** The ids of the words that the learner has dealt with: learnt, known or skipped. */
export const getFinishedWordIds = (context: ServiceContext) => {
  const { wordsById } = getContent(context.langPairCode);
  const marked = wordStatusesOf(context).keys();
  return new Set([
    ...getLearnedWordIds(context),
    ...marked.map((id) => wordsById.get(id)?.id ?? id),
  ]);
};
