// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const SlideOneSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={300}
    ownHeight={260}
    source={require('#/images/drawings/SlideOneSVG.png')}
    {...props}
  />
);
