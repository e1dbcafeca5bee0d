// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const MinimalPairOnboardingEarSoundGuySvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={240}
    ownHeight={220}
    source={require('#/images/drawings/MinimalPairOnboardingEarSoundGuySvg.png')}
    {...props}
  />
);
