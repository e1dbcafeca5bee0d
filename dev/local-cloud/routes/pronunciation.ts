import { PATH } from '@tavrel/models';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const watchedVideosOf = ({ accountStore }: ServiceContext) =>
  accountStore<{ id: string; first_view: string }>('watchedMethodVideos');

/** What the app loads together with the word sets. There are no pronunciation lessons here yet. */
export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.THE_METHOD_WATCHED_VIDEOS,
    handler: (context) => watchedVideosOf(context).all(),
  },
  {
    method: 'POST',
    path: `${PATH.API_PREFIX}${PATH.THE_METHOD_WATCHED_VIDEOS}/:video_id`,
    handler: (context) => {
      const watched = watchedVideosOf(context);
      const id = context.params.video_id!;
      if (!watched.get(id)) watched.set(id, { id, first_view: context.now.toISO()! });
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.PRONUNCIATION_LESSONS,
    handler: () => [],
  },
];
