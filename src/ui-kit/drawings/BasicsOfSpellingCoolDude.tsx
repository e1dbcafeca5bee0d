import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const BasicsOfSpellingCoolDude = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={141}
    ownHeight={173}
    source={require('#/images/drawings/BasicsOfSpellingCoolDude.png')}
    {...props}
  />
);
