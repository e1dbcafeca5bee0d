// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewTapAndFlipSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={295}
    ownHeight={239}
    source={require('#/images/drawings/ReviewTapAndFlipSvg.png')}
    {...props}
  />
);
