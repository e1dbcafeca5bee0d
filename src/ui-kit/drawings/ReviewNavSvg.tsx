// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewNavSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={46}
    ownHeight={57}
    source={require('#/images/drawings/ReviewNavSvg.png')}
    {...props}
  />
);
