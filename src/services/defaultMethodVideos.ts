import { buildSettings } from '#/platform/buildSettings';
import { listMethodVideos } from './listMethodVideos';

/** Shown until the cloud sends a list of its own. */
export const defaultMethodVideos = listMethodVideos(buildSettings.MEDIA_BUCKET_URL);
