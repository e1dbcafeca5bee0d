/*
 * Shows a picture whose own size is 80 by 80; props come last and win.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const AchievementsCategoryLearningJourneySVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/AchievementsCategoryLearningJourneySVG.png')}
    {...props}
  />
);
