// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const CafeTalkSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={240}
    ownHeight={170}
    source={require('#/images/drawings/CafeTalkSVG.png')}
    {...props}
  />
);
