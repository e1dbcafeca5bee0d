// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingIntroductionTalkingGirlSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={200}
    ownHeight={173}
    source={require('#/images/drawings/EarTrainingIntroductionTalkingGirlSvg.png')}
    {...props}
  />
);
