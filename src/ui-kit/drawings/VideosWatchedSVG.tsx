/*
 * Passes an 80 by 80 PNG to PictureDrawing, letting the caller's props override these values.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const VideosWatchedSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/VideosWatchedSVG.png')}
    {...props}
  />
);
