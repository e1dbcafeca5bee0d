/*
 * Shows a picture whose own size is 160 by 150; props come last.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainWithWaterSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={160}
    ownHeight={150}
    source={require('#/images/drawings/BrainWithWaterSVG.png')}
    {...props}
  />
);
