// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const TimerSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={48}
    ownHeight={48}
    source={require('#/images/drawings/TimerSvg.png')}
    {...props}
  />
);
