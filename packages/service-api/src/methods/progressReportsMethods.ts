import { type LanguagePairCode, PATH, ProgressReportSchema } from '@tavrel/models';
import { z } from 'zod';
import { makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

export const progressReportsMethods = {
  getUserProgressReportsForLanguage: ({ langPairCode }: { langPairCode: LanguagePairCode }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.PROGRESS_REPORT.PREFIX + PATH.PROGRESS_REPORT.ALL,
        langPairCode,
        method: 'GET',
      },
      parseWith(z.array(ProgressReportSchema)),
    ),
};
