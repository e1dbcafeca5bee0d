// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const FlashTipSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={40}
    ownHeight={40}
    source={require('#/images/drawings/FlashTipSVG.png')}
    {...props}
  />
);
