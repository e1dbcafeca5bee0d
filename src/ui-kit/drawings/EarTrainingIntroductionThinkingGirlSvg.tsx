// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingIntroductionThinkingGirlSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={190}
    ownHeight={157}
    source={require('#/images/drawings/EarTrainingIntroductionThinkingGirlSvg.png')}
    {...props}
  />
);
