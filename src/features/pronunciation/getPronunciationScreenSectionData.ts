/*
 * Hands the given lessons to the shared grouping helper, but throws first if the store holds no
 * language pair code.
 */
import type { PronunciationLessonData } from '@tavrel/models';
import { getPronunciationSectionsData, type PronunciationSectionsData } from '@tavrel/utils';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** The items of all lessons, by kind instead of by lesson. */
export const getPronunciationScreenSectionData = (
  lessons: readonly PronunciationLessonData[],
): PronunciationSectionsData => {
  // The code is only checked for presence; the grouping below doesn't receive it.
  if (!selectUserLanguagePairCode(store.getState())) throw new Error('Language code not set');
  return getPronunciationSectionsData(lessons);
};
