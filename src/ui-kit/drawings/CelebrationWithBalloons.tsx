// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const CelebrationWithBalloons = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={180}
    ownHeight={180}
    source={require('#/images/drawings/CelebrationWithBalloons.png')}
    {...props}
  />
);
