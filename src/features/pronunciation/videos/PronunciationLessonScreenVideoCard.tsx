/*
 * Shows one lesson video as a task card, with its title as the subtitle and its button text as the
 * title. The card stays enabled when complete, so a watched video can be opened again.
 */
import type { PronunciationVideoItem } from '@tavrel/models';
import { VideoTaskIconSvg } from '#/ui-kit/drawings/VideoTaskIconSvg';
import { PronunciationTaskCard } from './PronunciationTaskCard';

type Props = {
  isComplete: boolean;
  selectVideo: (video: PronunciationVideoItem) => void;
  video: PronunciationVideoItem;
};

export const PronunciationLessonScreenVideoCard = ({ isComplete, selectVideo, video }: Props) => (
  <PronunciationTaskCard
    enableIfCompleted
    duration={video.duration}
    isComplete={isComplete}
    onPress={() => selectVideo(video)}
    renderSvg={() => <VideoTaskIconSvg width={68} />}
    subtitle={video.title}
    title={video.button_txt}
  />
);
