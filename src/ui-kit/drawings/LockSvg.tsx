// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const LockSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={36}
    ownHeight={36}
    source={require('#/images/drawings/LockSvg.png')}
    {...props}
  />
);
