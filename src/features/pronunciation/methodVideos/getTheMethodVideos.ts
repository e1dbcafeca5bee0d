import type { TheMethodVideo } from '@tavrel/models';
import { isTheMethodVideo } from '@tavrel/models/methodVideos';
import { firebaseApp } from '#/services/firebaseApp';
import { invokeInServer } from '#/services/serviceClient';
import { addFirstViewToTheMethodVideo } from './addFirstViewToTheMethodVideo';

/** The method's videos, each with the time at which the learner has watched it. */
export const getTheMethodVideos = async (): Promise<TheMethodVideo[]> => {
  const watchedVideos = await invokeInServer('getTheMethodWatchedVideos');
  return firebaseApp
    .getRemoteConfigList('theMethodVideos')
    .filter(isTheMethodVideo)
    .map((video) => addFirstViewToTheMethodVideo({ video, watchedVideos }));
};
