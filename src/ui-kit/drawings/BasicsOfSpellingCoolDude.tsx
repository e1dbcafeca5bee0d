// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BasicsOfSpellingCoolDude = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={141}
    ownHeight={173}
    source={require('#/images/drawings/BasicsOfSpellingCoolDude.png')}
    {...props}
  />
);
