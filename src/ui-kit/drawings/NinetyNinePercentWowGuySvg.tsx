// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const NinetyNinePercentWowGuySvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={280}
    ownHeight={240}
    source={require('#/images/drawings/NinetyNinePercentWowGuySvg.png')}
    {...props}
  />
);
