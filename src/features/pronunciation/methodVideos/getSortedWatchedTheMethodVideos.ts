import type { TheMethodVideo } from '@tavrel/models';

/** The last watched first; of two with the same time, the later one of the list. */
export const getSortedWatchedTheMethodVideos = (
  videos: readonly TheMethodVideo[],
): TheMethodVideo[] => {
  const timeOf = ({ first_view = '' }: TheMethodVideo) => first_view;
  return videos
    .filter(timeOf)
    .reverse()
    .sort((a, b) => (timeOf(a) === timeOf(b) ? 0 : timeOf(a) < timeOf(b) ? 1 : -1));
};
