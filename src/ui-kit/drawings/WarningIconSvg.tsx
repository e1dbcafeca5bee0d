/*
 * Passes a 48 by 48 PNG to PictureDrawing, with the caller's props applied last.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const WarningIconSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={48}
    ownHeight={48}
    source={require('#/images/drawings/WarningIconSvg.png')}
    {...props}
  />
);
