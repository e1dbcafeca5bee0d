import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainIQFullSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={160}
    ownHeight={150}
    source={require('#/images/drawings/BrainIQFullSVG.png')}
    {...props}
  />
);
