/*
 * Draws the centred heading over the available translations; its text comes from the i18n table,
 * so the component needs no props.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

export const TranslationsCaption = () => (
  <Text style={styles.caption}>{t('AVAILABLE_TRANSLATIONS')}</Text>
);

const styles = StyleSheet.create({
  caption: {
    marginVertical: 15,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
    textAlign: 'center',
  },
});
