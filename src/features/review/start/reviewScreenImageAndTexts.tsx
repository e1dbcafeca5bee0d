/*
 * Holds the pictures and text keys of the review's tips in the order in which they are shown.
 */
import type { ReactElement } from 'react';
import type { TextKey } from '#/texts/textKeys';
import { ClockAndGuyAndLightbulbSvg } from '#/ui-kit/drawings/ClockAndGuyAndLightbulbSvg';
import { NinetyNinePercentWowGuySvg } from '#/ui-kit/drawings/NinetyNinePercentWowGuySvg';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { SuperheroineSvg } from '#/ui-kit/drawings/SuperheroineSvg';

/**
 * The length of the list is also the divisor that moves the index on, so a new tip joins the round
 * by itself, but the list must not be empty.
 */
type ReviewTip = {
  image: (props?: PictureDrawingProps) => ReactElement;
  /**
   * Only existing keys of this form fit, such as PREREVIEW.TIMING.TITLE; a BODY key here does not
   * compile.
   */
  titleTextKey?: Extract<TextKey, `PREREVIEW.${string}.TITLE`>;
  bodyTextKey: Extract<TextKey, `PREREVIEW.${string}.BODY`>;
};

/** What the start screen of the review tells, one tip a visit. */
export const reviewScreenImageAndTexts: readonly ReviewTip[] = [
  {
    image: (props) => <ClockAndGuyAndLightbulbSvg {...props} />,
    titleTextKey: 'PREREVIEW.TIMING.TITLE',
    bodyTextKey: 'PREREVIEW.TIMING.BODY',
  },
  {
    image: (props) => <NinetyNinePercentWowGuySvg {...props} />,
    bodyTextKey: 'PREREVIEW.CONSISTENCY.BODY',
  },
  {
    image: (props) => <SuperheroineSvg {...props} />,
    titleTextKey: 'PREREVIEW.CHALLENGING.TITLE',
    bodyTextKey: 'PREREVIEW.CHALLENGING.BODY',
  },
];
