import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingIntroductionMouthBubblesSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={220}
    ownHeight={145}
    source={require('#/images/drawings/EarTrainingIntroductionMouthBubblesSvg.png')}
    {...props}
  />
);
