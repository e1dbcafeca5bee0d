// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewToWrongSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={341}
    ownHeight={296}
    source={require('#/images/drawings/ReviewToWrongSvg.png')}
    {...props}
  />
);
