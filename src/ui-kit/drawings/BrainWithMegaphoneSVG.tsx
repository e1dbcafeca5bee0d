// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainWithMegaphoneSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={200}
    ownHeight={175}
    source={require('#/images/drawings/BrainWithMegaphoneSVG.png')}
    {...props}
  />
);
