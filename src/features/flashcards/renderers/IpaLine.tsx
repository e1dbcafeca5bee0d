/*
 * Sets a pronunciation or other short line just under the text above it.
 */
import { verticalScale } from '#/ui-kit/scaling';
import { CardSubHeader } from '../face/CardSubHeader';

export const IpaLine = ({ text }: { text: string }) => (
  <CardSubHeader style={{ marginTop: verticalScale(2) }} text={text} />
);
