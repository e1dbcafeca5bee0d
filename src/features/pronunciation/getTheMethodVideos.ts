import { isTheMethodVideo, type TheMethodVideo } from '@tavrel/models';
import { firebaseApp } from '#/services/firebaseApp';
import { invokeInServer } from '#/services/serviceClient';

/** The method's videos, each with the time at which the learner has watched it. */
export const getTheMethodVideos = async (): Promise<TheMethodVideo[]> => {
  const watched = await invokeInServer('getTheMethodWatchedVideos');
  const firstViews = new Map(watched.map(({ id, first_view }) => [id, first_view]));
  return firebaseApp
    .getRemoteConfigList('theMethodVideos')
    .filter(isTheMethodVideo)
    .map((video) => ({ ...video, first_view: firstViews.get(video.id) }));
};
