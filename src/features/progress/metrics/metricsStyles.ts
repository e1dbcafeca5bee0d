/*
 * Sets a padded column of white, rounded, centred cards, with text sizes running from the 14-point
 * footnote up to the 34-point value.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * Each text style pairs its fontSize with a taller lineHeight, so change the two together: 34 sits
 * in 44, and 14 in 20.
 */
export const metricsStyles = StyleSheet.create({
  content: { gap: 14, padding: 16 },
  heading: {
    marginTop: 6,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 30,
  },
  card: {
    alignItems: 'center',
    gap: 6,
    padding: 18,
    borderRadius: 16,
    backgroundColor: palette.white,
  },
  cardTitle: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  value: { color: palette.shark, fontFamily: config.font_black, fontSize: 34, lineHeight: 44 },
  footnote: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
});
