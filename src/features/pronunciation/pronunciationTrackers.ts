import type { PronunciationVideoItem } from '@tavrel/models';
import type { PronunciationVideoGroup } from '@tavrel/utils';
import { analytics } from '#/services/analytics';
import { createTracker } from '#/services/createTracker';

export const trackPronunciationTileInfoButtonTapped = createTracker('pro_tile_info_button_tapped');

export const trackUserPronunciationVideo = ({
  button_txt,
  id,
  title,
}: PronunciationVideoItem): void => {
  const area = id === 0 ? 'Onboarding' : 'Card Creation';
  analytics.track(`${area} - Video Playback Started`, { description: button_txt, title });
};

export const trackPronunciationVideoCompleted = (
  { button_txt, title }: PronunciationVideoItem,
  { groupName }: PronunciationVideoGroup,
): void =>
  analytics.track('Card Creation - Video Playback Completed', {
    description: button_txt,
    group: groupName,
    title,
  });
