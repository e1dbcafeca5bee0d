/*
 * Draws the picture back of a word card; the back itself owns the face, which is shown unless the
 * back is out of focus.
 */
import type { WordToPicFlashcardBack } from '@tavrel/models';
import { verticalScale } from '#/ui-kit/scaling';
import type { FlashcardBackRendererProps } from '../card/FlashcardRendererProps';
import { PictureWordFace } from './PictureWordFace';

export const WordToPic = ({
  back,
  outOfFocus,
  ...props
}: FlashcardBackRendererProps<WordToPicFlashcardBack>) => (
  <PictureWordFace
    {...props}
    owner={back}
    ipaGap={verticalScale(5)}
    isShown={!outOfFocus}
    seenAnswer
    side="BACK"
  />
);
