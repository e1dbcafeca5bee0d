import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BasicsOfSpellingIconSvg = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={80}
    ownHeight={80}
    source={require('#/images/drawings/BasicsOfSpellingIconSvg.png')}
    {...props}
  />
);
