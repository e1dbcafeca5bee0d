/*
 * Shows a bundled PNG through PictureDrawing, 80 by 80 when no side is given.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const RestaurantsTopicIconSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/RestaurantsTopicIconSvg.png')}
    {...props}
  />
);
