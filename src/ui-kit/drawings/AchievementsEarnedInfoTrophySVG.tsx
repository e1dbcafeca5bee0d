import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const AchievementsEarnedInfoTrophySVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={30}
    ownHeight={30}
    source={require('#/images/drawings/AchievementsEarnedInfoTrophySVG.png')}
    {...props}
  />
);
