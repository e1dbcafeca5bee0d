/*
 * Serves pronunciation lessons and notes which videos a learner has seen. Views of the method
 * videos go to the account store, while those of pronunciation videos are checked against the
 * language's content and stamped through the lessons module.
 */
import { PATH } from '@tavrel/models';
import { HttpError } from '../http';
import { getContent } from '../learning/languageContent';
import { getPronunciationLessons, stampPronunciationItem } from '../learning/pronunciationLessons';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const watchedVideosOf = ({ accountStore }: ServiceContext) =>
  accountStore<{ id: string; first_view: string }>('watchedMethodVideos');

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
      // Only the first view is written, so watching again leaves its time as it was.
      if (!watched.get(id)) watched.set(id, { id, first_view: context.now.toISO()! });
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.PRONUNCIATION_LESSONS,
    handler: getPronunciationLessons,
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.VIDEO_VIEW,
    handler: (context) => {
      const { pronunciationVideos } = getContent(context.langPairCode);
      // The id in the path is text, so the video's id is turned into text for the comparison; the
      // stamp below gets the original one.
      const video = pronunciationVideos.find(({ id }) => String(id) === context.params.id);
      if (!video) throw new HttpError(404, 'There is no such video.');
      stampPronunciationItem(context, 'video', video.id);
    },
  },
];
