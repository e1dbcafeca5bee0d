// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BasicsOfSpellingConnectedBrainSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={147}
    ownHeight={147}
    source={require('#/images/drawings/BasicsOfSpellingConnectedBrainSvg.png')}
    {...props}
  />
);
