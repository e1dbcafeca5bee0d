/*
 * Turns a list of reports, each holding counts for many categories, into a list of categories,
 * each holding its counts from those reports.
 */
import type { ProgressReport, ProgressReportData } from '@tavrel/models';
import { getTypedKeys } from '@tavrel/utils/records';
import type { ComponentType } from 'react';
import { t } from '#/texts/i18n';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { VideosWatchedSVG } from '#/ui-kit/drawings/VideosWatchedSVG';

type CategoryId = keyof ProgressReportData;

export type CategorizedProgressReport = {
  categoryId: CategoryId;
  categoryTitle: string;
  icon?: ComponentType<PictureDrawingProps>;
  /** One a report, the smallest first. */
  sortedReportValues: number[];
};

export const getProgressReportCategoryTitle = (id: CategoryId) =>
  t(`PROGRESS_REPORT.screen.category_titles.${id}`);

export const getCategorizedProgressReports = (
  reports: readonly ProgressReport[],
): CategorizedProgressReport[] => {
  // The Set keeps one of each category, in the order of first appearance, which is also the order
  // of the result.
  const categoryIds = [...new Set(reports.flatMap(({ data }) => getTypedKeys(data)))];
  // Counts are sorted by size, not by report date. The comparator is needed because the default
  // sort compares text and would put 12 before 5. map has made a new array, so sorting leaves the
  // reports alone.
  return categoryIds.map((categoryId) => ({
    categoryId,
    categoryTitle: getProgressReportCategoryTitle(categoryId),
    icon: categoryId === 'videosWatched' ? VideosWatchedSVG : undefined,
    sortedReportValues: reports
      .map(({ data }) => data[categoryId])
      .sort((left, right) => left - right),
  }));
};
