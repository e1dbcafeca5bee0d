import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BrainWithBooksSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={160}
    ownHeight={150}
    source={require('#/images/drawings/BrainWithBooksSVG.png')}
    {...props}
  />
);
