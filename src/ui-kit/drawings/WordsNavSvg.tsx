/*
 * Supplies PictureDrawing with an 80 by 80 PNG and then the caller's props.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const WordsNavSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/WordsNavSvg.png')}
    {...props}
  />
);
