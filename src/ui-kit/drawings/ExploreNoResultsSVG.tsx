// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ExploreNoResultsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={220}
    ownHeight={180}
    source={require('#/images/drawings/ExploreNoResultsSVG.png')}
    {...props}
  />
);
