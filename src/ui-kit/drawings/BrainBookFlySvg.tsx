// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainBookFlySvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={200}
    ownHeight={170}
    source={require('#/images/drawings/BrainBookFlySvg.png')}
    {...props}
  />
);
