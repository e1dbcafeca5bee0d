/*
 * Shows the videos of one lesson group, split into those still to watch and those watched. The
 * route only tells which group it is; the videos themselves are looked up in the store on each
 * render, so a video moves to the watched ones as soon as the store says so. Taps on a video and
 * on back go to the machine as events, which decides what follows.
 */
import type { PronunciationVideoGroup } from '@tavrel/utils';
import { isPronunciationVideoItemCompleted } from '@tavrel/utils/pronunciationItems';
import { useMachine } from '@xstate/react';
import { useSelector } from 'react-redux';
import { getPronunciationScreenSectionData } from '#/features/progress/taskProgress/getPronunciationScreenSectionData';
import { selectPronunciationLessons } from '#/state/learnSelectors';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import { PronunciationVideoGroupScreenContent } from './PronunciationVideoGroupScreenContent';
import { pronunciationVideoGroupMachine } from './pronunciationVideoGroupMachine';

type Props = {
  route: {
    params: {
      /** As it was when the learner opened it; what is watched by now comes from the store. */
      videoGroup: PronunciationVideoGroup;
      onBack?: () => void;
      onContinue?: () => void;
    };
  };
};

export const PronunciationVideoGroupScreen = ({ route }: Props) => {
  const { onBack, videoGroup } = route.params;
  // The machine takes its input once, as it starts; later changes to the route's parameters don't
  // reach it.
  const [, send] = useMachine(pronunciationVideoGroupMachine, { input: { onBack, videoGroup } });
  // Until the lessons are in the store the list is empty, and the screen shows just the title.
  const lessons = useSelector(selectPronunciationLessons) ?? [];
  const goBack = () => send({ type: 'GO_BACK' });
  useSwipeRightFromLeftGesture(goBack);

  const { completed, incomplete } = getPronunciationScreenSectionData(lessons).videoGroups;
  const { groupName } = videoGroup;
  // Both lists are searched, because a group may change from incomplete to completed while this
  // screen is open. The name serves as the key, and a group that isn't found gives no videos.
  const videos =
    [...incomplete, ...completed].find((group) => group.groupName === groupName)?.videos ?? [];
  // The same test splits the videos both ways, so each lands in exactly one of the two lists.
  return (
    <PronunciationVideoGroupScreenContent
      title={groupName}
      remainingItemsInLesson={videos.filter((video) => !isPronunciationVideoItemCompleted(video))}
      completedItemsInLesson={videos.filter(isPronunciationVideoItemCompleted)}
      selectVideo={(video) => send({ type: 'SELECT_VIDEO', video })}
      goBack={goBack}
    />
  );
};
