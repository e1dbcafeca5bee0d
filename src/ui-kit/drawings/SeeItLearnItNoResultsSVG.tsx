/*
 * Shows a bundled PNG through PictureDrawing; a width of 110 alone gives height 90.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const SeeItLearnItNoResultsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={220}
    ownHeight={180}
    source={require('#/images/drawings/SeeItLearnItNoResultsSVG.png')}
    {...props}
  />
);
