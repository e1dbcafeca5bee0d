// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const AchievementsEarnedInfoTrophySVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={30}
    ownHeight={30}
    source={require('#/images/drawings/AchievementsEarnedInfoTrophySVG.png')}
    {...props}
  />
);
