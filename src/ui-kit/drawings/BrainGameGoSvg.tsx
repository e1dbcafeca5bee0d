// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainGameGoSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={110}
    ownHeight={110}
    source={require('#/images/drawings/BrainGameGoSvg.png')}
    {...props}
  />
);
