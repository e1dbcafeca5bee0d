// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const MinimalPairOnboardingTwoSleepingCatsSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={300}
    ownHeight={240}
    source={require('#/images/drawings/MinimalPairOnboardingTwoSleepingCatsSvg.png')}
    {...props}
  />
);
