import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const VideoTileSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={100}
    ownHeight={80}
    source={require('#/images/drawings/VideoTileSVG.png')}
    {...props}
  />
);
