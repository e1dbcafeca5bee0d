// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewAnswerButtonsSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={315}
    ownHeight={118}
    source={require('#/images/drawings/ReviewAnswerButtonsSvg.png')}
    {...props}
  />
);
