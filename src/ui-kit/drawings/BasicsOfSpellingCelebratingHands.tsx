// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BasicsOfSpellingCelebratingHands = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={178}
    ownHeight={128}
    source={require('#/images/drawings/BasicsOfSpellingCelebratingHands.png')}
    {...props}
  />
);
