/*
 * Turns the dispatch of a completed item into a promise, so that a caller can await the learner's
 * answer.
 */
import type { PronunciationLessonItem } from '@tavrel/models';
import { pronunciationItemCompleted } from '#/state/dailyGoals';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

type Options = {
  item: PronunciationLessonItem;
  onContinue: () => void;
  /**
   * Handed on as it is, unlike the two callbacks beside it, so calling it doesn't settle the
   * promise.
   */
  dismiss?: () => void;
  rewatchVideo?: () => void;
};

/** Counts the item towards the day's goals, and waits until the learner has left what that opens. */
export const handleProgressOnPronunciationInteractiveTaskOrVideoCompletion = async ({
  item,
  onContinue,
  dismiss,
  rewatchVideo,
}: Options): Promise<void> => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error('currentUserLanguageCode not set');
  await new Promise<void>((resolve) => {
    // The answer runs before the promise resolves, so its effects are in place when the awaiting
    // caller goes on.
    const thenResolve = (answer: () => void) => () => {
      answer();
      resolve();
    };
    store.dispatch(
      pronunciationItemCompleted({
        dismiss,
        item,
        langPairCode,
        onContinue: thenResolve(onContinue),
        rewatchVideo: rewatchVideo && thenResolve(rewatchVideo),
      }),
    );
  });
};
