// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EmptySILISVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={220}
    ownHeight={170}
    source={require('#/images/drawings/EmptySILISVG.png')}
    {...props}
  />
);
