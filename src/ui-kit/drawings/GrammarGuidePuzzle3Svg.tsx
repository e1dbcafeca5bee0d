// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const GrammarGuidePuzzle3Svg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={140}
    ownHeight={140}
    source={require('#/images/drawings/GrammarGuidePuzzle3Svg.png')}
    {...props}
  />
);
