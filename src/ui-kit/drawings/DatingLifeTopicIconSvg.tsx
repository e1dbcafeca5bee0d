/*
 * Shows a picture whose own size is 80 by 80; props come last.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const DatingLifeTopicIconSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/DatingLifeTopicIconSvg.png')}
    {...props}
  />
);
