/*
 * Regroups pronunciation lessons into sections through the shared helper, after checking that a
 * language pair is set in the store.
 */
import type { PronunciationLessonData } from '@tavrel/models';
import type { PronunciationSectionsData } from '@tavrel/utils';
import { getPronunciationSectionsData } from '@tavrel/utils/pronunciationSections';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** The items of all lessons, by kind instead of by lesson. */
export const getPronunciationScreenSectionData = (
  lessons: readonly PronunciationLessonData[],
): PronunciationSectionsData => {
  // The pair serves only as a precondition here and is not passed on. Callers get an exception
  // instead of sections when it is missing.
  if (!selectUserLanguagePairCode(store.getState())) throw new Error('Language code not set');
  return getPronunciationSectionsData(lessons);
};
