// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const WowProgressSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={240}
    ownHeight={190}
    source={require('#/images/drawings/WowProgressSVG.png')}
    {...props}
  />
);
