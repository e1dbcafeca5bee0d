// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const SlideFourSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={300}
    ownHeight={260}
    source={require('#/images/drawings/SlideFourSVG.png')}
    {...props}
  />
);
