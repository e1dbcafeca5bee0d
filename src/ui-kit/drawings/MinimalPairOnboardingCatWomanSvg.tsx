// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const MinimalPairOnboardingCatWomanSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={230}
    ownHeight={185}
    source={require('#/images/drawings/MinimalPairOnboardingCatWomanSvg.png')}
    {...props}
  />
);
