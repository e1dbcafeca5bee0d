// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const StruggleSurveySVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={240}
    ownHeight={170}
    source={require('#/images/drawings/StruggleSurveySVG.png')}
    {...props}
  />
);
