/*
 * Hands PictureDrawing an 80 by 80 PNG, followed by the caller's props, which take precedence.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const VideoTaskIconSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/VideoTaskIconSvg.png')}
    {...props}
  />
);
