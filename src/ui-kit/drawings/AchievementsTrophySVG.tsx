// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const AchievementsTrophySVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={28}
    ownHeight={28}
    source={require('#/images/drawings/AchievementsTrophySVG.png')}
    {...props}
  />
);
