// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingReviewIntroductionBrainIdeaSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={210}
    ownHeight={180}
    source={require('#/images/drawings/EarTrainingReviewIntroductionBrainIdeaSvg.png')}
    {...props}
  />
);
