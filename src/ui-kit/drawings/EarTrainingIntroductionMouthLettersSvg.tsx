// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const EarTrainingIntroductionMouthLettersSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={190}
    ownHeight={96}
    source={require('#/images/drawings/EarTrainingIntroductionMouthLettersSvg.png')}
    {...props}
  />
);
