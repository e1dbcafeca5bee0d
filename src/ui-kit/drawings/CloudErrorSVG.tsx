import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const CloudErrorSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={90}
    ownHeight={75}
    source={require('#/images/drawings/CloudErrorSVG.png')}
    {...props}
  />
);
