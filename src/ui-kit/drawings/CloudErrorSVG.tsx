// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const CloudErrorSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={72}
    ownHeight={60}
    source={require('#/images/drawings/CloudErrorSVG.png')}
    {...props}
  />
);
