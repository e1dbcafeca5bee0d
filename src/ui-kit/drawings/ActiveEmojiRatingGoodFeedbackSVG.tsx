// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

export const ActiveEmojiRatingGoodFeedbackSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={56}
    ownHeight={56}
    source={require('#/images/drawings/ActiveEmojiRatingGoodFeedbackSVG.png')}
    {...props}
  />
);
