/*
 * Collects style objects shared by screens: fills, shadows, text styles and white cards. Values
 * that depend on the device are worked out once, when the module loads, from config and the
 * responsive helpers, so a later change of the window does not reach them. The responsive helpers
 * return flat styles, which is why they can be spread into others.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { colorNames } from './colorNames';
import { config } from './config';
import { palette } from './palette';
import { createResponsiveStylesheet, responsiveValue } from './responsive';
import { scale } from './scaling';

/**
 * iOS draws the shadow from the shadow fields, Android from elevation, so both are set. A negative
 * height, as in shadowLight, throws the shadow upwards.
 */
const shadow = (height: number, opacity: number, radius: number, elevation: number): ViewStyle => ({
  shadowColor: 'black',
  shadowOffset: { width: 0, height },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation,
});

/**
 * Kept apart because the modal card spreads it and must come after it.
 */
const whiteRoundedCard = createResponsiveStylesheet<ViewStyle>({
  all: { backgroundColor: palette.white, borderRadius: 8, padding: 6 },
  smallPhone: { padding: 4 },
});

/**
 * In the modal card, keys after the spread win, so its padding is 20 on small phones too. Its
 * width is capped: 375 gives 318.75, 500 gives 400 instead of 425.
 */
export const globalStyles = {
  absoluteFill: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    width: config.device_width,
    height: config.device_height,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  fillParent: { flex: 1, width: '100%' } satisfies ViewStyle,
  flagBorder: {
    borderColor: config.color_light_grey_text,
    borderStyle: 'solid',
    borderWidth: scale(1),
  } satisfies ViewStyle,
  pieChartLineWidth: responsiveValue({ all: 8, smallPhone: 7 }),
  shadowHard: shadow(10, 0.4, 10, 20),
  shadowMedium: shadow(4, 0.2, 8, 10),
  shadowLight: shadow(-1, 0.1, 5, 2),
  text: {
    h1: createResponsiveStylesheet<TextStyle>({
      all: {
        color: colorNames.tundora,
        fontFamily: config.font_bold,
        fontSize: 24,
        textAlign: 'center',
      },
      smallPhone: { fontSize: 22 },
    }),
    h2: createResponsiveStylesheet<TextStyle>({
      all: {
        color: colorNames.tundora,
        fontFamily: config.font_medium,
        fontSize: 22,
        textAlign: 'center',
      },
      smallPhone: { fontSize: 20 },
    }),
    p: createResponsiveStylesheet<TextStyle>({
      all: { color: colorNames.tundora, fontFamily: config.font, fontSize: 18 },
      smallPhone: { fontSize: 16 },
    }),
  },
  whiteRoundedCard,
  whiteRoundedCardModal: {
    ...whiteRoundedCard,
    padding: 20,
    width: Math.min(400, 0.85 * config.device_width),
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 0,
    zIndex: 1,
  } satisfies ViewStyle,
};

export const DescriptionTextStyle = {
  color: config.color_grey,
  fontSize: config.font_size_10,
  letterSpacing: 0.5,
} satisfies TextStyle;
