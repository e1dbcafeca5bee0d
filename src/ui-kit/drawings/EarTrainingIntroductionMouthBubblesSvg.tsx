// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingIntroductionMouthBubblesSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={220}
    ownHeight={145}
    source={require('#/images/drawings/EarTrainingIntroductionMouthBubblesSvg.png')}
    {...props}
  />
);
