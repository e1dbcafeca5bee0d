/*
 * Shows a small picture and an underlined label in one touchable row and passes each press to
 * onPress; where that leads is the caller's affair. The hitSlop lets touches up to 12 points
 * outside the row count as presses.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { BackSVG } from '#/ui-kit/drawings/BackSVG';
import { palette } from '#/ui-kit/palette';

export const VideoScreenBackButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.button}>
    <BackSVG width={16} height={16} />
    <Text style={styles.text}>{t('BACK')}</Text>
  </TouchableOpacity>
);

/**
 * Without alignSelf the row would stretch across a column parent, and a press far from the label
 * would count too.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginVertical: 20,
  },
  text: {
    color: palette.black,
    fontFamily: config.font_medium,
    fontSize: 16,
    textDecorationLine: 'underline',
  },
});
