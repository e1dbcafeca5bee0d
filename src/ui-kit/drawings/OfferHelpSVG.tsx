// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const OfferHelpSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={240}
    ownHeight={180}
    source={require('#/images/drawings/OfferHelpSVG.png')}
    {...props}
  />
);
