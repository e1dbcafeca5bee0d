// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const MinimalPairOnboardingSleepingCatSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={280}
    ownHeight={220}
    source={require('#/images/drawings/MinimalPairOnboardingSleepingCatSvg.png')}
    {...props}
  />
);
