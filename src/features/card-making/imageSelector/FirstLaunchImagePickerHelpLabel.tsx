/*
 * Draws a translated hint in a coloured box with a small arrow on top, set to the right edge of
 * its parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/** Points a newcomer at the tile above it. */
export const FirstLaunchImagePickerHelpLabel = () => (
  <View style={styles.label}>
    <View style={styles.triangle} />
    <View style={styles.box}>
      <Text style={styles.text}>{t('IMAGE_PICKER_ONBOARDING_HELP_LABEL')}</Text>
    </View>
  </View>
);

/**
 * The triangle has no size of its own: its clear side borders, 8 each, cut the coloured bottom
 * border into a shape 16 wide and 12 high that points up. Its colour has to match that of the box
 * for the two to look like one piece.
 */
const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    marginTop: 11,
    marginRight: 6,
    marginBottom: 30,
  },
  triangle: {
    width: 0,
    height: 0,
    borderBottomColor: config.color_secondary_dark,
    borderBottomWidth: 12,
    borderLeftColor: 'transparent',
    borderLeftWidth: 8,
    borderRightColor: 'transparent',
    borderRightWidth: 8,
  },
  box: {
    width: 207,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: config.color_secondary_dark,
    borderRadius: 4,
  },
  text: {
    // White would hardly be seen on this ground.
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 16,
    textAlign: 'center',
  },
});
