// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const SadRedRobotSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={200}
    ownHeight={180}
    source={require('#/images/drawings/SadRedRobotSvg.png')}
    {...props}
  />
);
