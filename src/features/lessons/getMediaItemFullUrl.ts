import { buildSettings } from '#/platform/buildSettings';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** Lessons hold paths within the media of their language pair. */
export const getMediaItemFullUrl = (path: string): string => {
  const code = selectUserLanguagePairCode(store.getState());
  return code ? `${buildSettings.MEDIA_BUCKET_URL}/${code}${path}` : path;
};
