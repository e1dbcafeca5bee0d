// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const TutorSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={199}
    ownHeight={122}
    source={require('#/images/drawings/TutorSvg.png')}
    {...props}
  />
);
