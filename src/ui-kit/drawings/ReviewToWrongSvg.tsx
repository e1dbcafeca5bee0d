import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ReviewToWrongSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={341}
    ownHeight={296}
    source={require('#/images/drawings/ReviewToWrongSvg.png')}
    {...props}
  />
);
