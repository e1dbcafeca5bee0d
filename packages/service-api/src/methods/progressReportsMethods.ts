/*
 * Fetches progress reports for one language pair with a single GET request. The report schema is
 * wrapped by readableItems, and parseWith turns the result into the parser that
 * makeRequestWithResponse gets as its second argument.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { ProgressReportSchema } from '@tavrel/models/progressReports';
import { readableItems } from '@tavrel/models/readableItems';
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
      parseWith(readableItems(ProgressReportSchema)),
    ),
};
