// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const GirlWithReviewSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={341}
    ownHeight={239}
    source={require('#/images/drawings/GirlWithReviewSvg.png')}
    {...props}
  />
);
