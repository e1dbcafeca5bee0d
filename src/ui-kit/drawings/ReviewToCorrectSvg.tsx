import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewToCorrectSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={341}
    ownHeight={296}
    source={require('#/images/drawings/ReviewToCorrectSvg.png')}
    {...props}
  />
);
