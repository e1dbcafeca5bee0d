/*
 * Hands PictureDrawing an 80 by 80 PNG, with the caller's props able to override its settings.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const TransportTopicIconSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/TransportTopicIconSvg.png')}
    {...props}
  />
);
