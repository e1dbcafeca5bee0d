/*
 * Reads the list of watched videos and marks single videos as watched. The read accepts two
 * response shapes and turns both into entries.
 */
import { TheMethodVideoWatchedEntrySchemaList } from '@tavrel/models/methodVideos';
import { PATH } from '@tavrel/models/path';
import { z } from 'zod';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

/** The service may send bare video ids; when they were watched is then not known any more. */
const parseWatchedVideos = (data: unknown) => {
  const result = TheMethodVideoWatchedEntrySchemaList.safeParse(data);
  if (result.success) return result;
  // Reached when the entry schema has refused the data: ['a', 'b'] is accepted here as plain ids.
  const ids = z.array(z.string()).safeParse(data);
  // Hands back the first failure, so the reported issues concern the entry shape.
  if (!ids.success) return result;
  return TheMethodVideoWatchedEntrySchemaList.safeParse(
    ids.data.map((id) => ({ first_view: new Date().toISOString(), id })),
  );
};

export const theMethodMethods = {
  getTheMethodWatchedVideos: () =>
    makeRequestWithResponse(
      { endpoint: PATH.API_PREFIX + PATH.THE_METHOD_WATCHED_VIDEOS, method: 'GET' },
      parseWatchedVideos,
    ),

  // The path ends in the literal :video_id, and the payload has a field of that name.
  markTheMethodVideoAsWatched: (payload: { video_id: string }) =>
    makeRequestWithoutResponse({
      endpoint: `${PATH.API_PREFIX}${PATH.THE_METHOD_WATCHED_VIDEOS}/:video_id`,
      method: 'POST',
      payload,
    }),
};
