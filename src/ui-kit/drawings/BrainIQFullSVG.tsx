// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainIQFullSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={160}
    ownHeight={150}
    source={require('#/images/drawings/BrainIQFullSVG.png')}
    {...props}
  />
);
