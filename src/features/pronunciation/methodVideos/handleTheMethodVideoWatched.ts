/*
 * Marks a video as watched on the server first, and only then in the store and analytics.
 */
import type { TheMethodVideo } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { invokeInServer } from '#/services/serviceClient';
import { userWatchedTheMethodVideo } from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';

export const handleTheMethodVideoWatched = async (video: TheMethodVideo): Promise<void> => {
  const isWanted = beginErrand();
  await invokeInServer('markTheMethodVideoAsWatched', { params: { video_id: video.id } });
  // Checked after the await, as things may change meanwhile; the server keeps the mark even when
  // the rest is skipped.
  if (!isWanted()) return;
  store.dispatch(userWatchedTheMethodVideo(video));
  analytics.track('The Method - Video Playback Completed', { title: video.title });
};
