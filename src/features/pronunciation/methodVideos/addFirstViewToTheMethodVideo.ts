import type { TheMethodVideo } from '@tavrel/models';

type Options = {
  video: TheMethodVideo;
  watchedVideos: readonly { id: string; first_view: string }[];
};

/** Only the service knows what the learner has watched; a mark of the list itself means nothing. */
export const addFirstViewToTheMethodVideo = ({
  video,
  watchedVideos,
}: Options): TheMethodVideo => ({
  ...video,
  first_view: watchedVideos.find(({ id }) => id === video.id)?.first_view,
});
