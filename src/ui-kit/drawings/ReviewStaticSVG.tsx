// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewStaticSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={260}
    ownHeight={200}
    source={require('#/images/drawings/ReviewStaticSVG.png')}
    {...props}
  />
);
