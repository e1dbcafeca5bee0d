// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainRocketSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={150}
    ownHeight={150}
    source={require('#/images/drawings/BrainRocketSvg.png')}
    {...props}
  />
);
