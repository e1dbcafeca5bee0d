// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const UnlockSetsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={74}
    ownHeight={71}
    source={require('#/images/drawings/UnlockSetsSVG.png')}
    {...props}
  />
);
