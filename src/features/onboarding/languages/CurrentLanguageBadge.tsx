/*
 * Shows a translated label with a green check mark beside it, to mark the current language.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { SmallCircleCheckSVG } from '#/ui-kit/drawings/SmallCircleCheckSVG';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';

/**
 * It takes no props and checks nothing, so whoever renders it decides which language is the
 * current one.
 */
export const CurrentLanguageBadge = () => (
  <View style={styles.row}>
    <Text style={styles.text} {...testIdProps('CurrentLanguageBadge')}>
      {t('CURRENT_LANGUAGE')}
    </Text>
    <SmallCircleCheckSVG width={20} height={20} fill={palette.pastel_green} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { color: palette.gunpowder, fontFamily: config.font_medium, fontSize: 15 },
});
