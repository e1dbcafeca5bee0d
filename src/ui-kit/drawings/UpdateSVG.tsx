// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const UpdateSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={200}
    ownHeight={200}
    source={require('#/images/drawings/UpdateSVG.png')}
    {...props}
  />
);
