// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingReviewPracticePairCardSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={190}
    ownHeight={100}
    source={require('#/images/drawings/EarTrainingReviewPracticePairCardSvg.png')}
    {...props}
  />
);
