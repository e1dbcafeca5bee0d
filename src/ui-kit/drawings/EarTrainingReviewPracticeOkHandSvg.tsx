// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingReviewPracticeOkHandSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={92}
    ownHeight={92}
    source={require('#/images/drawings/EarTrainingReviewPracticeOkHandSvg.png')}
    {...props}
  />
);
