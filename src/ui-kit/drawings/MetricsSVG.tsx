/*
 * Shows a bundled PNG through PictureDrawing, 28 by 28 by default.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const MetricsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={28}
    ownHeight={28}
    source={require('#/images/drawings/MetricsSVG.png')}
    {...props}
  />
);
