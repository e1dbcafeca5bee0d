import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useMachine } from '@xstate/react';
import { useEffect, useLayoutEffect } from 'react';
import type { SnapshotFrom } from 'xstate';
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { updateReviewSessionState } from '#/state/reviewSession';
import { store } from '#/state/store';
import { catchUp } from '../catchUp';
import { reviewMachine } from '../reviewMachine';
import { selectReviewSessionForCurrentLanguage } from '../reviewSessionSelectors';
import { onReviewScreenUnfocused } from './reviewScreenUnfocused';

type ReviewState = SnapshotFrom<typeof reviewMachine>['value'];

const mirrorState = (currentState: ReviewState) => {
  const state = store.getState();
  const langPairCode = selectUserLanguagePairCode(state);
  if (!langPairCode || !selectReviewSessionForCurrentLanguage(state)) return;
  store.dispatch(updateReviewSessionState({ currentState, langPairCode }));
};

/** The machine of the review, running as long as its screen, and told when the learner sees that. */
export const useReviewMachine = () => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [snapshot, send, review] = useMachine(reviewMachine);

  // A screen that is left for good may go without having lost the focus.
  useLayoutEffect(() => {
    if (!isFocused) return;
    send({ type: 'FETCH_REVIEW' });
    return onReviewScreenUnfocused;
  }, [isFocused, send]);

  useEffect(() => send({ type: 'SET_SEND', send }), [send]);

  useEffect(() => AppVisibilityApi.addForegroundCallback(() => catchUp(review)), [review]);

  // Heard from the machine itself: whoever pauses a review leaves before this is drawn again.
  useEffect(() => {
    let current: ReviewState | undefined;
    const follow = ({ value }: typeof snapshot) => {
      if (value === current) return;
      const hasCompletionFailed = current === 'saving' && value === 'idle';
      current = value;
      mirrorState(value);
      // Nothing else would load a session for a learner who is looking at the spinner already.
      if (hasCompletionFailed && navigation.isFocused()) review.send({ type: 'FETCH_REVIEW' });
    };
    follow(review.getSnapshot());
    const subscription = review.subscribe(follow);
    return () => {
      subscription.unsubscribe();
      // A link or a notification may take the learner away from a running review.
      if (current === 'reviewing') mirrorState('idle');
    };
  }, [navigation, review]);

  return [snapshot, send] as const;
};
