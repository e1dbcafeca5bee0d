/*
 * Shows pictures and asks for the word they stand for. The front passes a question as header,
 * which takes the place of the word and its pronunciation; on the back header is undefined, so
 * PictureWordFace reveals both.
 */
import type { PicToWordFlashcard } from '@tavrel/models';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import type { FlashcardRendererProps } from '../card/FlashcardRendererProps';
import { CardQuestion } from '../face/CardHeader';
import { PictureWordFace } from './PictureWordFace';

export const PicToWord = (props: FlashcardRendererProps<PicToWordFlashcard>) => (
  <PictureWordFace
    {...props}
    owner={props.card}
    header={props.side === 'FRONT' ? <CardQuestion text={t('CARD_PICTOWORD_TIP')} /> : undefined}
    ipaGap={verticalScale(2)}
    wordStyle={{ fontFamily: config.font_bold }}
  />
);
