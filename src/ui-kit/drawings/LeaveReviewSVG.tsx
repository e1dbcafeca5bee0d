// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const LeaveReviewSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={222}
    ownHeight={200}
    source={require('#/images/drawings/LeaveReviewSVG.png')}
    {...props}
  />
);
