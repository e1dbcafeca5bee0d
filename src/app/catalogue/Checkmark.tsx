/*
 * Draws a check-circle icon whose colour tells checked from unchecked; without props it is checked
 * and verticalScale(24) in size.
 */
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { verticalScale } from '#/ui-kit/scaling';

type Props = { size?: number; checked?: boolean };

export const Checkmark = ({ size = verticalScale(24), checked = true }: Props) => (
  <Icon
    name="check-circle"
    size={size}
    color={checked ? config.color_cream_can : config.color_periwinkle_gray}
  />
);
