// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const LoadingPizzaDrippingSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={240}
    ownHeight={200}
    source={require('#/images/drawings/LoadingPizzaDrippingSVG.png')}
    {...props}
  />
);
