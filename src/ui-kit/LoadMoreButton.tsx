/*
 * Draws an outlined button with an upper-case label from the translations, stretched across its
 * parent. If the translation yields nothing, the optional call leaves the label empty instead of
 * throwing.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from './colorNames';
import { config } from './config';
import { palette } from './palette';
import { deviceQueries } from './responsive';

export const LoadMoreButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.block}>
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.touchable}>
      <Text style={styles.text}>{t('LOAD_MORE')?.toUpperCase()}</Text>
    </TouchableOpacity>
  </View>
);

/**
 * The small-phone check runs once, when the module loads, so the font size stays fixed afterwards.
 */
const styles = StyleSheet.create({
  block: { marginTop: 15, alignItems: 'stretch' },
  touchable: {
    borderColor: palette.silver,
    borderRadius: 5,
    borderWidth: 1.5,
    paddingVertical: 10,
  },
  text: {
    color: colorNames.dusty_gray,
    fontFamily: config.font_bold,
    fontSize: deviceQueries.isSmallPhone ? 14 : 16,
    textAlign: 'center',
  },
});
