// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BasicsOfSpellingHappyFaceWithList = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={182}
    ownHeight={164}
    source={require('#/images/drawings/BasicsOfSpellingHappyFaceWithList.png')}
    {...props}
  />
);
