/*
 * Reports a watched video to the server, then marks it as watched in the store. The order matters:
 * the store changes only after the request has succeeded and the learner is found to be still in
 * the same language.
 */
import type { PronunciationVideoItem } from '@tavrel/models';
import type { PronunciationVideoGroup } from '@tavrel/utils';
import { reportPronunciationVideoWatched } from '#/services/olderServiceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { beginErrand } from '#/state/errand';
import { pronunciationVideoWatched } from '#/state/learn';
import { store } from '#/state/store';
import { trackPronunciationVideoCompleted } from './pronunciationTrackers';

type Options = { videoGroup: PronunciationVideoGroup; video: PronunciationVideoItem };

/** Fails when the learner gives up, or has left the language meanwhile. */
export const savePronunciationVideoWatched = async ({
  videoGroup,
  video,
}: Options): Promise<void> => {
  // Has to begin before the request, so that a change of language during the wait can be noticed
  // after it.
  const isWanted = beginErrand({ ofPair: true });
  await withRetryModal(() => reportPronunciationVideoWatched({ id: String(video.id) }));
  if (!isWanted()) throw new Error('The learner has left the language of the video');
  store.dispatch(pronunciationVideoWatched({ videoId: video.id }));
  // Completion is tracked only for a video whose first_view is not set, judged by the video as the
  // caller passed it.
  if (!video.first_view) trackPronunciationVideoCompleted(video, videoGroup);
};
