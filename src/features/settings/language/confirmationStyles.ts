import { StyleSheet } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { responsiveValue } from '#/ui-kit/responsive';

/** The questions that stand before a change of a whole language. */
export const confirmationStyles = StyleSheet.create({
  card: {
    ...globalStyles.whiteRoundedCard,
    ...globalStyles.shadowLight,
    alignItems: 'center',
    width: Math.min(config.device_width - 28, 400),
    paddingHorizontal: responsiveValue({ all: 24, smallPhone: 18 }),
    paddingTop: responsiveValue({ all: 24, smallPhone: 14 }),
    paddingBottom: responsiveValue({ all: 12, smallPhone: 6 }),
    borderRadius: 16,
  },
  title: {
    marginTop: responsiveValue({ all: 12, smallPhone: 6 }),
    color: colorNames.tundora,
    fontFamily: config.font_bold,
    fontSize: responsiveValue({ all: 24, smallPhone: 20 }),
    textAlign: 'center',
  },
  message: {
    marginTop: responsiveValue({ all: 10, smallPhone: 4 }),
    color: colorNames.tundora,
    fontFamily: config.font,
    fontSize: responsiveValue({ all: 16, smallPhone: 13 }),
    lineHeight: responsiveValue({ all: 23, smallPhone: 17 }),
    textAlign: 'center',
  },
  noButton: { marginTop: 4, backgroundColor: 'transparent' },
  noText: { color: colorNames.tundora },
});
