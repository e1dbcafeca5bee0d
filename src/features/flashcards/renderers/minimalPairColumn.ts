/*
 * Gives a centred column of fixed height that fills the width up to a limit.
 */
import type { ViewStyle } from 'react-native';
import { scale, verticalScale } from '#/ui-kit/scaling';

export const minimalPairColumn = {
  alignItems: 'center',
  width: '100%',
  maxWidth: scale(290),
  height: verticalScale(260),
} satisfies ViewStyle;
