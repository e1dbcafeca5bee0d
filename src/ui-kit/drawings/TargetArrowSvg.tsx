// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const TargetArrowSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={32}
    ownHeight={32}
    source={require('#/images/drawings/TargetArrowSvg.png')}
    {...props}
  />
);
