import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingReviewIntroductionBrainIdeaSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={210}
    ownHeight={180}
    source={require('#/images/drawings/EarTrainingReviewIntroductionBrainIdeaSvg.png')}
    {...props}
  />
);
