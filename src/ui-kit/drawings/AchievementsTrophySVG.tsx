import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const AchievementsTrophySVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={28}
    ownHeight={28}
    source={require('#/images/drawings/AchievementsTrophySVG.png')}
    {...props}
  />
);
