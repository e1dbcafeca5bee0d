// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const MinimalPairOnboardingCoolGuySvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={220}
    ownHeight={200}
    source={require('#/images/drawings/MinimalPairOnboardingCoolGuySvg.png')}
    {...props}
  />
);
