/*
 * Hands PictureDrawing an 80 by 80 PNG, with the caller's props spread last so they win.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const SentenceSetsTileIconSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/SentenceSetsTileIconSvg.png')}
    {...props}
  />
);
