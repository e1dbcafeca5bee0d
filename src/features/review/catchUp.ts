import type { ActorRefFrom } from 'xstate';
import { beginErrand } from '#/state/errand';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { takeOutOfReviewSession } from '#/state/reviewSession';
import { store } from '#/state/store';
import { findCardsDoneElsewhere, isUnanswered } from './findCardsDoneElsewhere';
import type { reviewMachine } from './reviewMachine';
import { selectReviewSession } from './reviewSessionSelectors';

/** The cards that may leave an open review; the one that the learner looks at has to stay. */
const getRemovableCards = (review: ActorRefFrom<typeof reviewMachine>) => {
  const state = store.getState();
  const langPairCode = selectUserLanguagePairCode(state);
  const queue = (langPairCode && selectReviewSession(state)[langPairCode]?.flashcards) || [];
  const snapshot = review.getSnapshot();
  if (snapshot.matches('reviewing')) return queue.slice(1).filter(isUnanswered);
  return snapshot.matches('ready') ? queue.filter(isUnanswered) : [];
};

/** Takes out of an open review what the learner has reviewed on another device meanwhile. */
export const catchUp = async (review: ActorRefFrom<typeof reviewMachine>): Promise<void> => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  const cards = getRemovableCards(review);
  if (!langPairCode || cards.length === 0) return;
  const isWanted = beginErrand({ ofPair: true, newestOf: 'catching up' });
  const done = await findCardsDoneElsewhere(langPairCode, cards);
  if (!isWanted()) return;
  const cardIds = getRemovableCards(review)
    .map(({ id }) => id)
    .filter((id) => done.includes(id));
  if (cardIds.length === 0) return;
  store.dispatch(takeOutOfReviewSession({ cardIds, langPairCode }));
  review.send({ type: 'CARDS_DONE_ELSEWHERE', cardIds });
};
