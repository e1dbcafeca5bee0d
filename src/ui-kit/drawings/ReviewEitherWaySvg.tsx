// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewEitherWaySvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={341}
    ownHeight={306}
    source={require('#/images/drawings/ReviewEitherWaySvg.png')}
    {...props}
  />
);
