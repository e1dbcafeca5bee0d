// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const GraduateSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={190}
    ownHeight={170}
    source={require('#/images/drawings/GraduateSVG.png')}
    {...props}
  />
);
