/*
 * Shows a bundled PNG through PictureDrawing, 80 by 80 unless props say otherwise.
 */
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const GrammarNavColorSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/GrammarNavColorSVG.png')}
    {...props}
  />
);
