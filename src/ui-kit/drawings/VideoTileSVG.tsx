// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const VideoTileSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={100}
    ownHeight={80}
    source={require('#/images/drawings/VideoTileSVG.png')}
    {...props}
  />
);
