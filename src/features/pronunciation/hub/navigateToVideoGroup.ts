/*
 * Opens the screen of a video group and turns its two callbacks into machine events, so that
 * screen needs to know nothing of the machine.
 */
import type { PronunciationVideoGroup } from '@tavrel/utils';
import { navigationApi } from '#/navigation/navigationApi';

type VideoGroupEvent = { type: 'LEFT_VIDEO_GROUP' | 'CONTINUE_TO_NEXT_VIDEO_GROUP' };

export const navigateToVideoGroup = ({
  send,
  videoGroup,
}: {
  send: (event: VideoGroupEvent) => void;
  videoGroup: PronunciationVideoGroup;
}): void =>
  navigationApi.navigate('PronunciationVideoGroup', {
    onBack: () => send({ type: 'LEFT_VIDEO_GROUP' }),
    onContinue: () => send({ type: 'CONTINUE_TO_NEXT_VIDEO_GROUP' }),
    videoGroup,
  });
